/** The layout direction, fixed for the life of the process. */
export interface Direction {
  isRtl: boolean;
  /** Takes effect at the next start. */
  request(isRtl: boolean): void;
}
