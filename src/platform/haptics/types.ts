/** Short feedback that is felt, not seen. A device without it stays still. */
export interface Haptics {
  /** A change was taken: a like. */
  tick(): void;
  /** A long press took hold. */
  impact(): void;
  /** Something was reached. */
  success(): void;
  /** Buzzes for so many milliseconds, or in a pattern: pause, buzz, pause, and so on. */
  vibrate(pattern: number | number[]): void;
}
