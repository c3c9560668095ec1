/*
 * Pins how currency codes from the server are folded together, worded and looked up. The wording
 * runs through the real i18n, so the expected texts also depend on the catalogue.
 */
import { i18n } from '@/core/i18n/i18n';

import { formatCurrencyAmount, getCurrencyBalanceAmount, normalizeCurrencyCode } from './currency';

test('free messages have two names on the wire, and what is unknown counts as keps', () => {
  const codes = ['bubble', 'message', 'event_ticket', 'EVENT_TICKET', '', undefined, null];
  expect(codes.map(normalizeCurrencyCode)).toEqual([
    'message',
    'message',
    'event_ticket',
    'kep',
    'kep',
    'kep',
    'kep',
  ]);
});

// Only a count of exactly 1 is singular, so 0 and -1 both take the plural.
test.each([
  [undefined, 'kep', '0 keps'],
  [1, undefined, '1 kep'],
  [1200, 'kep', '1200 keps'],
  [1, 'bubble', '1 free message'],
  [0, 'message', '0 free messages'],
  [-1, 'event_ticket', '-1 tickets'],
])('%p of %p reads %p', (amount, code, text) => {
  expect(formatCurrencyAmount(i18n.t, amount, code)).toBe(text);
});

test('the balance of a currency is its first entry, under whichever name', () => {
  const balances = [
    { currency_code: 'bubble', available_amount: 7 },
    { currency_code: 'message', available_amount: 9 },
  ];
  // The entries are not added up: 7 comes from the first match, not 16 from both.
  expect(getCurrencyBalanceAmount(balances, 'message')).toBe(7);
  expect(getCurrencyBalanceAmount(balances, 'kep')).toBe(0);
  expect(getCurrencyBalanceAmount(undefined, 'kep')).toBe(0);
});
