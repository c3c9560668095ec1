/*
 * Checks where a hidden list is put under a header 300 high, on both sides of the limit: 300 in
 * front still counts as open, 301 as gone.
 */
import { hiddenOffset } from './hiddenOffset';

test.each([
  ['open: all alike', 50, 120, 120],
  ['open to its last point', 1400, 300, 300],
  ['gone: never far enough up to bring it back', 50, 900, 301],
  ['gone: a place further down is kept', 1400, 301, 1400],
])('header %s', (_, own, inFront, expected) => {
  expect(hiddenOffset(own, inFront, 300)).toBe(expected);
});
