/*
 * Checks the texts and times that tell users how long rewards last, plus the address that a survey
 * is opened with. Most cases are tables of seconds against the English text expected for them.
 * They pin the borders between units, where a small change in the helpers would show first.
 */
import { i18n } from '@/core/i18n/i18n';
import { getNextPSTMidnight } from '@/wallet/daily/nextPstMidnight';
import { getExpiringToday } from '@/wallet/expiring/expiringToday';
import { describeExpiry } from '@/wallet/expiring/expiryStatus';
import { expiryLabel } from '@/wallet/history/expiryLabel';
import { getValidityPeriodText } from '@/wallet/promotions/validity';

import { surveyAddress } from './surveyAddress';

/**
 * All three are in seconds, as the helpers under test take them.
 */
const MINUTE = 60;
const HOUR = 3600;
const DAY = 86_400;

// Days start only above 24 hours: 86,400 seconds still read as "24h", and one more makes "1d".
// Below that, 3660 is one hour and one minute.
test.each([
  [DAY + 1, '1d'],
  [DAY, '24h'],
  [3660, '1h 1m'],
  [HOUR, '1h'],
  [MINUTE, '1m'],
  [59, '59s'],
])('%i seconds are %s', (seconds, text) => {
  expect(getValidityPeriodText(seconds, i18n.t)).toBe(text);
});

// From a day on the date is named, below it the time left, rounded down: 90 seconds are "1 m".
test.each([
  [25 * HOUR, 'Valid until Mar 11, 2026', false],
  [23 * HOUR, 'Expires in 23 h', true],
  [90, 'Expires in 1 m', true],
  [30, 'Expires in 30 s', true],
  [0, 'Expired', true],
])('a gift with %i seconds left', (seconds, label, isExpiring) => {
  const status = describeExpiry('2026-03-11T12:00:00', seconds, i18n.t);
  expect(status).toMatchObject({ label, isExpiring, isExpired: seconds === 0 });
  expect(describeExpiry('', 0, i18n.t)).toEqual({ label: '', isExpiring: false, isExpired: false });
});

// Here too units are rounded down, so 29 hours are one day. Under a minute there is no label, and
// a negative number means that the time has passed.
test.each([
  [29 * HOUR, 'Expires in 1 day'],
  [3 * DAY, 'Expires in 3 days'],
  [23 * HOUR, 'Expires in 23 hours'],
  [MINUTE, 'Expires in 1 minute'],
  [30, undefined],
  [-MINUTE, 'Expired'],
])('in the history, an amount that lapses in %i seconds', (seconds, text) => {
  // The same instant builds the date and is passed to expiryLabel, so the distance is exact
  // however slowly the test runs.
  const now = Date.now();
  const expiredAt = new Date(now + seconds * 1000).toISOString();
  expect(expiryLabel(expiredAt, now, i18n.t)?.text).toBe(text);
});

test('today lapses what is left until midnight, not what has lapsed', () => {
  const at = (expired_at?: string) => ({ id: '', name: '', currency_code: 'kep', expired_at });
  // Each amount is a power of two, so the sum tells which grants were counted. 6 can only be 2 +
  // 4: the lapsed one, the one at the next midnight and the one without an end are left out.
  const grants = [
    { ...at('2026-03-10T11:59:59'), amount: 1 },
    { ...at('2026-03-10T12:00:01'), amount: 2 },
    { ...at('2026-03-10T23:59:59'), amount: 4 },
    { ...at('2026-03-11T00:00:00'), amount: 8 },
    { ...at(), amount: 16 },
  ];
  expect(getExpiringToday(grants, new Date('2026-03-10T12:00:00').getTime())).toBe(6);
});

test('the reward renews at the west coast midnight, in summer as in winter', () => {
  const next = (time: string) => new Date(getNextPSTMidnight(Date.parse(time))).toISOString();
  // Midnight is taken as 08:00 UTC in July too. Half an hour before it, the same day is given;
  // exactly at it, the next day.
  expect(next('2026-07-01T07:30:00Z')).toBe('2026-07-01T08:00:00.000Z');
  expect(next('2026-07-01T08:00:00Z')).toBe('2026-07-02T08:00:00.000Z');
});

test('a survey learns who answers, whatever its address holds already', () => {
  expect(surveyAddress('https://a.example/f', 'u1', 'p1')).toBe(
    'https://a.example/f?user_id=u1&promotion_id=p1',
  );
  // An address that has a query already is continued with "&", and the "&" inside the user id is
  // encoded so that it doesn't start a new parameter.
  expect(surveyAddress('https://a.example/f?lang=en', 'u&1', 'p1')).toBe(
    'https://a.example/f?lang=en&user_id=u%261&promotion_id=p1',
  );
});
