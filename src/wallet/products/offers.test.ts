/*
 * Checks which offers getPromotion switches on, which pack's welcome offer is found, and how the
 * time left is counted and written. The small builders make records with just the fields that
 * these checks read.
 */
import { getFirstPurchaseBonusItem, getPromotion } from './firstPurchase';
import type { PaymentOption, ProductPromotion } from './productRecords';
import { formatRemainTime, secondsUntil } from './remainTime';

/**
 * The id equals the code, so a test can tell from the id which promotion was found.
 */
const promotion = (code: string) => ({ id: code, code }) as ProductPromotion;
const pack = (...codes: string[]) => ({
  payment_options: [{ promotions: codes.map(promotion) } as PaymentOption],
});

/**
 * Names come in the key order of the returned flags, not in the order of the input.
 */
const offered = (flags: object) =>
  Object.entries(flags)
    .filter(([, isOn]) => isOn)
    .map(([name]) => name);

test.each([
  [undefined, []],
  ['', []],
  ['first_purchase_bonus', ['isFirstPurchaseBonus']],
  [{ best_promotion: null }, []],
  [{ best_promotion: promotion('ticket_event') }, ['isTicketEvent']],
  [
    [
      {},
      { best_promotion: promotion('first_purchase_event_ticket_bonus') },
      { best_promotion: promotion('web_purchase_bonus') },
    ],
    ['isWebPurchaseBonus', 'isFirstPurchaseBonusTicket'],
  ],
])('%j offers %j', (input, expected) => {
  expect(offered(getPromotion(input))).toEqual(expected);
});

test('the first pack that has the welcome offer gives its end', () => {
  // The empty pack has no payment options and must be passed over; only the third one holds the
  // offer.
  const packs = [{}, pack('web_purchase_bonus'), pack('ticket_event', 'first_purchase_bonus')];
  expect(getFirstPurchaseBonusItem(packs)?.id).toBe('first_purchase_bonus');
  expect(getFirstPurchaseBonusItem(packs.slice(0, 2))).toBeUndefined();
});

test.each([
  [0, '00:00:00'],
  [3661, '01:01:01'],
  [359_999, '99:59:59'],
  [360_000, '4d 04:00:00'],
])('%p seconds are shown as %s', (seconds, text) => {
  expect(formatRemainTime(seconds)).toBe(text);
});

test('time that is over counts as none', () => {
  const target = '2026-12-24T00:00:00Z';
  // 90.5 seconds are cut to 90, not rounded up.
  expect(secondsUntil(target, Date.parse(target) - 90_500)).toBe(90);
  expect(secondsUntil(target, Date.parse(target) + 5000)).toBe(0);
});
