/*
 * Checks what follows a refused message, by filling the real query cache and watching the toast
 * and the open requests, and which packs are offered. The listener is shared by all the tests, so
 * its calls and the cache are cleared before each.
 */
import { authKeys } from '@/core/auth/authQueries';
import { queryClient } from '@/core/network/queryClient';
import { showToast } from '@/design/toasts/toast';
import { pointKeys, spendable } from '@/wallet/pointQueries';
import type { Product } from '@/wallet/products/productRecords';

import { offeredPacks } from './offeredPacks';
import { handleCheckPoint, onOpenShopNavigator } from './shopNavigator';

jest.mock('@/design/toasts/toast');

const opened = jest.fn();
// Subscribed once for the file: `clearAllMocks` forgets the recorded calls but leaves the
// subscription in place.
onOpenShopNavigator(opened);

/**
 * Writes under the same key that `handleCheckPoint` reads, so no request is needed.
 */
const balances = (kep: number, message: number) =>
  queryClient.setQueryData(pointKeys.balances(spendable), {
    items: [
      { currency_code: 'kep', available_amount: kep },
      { currency_code: 'bubble', available_amount: message },
    ],
  });

beforeEach(() => {
  jest.clearAllMocks();
  // Otherwise `is_free` or a balance from one row would decide the next.
  queryClient.clear();
});
afterAll(() => queryClient.clear());

// 99 against a price of 100 falls short and 100 just suffices. The last row leaves the list of
// balances out, which makes the single kep balance count.
test.each([
  ['99 keps', () => balances(99, 0), false],
  ['100 keps', () => balances(100, 0), true],
  ['a free message', () => balances(0, 1), true],
  ['nothing that is known', () => undefined, false],
  ['a free account', () => queryClient.setQueryData(authKeys.userInfo, { is_free: true }), true],
  [
    'only the balance of keps known',
    () =>
      queryClient.setQueryData(pointKeys.point('kep', false), { item: { current_amount: 100 } }),
    true,
  ],
])('after a refusal, with %s', (_, arrange, canPay) => {
  arrange();
  expect(handleCheckPoint(100, { name: 'Maren' })).toBe(canPay);
  // One call with one argument, hence the doubled brackets.
  expect(opened.mock.calls).toEqual(canPay ? [] : [[{ name: 'Maren' }]]);
  expect(showToast).toHaveBeenCalledTimes(canPay ? 1 : 0);
});

test('a second refusal opens the offers, whatever the balances said before', () => {
  balances(500, 0);
  // The first call finds 500 keps and refreshes the balances; that marks them out of date, so the
  // second call counts none.
  expect([handleCheckPoint(100), handleCheckPoint(100)]).toEqual([true, false]);
  expect(opened).toHaveBeenCalledTimes(1);
});

test('the second of several packs is the one recommended', () => {
  const products = ['100', '520', '1300', '2600', '4100'].map((name) => ({ name }) as Product);
  const names = (hasWelcomeOffer: boolean, from = products) => {
    const { packs, best, preselected } = offeredPacks(from, hasWelcomeOffer);
    return [packs.map(({ name }) => name).join(), best?.name, preselected?.name];
  };
  expect(names(false)).toEqual(['1300,2600,4100', '2600', '2600']);
  expect(names(true)).toEqual(['520,1300,2600', '1300', '1300']);
  // The slice leaves 100 and 520, of which only 520 is offered: preselected, but not recommended.
  expect(names(true, products.slice(0, 2))).toEqual(['520', undefined, '520']);
  expect(names(true, [])).toEqual(['', undefined, undefined]);
});
