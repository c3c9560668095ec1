/*
 * Pins the formatting helpers at the inputs where their output flips: the step to K and M, an age
 * of 24 hours, the first and last moment of an event in Korea. The date tests freeze the time with
 * fake timers, and the hook brings back the real ones after each test. The language test switches
 * the shared i18n instance and leaves it on German.
 */
import { i18n } from '@/core/i18n/i18n';
import { UI_LANGUAGES } from '@/core/i18n/languages';

import { DateUtil } from './DateUtil';
import { formatNumber } from './formatNumber';
import { formatRelativeTime } from './formatRelativeTime';
import { snakeToTitleCase } from './snakeToTitleCase';

const HOUR = 60 * 60 * 1000;

afterEach(() => jest.useRealTimers());

// 1999 gives floor(1999 / 100) = 19 tenths, so 1.9K. 1_050_000 gives 10 tenths, and 10 / 10 prints
// without a decimal, so 1M. M is the last unit, hence 2500M.
test.each([
  [0, '0'],
  [999, '999'],
  [1000, '1K'],
  [1099, '1K'],
  [1100, '1.1K'],
  [1999, '1.9K'],
  [8200, '8.2K'],
  [999_999, '999.9K'],
  [1_050_000, '1M'],
  [1_999_999, '1.9M'],
  [2_500_000_000, '2500M'],
])('%d followers show as %s', (count, text) => {
  expect(formatNumber(count)).toBe(text);
});

test('times and numbers follow the interface language, never the one used before', async () => {
  const threeHoursAgo = new Date(Date.now() - 3 * HOUR);
  const texts = new Map<string, string | undefined>();
  for (const { code } of UI_LANGUAGES) {
    await i18n.changeLanguage(code);
    texts.set(code, formatRelativeTime(threeHoursAgo, code));
  }
  expect(texts.get('de')).toBe('vor 3 Stunden');
  expect(texts.get('es-419')).toBe('hace 3 horas');
  expect(texts.get('pt-BR')).toBe('há 3 horas');
  // A language whose locale is not loaded falls back to English, so it would turn up in this list
  // beside 'en'.
  expect([...texts.keys()].filter((code) => texts.get(code) === '3 hours ago')).toEqual(['en']);

  await i18n.changeLanguage('de');
  expect(formatNumber(1234)).toBe('1,2K');
  // Neither an unknown language nor a missing one takes the German of the interface: both end at
  // 'en'.
  expect(formatRelativeTime(threeHoursAgo, 'xx')).toBe('3 hours ago');
  expect(formatRelativeTime(threeHoursAgo)).toBe('3 hours ago');
});

test('a missing time shows nothing', () => {
  expect([formatRelativeTime(''), formatRelativeTime(undefined)]).toEqual([undefined, undefined]);
});

test('an account is old 24 hours after its creation', () => {
  const now = Date.parse('2026-03-11T12:00:00Z');
  jest.useFakeTimers({ now });
  // Read as UTC, this is exactly 24 hours ago, and the limit itself counts as old; the next one is
  // a second short.
  expect(DateUtil.isOlderThanThreeDays('2026-03-10 12:00:00')).toBe(true);
  expect(DateUtil.isOlderThanThreeDays('2026-03-10T12:00:01Z')).toBe(false);
  expect(DateUtil.isOlderThanThreeDays(undefined)).toBe(true);
  expect(DateUtil.isOlderThanOneDay('2026-03-10T13:00:00Z')).toBe(false);
});

// Midnight in Korea is 15:00 UTC on the day before. The end, 23:59 there, is 14:59:00 UTC and
// still belongs to the event; one second later does not.
test.each([
  ['2026-03-10T14:59:59Z', false],
  ['2026-03-10T15:00:00Z', true],
  ['2026-03-15T14:59:00Z', true],
  ['2026-03-15T14:59:01Z', false],
])('an event from 11 to 15 March in Korea is on at %s: %s', (now, isOn) => {
  jest.useFakeTimers({ now: Date.parse(now) });
  expect(DateUtil.isWithinTimeRangeKST('2026-03-11 00:00', '2026-03-15 23:59')).toBe(isOn);
  expect(DateUtil.isWithinTimeRangeKST('2026-03-11 00:00', undefined)).toBe(false);
});

// Two underscores in a row enclose an empty word, which leaves two spaces in the title.
test.each([
  ['ROMANCE_FANTASY', 'Romance Fantasy'],
  ['sci_fi', 'Sci Fi'],
  ['a__b', 'A  B'],
  ['', ''],
  [undefined, undefined],
])('the key %s becomes %s', (key, title) => {
  expect(snakeToTitleCase(key)).toBe(title);
});
