/*
 * Holds the clock still to try both sides of the 72-hour limit, then gives dates that can't be
 * read.
 */
import { clock } from '@/platform/clock';

import { isWithin72Hours } from './isWithin72Hours';

// 72.98 hours are cut to 72 and pass, while 73 doesn't. Minus five is a date in the future, which
// counts as recent.
test.each([
  [72, true],
  [72.98, true],
  [73, false],
  [-5, true],
])('%s hours ago: %s', (hours, isRecent) => {
  jest.spyOn(clock, 'now').mockReturnValue(Date.parse('2026-03-10T12:00:00Z'));
  const date = new Date(clock.now() - hours * 3_600_000).toISOString();
  expect(isWithin72Hours(date)).toBe(isRecent);
});

test('without a readable date nothing is recent', () => {
  expect([undefined, '', 'soon'].map(isWithin72Hours)).toEqual([false, false, false]);
});
