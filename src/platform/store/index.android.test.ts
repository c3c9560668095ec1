/*
 * Runs the Android store against a mocked expo-iap and checks what passes through it: which
 * purchases and errors reach the app, what buying sends and answers, and which purchase is
 * finished. Purchases and errors are played by taking the callbacks that the store gave to the
 * library and calling them by hand.
 */
import * as iap from 'expo-iap';

import { store } from '.';

jest.mock('expo-iap', () => {
  // Each call makes a mock of its own, so the listeners for purchases and for errors are counted
  // apart.
  const listen = () => jest.fn(() => ({ remove: jest.fn() }));
  return {
    ErrorCode: { UserCancelled: 'user-cancelled', AlreadyOwned: 'already-owned' },
    purchaseUpdatedListener: listen(),
    purchaseErrorListener: listen(),
    initConnection: jest.fn(async () => true),
    endConnection: jest.fn(),
    requestPurchase: jest.fn(),
    getAvailablePurchases: jest.fn(),
    finishTransaction: jest.fn(),
  };
});

const mocked = jest.mocked(iap);
const purchase = (purchaseState: string) => ({ productId: 'pack', purchaseState }) as iap.Purchase;

test('only what is paid for is reported, and one listener at a time hears it', async () => {
  const heard = { onPurchase: jest.fn(), onError: jest.fn() };
  await store.connect(heard);
  await store.connect(heard);
  // Result 0 is the subscription of the first connect, which the second has to remove; call 1
  // below holds the callback that is still in force.
  expect(mocked.purchaseUpdatedListener.mock.results[0]?.value.remove).toHaveBeenCalled();
  const [report] = mocked.purchaseUpdatedListener.mock.calls[1] ?? [];
  report?.(purchase('pending'));
  expect(heard.onPurchase).not.toHaveBeenCalled();
  report?.(purchase('purchased'));
  expect(heard.onPurchase).toHaveBeenCalledTimes(1);
  const [fail] = mocked.purchaseErrorListener.mock.calls[1] ?? [];
  fail?.({ code: iap.ErrorCode.UserCancelled, message: 'Closed' } as never);
  // The store's table does not know this code, so the reason falls back to 'other'.
  fail?.({ code: 'another', message: 'Oh' } as never);
  expect(heard.onError.mock.calls.map(([error]) => error.reason)).toEqual(['cancelled', 'other']);
});

test('a purchase carries its user, and says whether anything was bought', async () => {
  // A pending purchase counts as bought, since the answer tells of an order and not of its
  // payment; the empty list stands for nothing bought.
  mocked.requestPurchase.mockResolvedValueOnce([purchase('pending')]).mockResolvedValueOnce([]);
  await expect(store.buy('pack', 'user-1')).resolves.toBe(true);
  await expect(store.buy('pack', 'user-1')).resolves.toBe(false);
  expect(mocked.requestPurchase).toHaveBeenCalledWith({
    type: 'in-app',
    request: { google: { skus: ['pack'], obfuscatedAccountId: 'user-1' } },
  });
});

test('a finished pack can be bought again', async () => {
  mocked.getAvailablePurchases.mockResolvedValueOnce([purchase('pending'), purchase('purchased')]);
  // The pending one is filtered out, so the paid one comes first and nothing is left for the rest.
  const [open, ...others] = await store.openPurchases();
  expect(others).toEqual([]);
  if (open) await store.finish(open);
  expect(mocked.finishTransaction).toHaveBeenCalledWith({
    purchase: purchase('purchased'),
    isConsumable: true,
  });
});
