/*
 * Sells packs through expo-iap on Android. Connecting subscribes to purchases and errors and then
 * opens the connection; paid purchases and failures reach the app through those listeners, while
 * buying answers only whether there was an order. A paid purchase stays among the open ones until
 * it is finished. The module holds one set of subscriptions, so a new connection replaces the
 * listeners of the last.
 */
import {
  endConnection,
  ErrorCode,
  fetchProducts,
  finishTransaction,
  getAvailablePurchases,
  initConnection,
  type Purchase,
  purchaseErrorListener,
  purchaseUpdatedListener,
  requestPurchase,
} from 'expo-iap';

import type { Store, StoreError } from './types';

/**
 * A code that is not in this table, or an error without a code, is reported as 'other'.
 */
const reasons: Partial<Record<string, StoreError['reason']>> = {
  [ErrorCode.UserCancelled]: 'cancelled',
  [ErrorCode.NetworkError]: 'network',
  [ErrorCode.ServiceError]: 'service',
  [ErrorCode.ServiceDisconnected]: 'service',
  [ErrorCode.ServiceTimeout]: 'service',
  [ErrorCode.RemoteError]: 'service',
  [ErrorCode.IapNotAvailable]: 'unavailable',
  [ErrorCode.BillingUnavailable]: 'unavailable',
  [ErrorCode.InitConnection]: 'unavailable',
  [ErrorCode.NotPrepared]: 'unavailable',
  [ErrorCode.AlreadyOwned]: 'owned',
};

/** What is still to be paid for is reported as well, and again once it is paid. */
const isPaid = ({ purchaseState }: Purchase) => purchaseState === 'purchased';

let subscriptions: { remove: () => void }[] = [];

function stopListening(): void {
  subscriptions.forEach((subscription) => subscription.remove());
  subscriptions = [];
}

export const store: Store = {
  async connect({ onPurchase, onError }) {
    // Without this a second connect would leave the old listeners in place, and one purchase would
    // be reported twice.
    stopListening();
    // The store reports at once what was paid for meanwhile.
    subscriptions = [
      purchaseUpdatedListener((purchase) => {
        if (isPaid(purchase)) onPurchase(purchase);
      }),
      purchaseErrorListener(({ code, message }) =>
        onError({ code, message, reason: reasons[code ?? ''] ?? 'other' }),
      ),
    ];
    return initConnection();
  },
  async disconnect() {
    stopListening();
    await endConnection();
  },
  async products(ids) {
    const products = await fetchProducts({ skus: ids, type: 'in-app' });
    // The library may answer null, which becomes an empty list.
    return products ?? [];
  },
  async buy(productId, userId) {
    const google = { skus: [productId], obfuscatedAccountId: userId };
    const bought = await requestPurchase({ type: 'in-app', request: { google } });
    // The answer may be a list, a single purchase or nothing: [pending] gives true, [] and null
    // give false.
    return Array.isArray(bought) ? bought.length > 0 : Boolean(bought);
  },
  async openPurchases() {
    return (await getAvailablePurchases()).filter(isPaid);
  },
  async finish(purchase) {
    // Consuming the purchase is what makes the pack buyable again; finished as a lasting product,
    // it would stay owned.
    await finishTransaction({ purchase: purchase as Purchase, isConsumable: true });
  },
};
