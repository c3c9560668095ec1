/*
 * Runs the hook on fake timers with an order number put into the query cache and a stubbed answer
 * for the purchase. Moving the time forward triggers the repeated requests and the end of the
 * wait; the tests then compare the hook's result, the number of requests, the toasts and the
 * logged purchase.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { queryClient } from '@/core/network/queryClient';
import * as toasts from '@/design/toasts/toast';
import { ProductApi } from '@/wallet/products/ProductApi';

import type { PurchaseStatus } from './purchaseRecords';
import { useCardOrder } from './useCardOrder';

const getPurchase = jest.spyOn(ProductApi, 'getPurchase');
const toast = jest.spyOn(toasts, 'showToast').mockImplementation();
const logPurchase = jest.spyOn(StatisticsFactory.getInstance(), 'logPurchase').mockImplementation();

const answer = (status: PurchaseStatus) =>
  getPurchase.mockResolvedValue({ item: { status, amount_total: 1299, product_id: 'pack' } });

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
/**
 * The async variant lets promises settle between timers, so a request can be answered and the next
 * one planned within one call.
 */
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

/**
 * Without a number the cache stays as it is, which is how a shop opened for the second time finds
 * its order.
 */
function openShop(orderNumber?: string) {
  if (orderNumber) queryClient.setQueryData(['orderNumber'], orderNumber);
  const onRead = jest.fn();
  return { onRead, ...renderHook(() => useCardOrder({ onRead }), { wrapper }) };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
// This drops the order number and the read purchases. The hook's own record of when a wait began
// stays, so the tests use different order numbers.
afterEach(() => queryClient.clear());

test('an order is asked for until it is paid, and counted once', async () => {
  answer('pending');
  const { result, onRead } = openShop('first');
  await wait(5);
  expect([result.current, getPurchase.mock.calls.length]).toEqual([true, 3]);
  answer('paid');
  await wait(10);
  // Only one more request in ten seconds: the asking stops once the order is paid.
  expect([result.current, getPurchase.mock.calls.length]).toEqual([false, 4]);
  expect(onRead).toHaveBeenCalled();
  expect(toast.mock.calls.map(([{ type }]) => type)).toEqual(['customSuccessToast']);
  expect(logPurchase.mock.calls).toMatchObject([[{ price: 12.99, priceOrigin: '12.99' }]]);
});

test.each(['failed', 'cancelled', 'refunded', 'partial_refunded'] as const)(
  'an order that ends as %s frees the shop and says so',
  async (status) => {
    answer(status);
    const { result } = openShop(status);
    await wait(1);
    expect(result.current).toBe(false);
    expect(toast.mock.calls.map(([{ type }]) => type)).toEqual(['customErrorToast']);
    expect(logPurchase).not.toHaveBeenCalled();
  },
);

test('a long wait frees the shop, also when it is opened again, and ends well all the same', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  getPurchase.mockRejectedValue(new Error('Unreadable'));
  const first = openShop('slow');
  // 59 seconds are still within the 60 second wait; the next two make it 61 and free the shop.
  await wait(59);
  expect(first.result.current).toBe(true);
  await wait(2);
  expect(first.result.current).toBe(false);
  first.unmount();

  // The order 'slow' began 61 seconds ago, so the new mount must not start another full minute.
  const second = openShop();
  await wait(1);
  expect(second.result.current).toBe(false);
  answer('paid');
  await wait(3);
  expect(toast).toHaveBeenCalledTimes(1);
});
