export interface Clock {
  /** Milliseconds since 1970, as `Date.now()` counts them. */
  now(): number;
}
