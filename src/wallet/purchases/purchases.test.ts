/*
 * Drives the purchase listener, the two ways of finishing open purchases and buying itself, with
 * the server, the store, the toasts and the analytics spied on. Purchases are handed straight to
 * the listener or listed as open by the store; the checks then look at what was posted, finished,
 * shown and logged. The purchase modules are used as they are, so what they remember lasts from
 * one test to the next. That is why purchases get new transaction ids instead of a shared fixture.
 */
import type { AxiosError } from 'axios';

import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { apiClient } from '@/core/network/apiClient';
import { queryClient } from '@/core/network/queryClient';
import * as toasts from '@/design/toasts/toast';
import { store } from '@/platform/store';
import type { StorePurchase } from '@/platform/store/types';
import { productKeys } from '@/wallet/products/productQueries';

import { promotionsOf } from './chosenPromotions';
import {
  finishOpenPurchases,
  purchaseUpdatedListener,
  restorePurchaseAndFinish,
} from './purchaseIAP';
import { buyInStore } from './storePurchase';

const post = jest.spyOn(apiClient, 'post');
const toast = jest.spyOn(toasts, 'showToast').mockImplementation();
const logEvent = jest.spyOn(StatisticsFactory.getInstance(), 'logEvent').mockImplementation();
const finish = jest.spyOn(store, 'finish');
const openPurchases = jest.spyOn(store, 'openPurchases');
const buy = jest.spyOn(store, 'buy');

const ada = 'user-ada';
/**
 * Grows through the whole file and is not set back between tests, so no two calls of purchase()
 * share a transaction id.
 */
let count = 0;
const purchase = (productId = 'keps_520', buyer = ada): StorePurchase => ({
  productId,
  transactionId: `transaction-${++count}`,
  obfuscatedAccountIdAndroid: buyer,
});

const yes = { data: { success: true, item: { product_point_amount: 600 } } };
const no = { data: { success: false, item: { product_point_amount: 0 } } };
/**
 * A real Error with the fields axios looks for: isAxiosError makes it pass as an axios failure,
 * and the restoring test below tells it from an answer by instanceof Error.
 */
const refusal = (status: number, err_code?: string) =>
  Object.assign(new Error(), {
    isAxiosError: true,
    response: { status, data: { err_code }, headers: {} },
  } as unknown as AxiosError);
/**
 * The server's way of saying that the purchase was credited earlier. The tests expect it to count
 * as done, not as a failure.
 */
const known = refusal(409, 'ALREADY_PROCESSED');

const shown = () => toast.mock.calls.map(([{ type, text1 }]) => `${type}: ${text1}`);
const logged = () => logEvent.mock.calls.map(([{ event }]) => event);
const sentPromotions = () =>
  post.mock.calls.map(([, body]) => (body as { promotion_ids: string[] }).promotion_ids);

// Clearing forgets the recorded calls but keeps the implementations, so an answer given to post in
// one test still stands in the next unless that test sets its own.
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  finish.mockResolvedValue();
  // Prices are in cents: 499 has to come out as '4.99' and 4.99 in the logged event.
  queryClient.setQueryData(productKeys.products, {
    items: [{ store_product_id: 'keps_520', price: 499 }],
  });
});

afterAll(() => queryClient.clear());

test('a purchase is finished before the user is told, and counted once', async () => {
  post.mockResolvedValue(yes);
  // The check runs at the moment of the toast, which proves the order: by then finish must have
  // been called.
  toast.mockImplementationOnce(() => expect(finish).toHaveBeenCalledTimes(1));
  const bought = purchase();
  // The same transaction is delivered twice at the same time, and the second delivery must not
  // lead to a second request, toast or event.
  await Promise.all([purchaseUpdatedListener(bought, ada), purchaseUpdatedListener(bought, ada)]);
  expect(post).toHaveBeenCalledTimes(1);
  expect(shown()).toEqual(['customSuccessToast: Payment completed successfully']);
  expect(logged()).toEqual(['point_earned', 'purchase_completed']);
  expect(logEvent.mock.calls[1]?.[0].properties).toMatchObject({ price: '4.99', value: 4.99 });
});

