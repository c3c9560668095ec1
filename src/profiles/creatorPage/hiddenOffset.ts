/**
 * Where the list of a tab out of sight has to stand, so that the header stays where it is when the
 * tab comes to the front. While the header is open all lists stand alike; once it has gone, each
 * keeps the place where its reader left it.
 */
export function hiddenOffset(own: number, inFront: number, headerHeight: number): number {
  return inFront > headerHeight ? Math.max(own, headerHeight + 1) : inFront;
}
