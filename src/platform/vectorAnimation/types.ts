export interface VectorAnimationProps {
  /** A Lottie document packaged with the app. */
  source: object;
  width: number;
  height: number;
}
