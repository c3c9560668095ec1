/** The system's own splash screen, shown until the app has something to draw. */
export interface Splash {
  keep(): void;
  hide(): void;
}