// Each row gives the server's answer, whether the listener calls the purchase done, how often one
// delivery finishes it, and the events. A refused purchase is done but not finished; with the
// server down it is neither.
test.each([
  ['was credited before', () => Promise.reject(known), true, 1, []],
  ['is refused', () => Promise.resolve(no), true, 0, ['purchase_failed']],
  ['finds the server down', () => Promise.reject(refusal(503)), false, 0, []],
])('a purchase that %s', async (_, answer, isDone, finished, events) => {
  post.mockImplementation(answer);
  const bought = purchase();
  await expect(purchaseUpdatedListener(bought, ada)).resolves.toBe(isDone);
  await purchaseUpdatedListener(bought, ada);
  // The purchase was delivered twice, so a row with 1 expects two calls and a row with 0 expects
  // none.
  expect(finish).toHaveBeenCalledTimes(finished * 2);
  expect(shown()).toHaveLength(finished ? 0 : 1); // a failure is told once
  // Sets leave out how often an event was repeated over the two deliveries.
  expect(new Set(logged())).toEqual(new Set(events));
});

test("another user's purchase waits for them, unless this one asks for all", async () => {
  post.mockResolvedValue(yes);
  openPurchases.mockResolvedValue([purchase('keps_100', 'user-bob'), purchase()]);
  await finishOpenPurchases(ada);
  expect(finish.mock.calls.map(([{ productId }]) => productId)).toEqual(['keps_520']);
  await restorePurchaseAndFinish();
  // One call from the first round and two from the second: the store still lists both purchases,
  // and restoring takes them whoever bought them.
  expect(finish).toHaveBeenCalledTimes(3);
});

// One refusal makes the whole result false, yet the purchases after it are still sent: the row
// with two answers expects two requests.
test.each([
  ['nothing is open', [], true],
  ['all are credited, now or before', [yes, known], true],
  ['one is refused', [no, yes], false],
  ['the server is down', [refusal(503)], false],
])('restoring says how it went when %s', async (_, answers, isRestored) => {
  openPurchases.mockResolvedValue(answers.map(() => purchase()));
  for (const answer of answers) {
    if (answer instanceof Error) post.mockRejectedValueOnce(answer);
    else post.mockResolvedValueOnce(answer);
  }
  await expect(restorePurchaseAndFinish()).resolves.toBe(isRestored);
  expect(post).toHaveBeenCalledTimes(answers.length);
});

test('restoring fails when the store does not answer', async () => {
  openPurchases.mockRejectedValue(new Error('No store'));
  await expect(restorePurchaseAndFinish()).resolves.toBe(false);
});

test('the promised bonus waits for its own purchase, however long that takes', async () => {
  // Three attempts leave one promise behind: true from the store keeps 'welcome', while false and
  // a rejection drop 'another' and 'lost' without touching it.
  const later = purchase('keps_1300');
  buy.mockResolvedValueOnce(true);
  await buyInStore('keps_1300', ada, ['welcome']); // to be paid for tomorrow
  buy.mockResolvedValueOnce(false);
  await buyInStore('keps_1300', ada, ['another']); // not sold twice
  buy.mockRejectedValueOnce(new Error('No store'));
  await buyInStore('keps_520', ada, ['lost']);

  post.mockResolvedValue(yes);
  await purchaseUpdatedListener(purchase(), ada);
  await purchaseUpdatedListener(later, ada);
  // The keps_520 purchase goes out with no promotions, and the later keps_1300 one with 'welcome'.
  // Once that is credited, nothing is kept for it any more.
  expect(sentPromotions()).toEqual([[], ['welcome']]);
  await expect(promotionsOf(later)).resolves.toEqual([]);
});
