/** A video without controls that fills its box, plays from its start and loops while mounted. */
export interface VideoProps {
  url: string;
  isMuted: boolean;
  /** Holds the video where it is. */
  isPaused: boolean;
  /** Starts over at this position, in milliseconds, instead of at the end. */
  loopAtMs?: number;
  /** About every 100 ms. */
  onTime?: (ms: number) => void;
  /** Once enough has loaded to play. */
  onReady?: (durationMs: number) => void;
}
