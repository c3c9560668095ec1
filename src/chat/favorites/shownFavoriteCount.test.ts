/*
 * Checks that a changed like turns 12 into 11 or 13, and that 0 does not become negative.
 */
import { shownFavoriteCount } from './shownFavoriteCount';

test.each([
  [true, 12, true, 12],
  [true, 12, false, 11],
  [false, 12, true, 13],
  [false, 12, false, 12],
  [true, 0, false, 0],
])('read as liked: %s, with %i likes; liked now: %s', (is_favorite, likes, isLike, shown) => {
  const statistics = { favorite_count: likes } as never;
  expect(shownFavoriteCount({ is_favorite, statistics }, isLike)).toBe(shown);
});
