/*
 * Plays a store with purchases kept in localStorage. Buying waits for a choice from a window or
 * from a local event; an order is first stored unpaid, and paying then marks it and tells the
 * connected listener. A paid purchase stays in the list, and blocks another of the same product,
 * until it is finished. Each change replaces the whole list and writes it out.
 */
import { onLocalEvent, recordCall } from '@/platform/localPlatform';

import { LOCAL_PACKS, priceText } from './localPacks';
import { openStoreWindow, type StoreChoice } from './storeWindow';
import type { Store, StoreError, StoreListeners, StorePurchase } from './types';

interface LocalPurchase extends StorePurchase {
  isPaid: boolean;
}

const KEY = 'localStore';
/**
 * Where there is no localStorage, the optional calls do nothing: the list starts empty and lives
 * in memory only.
 */
const storage = (globalThis as { localStorage?: Storage }).localStorage;
let purchases = JSON.parse(storage?.getItem(KEY) ?? '[]') as LocalPurchase[];
let listeners: StoreListeners | undefined;

/** Like the real store, it remembers what is not finished. */
function keep(next: LocalPurchase[]): void {
  purchases = next;
  storage?.setItem(KEY, JSON.stringify(next));
}

/**
 * The list is stored before a listener runs, so one that asks for the open purchases at once finds
 * the new one there. With nobody connected the purchase is marked all the same, and openPurchases
 * gives it later.
 */
function pay(isMeant: (purchase: LocalPurchase) => boolean): void {
  const paid = purchases.filter((purchase) => !purchase.isPaid && isMeant(purchase));
  keep(purchases.map((each) => (paid.includes(each) ? { ...each, isPaid: true } : each)));
  // The entries in paid are the old ones and still say isPaid: false; that field is dropped before
  // the app sees them.
  for (const { isPaid: _, ...purchase } of paid) listeners?.onPurchase(purchase);
}

function order(productId: string, userId: string): void {
  // finish removes by this id, so orders must not share one; the random digits tell apart two made
  // in the same millisecond.
  const transactionId = `LOCAL.${Date.now()}-${Math.random().toString().slice(2, 8)}`;
  const purchase = {
    productId,
    transactionId,
    purchaseToken: `token-${transactionId}`,
    dataAndroid: JSON.stringify({ orderId: transactionId, productId, quantity: 1 }),
    signatureAndroid: 'local',
    packageNameAndroid: 'app.vantrel',
    quantity: 1,
    obfuscatedAccountIdAndroid: userId,
  };
  keep([...purchases, { ...purchase, isPaid: false }]);
}

function ask(productId: string): Promise<StoreChoice> {
  const pack = LOCAL_PACKS.find(({ id }) => id === productId);
  if (!pack) throw new Error(`The store does not sell "${productId}"`);
  // buy has already turned away a paid purchase of this product, so an entry found here is an
  // unpaid one.
  const isUnpaid = purchases.some((purchase) => purchase.productId === productId);
  return new Promise((choose) => {
    // The window and the local event can both answer. The first to do so shuts the other down. It
    // uses stop and close, so it may run only after both are set, which holds because the window
    // answers on a user's action and not while it opens.
    const answer = (choice: StoreChoice) => {
      stop();
      close();
      choose(choice);
    };
    const close = openStoreWindow(pack, isUnpaid, answer);
    const stop = onLocalEvent('store', 'choose', answer);
  });
}

const errors = {
  cancel: { code: 'user-cancelled', reason: 'cancelled', message: 'The window was closed.' },
  decline: { code: 'purchase-error', reason: 'other', message: 'The card was declined.' },
  owned: { code: 'already-owned', reason: 'owned', message: 'The last one is not finished.' },
} satisfies Record<string, StoreError>;

function fail(error: StoreError): false {
  listeners?.onError(error);
  return false;
}

// Pays for what was put off: without a product id every unpaid order, with 'keps_520' only the
// orders of that pack.
onLocalEvent<string | undefined>('store', 'pay', (productId) =>
  pay((purchase) => productId === undefined || purchase.productId === productId),
);

/** Plays the store: a window that asks what shall happen, and purchases that outlive a reload. */
export const store: Store = {
  async connect(next) {
    recordCall('store', 'connect');
    listeners = next;
    return true;
  },
  async disconnect() {
    listeners = undefined;
  },
  async products(ids) {
    // Ids that are not sold drop out. A price of 499 cents becomes the text $4.99 and the number
    // 4.99.
    return LOCAL_PACKS.filter(({ id }) => ids.includes(id)).map(({ id, title, price }) => ({
      id,
      title,
      displayPrice: priceText(price),
      price: price / 100,
    }));
  },
  async buy(productId, userId) {
    recordCall('store', 'buy', productId);
    const isThis = (purchase: LocalPurchase) => purchase.productId === productId;
    // Checked before the window opens, so an unfinished paid pack brings the 'owned' error and no
    // question.
    if (purchases.some((purchase) => isThis(purchase) && purchase.isPaid))
      return fail(errors.owned);
    const choice = await ask(productId);
    if (choice === 'cancel' || choice === 'decline') return fail(errors[choice]);
    // 'buy' orders and pays, 'later' orders only, and 'pay' settles the order that stands already
    // without adding a second.
    if (choice !== 'pay') order(productId, userId);
    if (choice !== 'later') pay(isThis);
    return true;
  },
  async openPurchases() {
    return purchases.filter(({ isPaid }) => isPaid).map(({ isPaid: _, ...purchase }) => purchase);
  },
  async finish({ productId, transactionId }) {
    recordCall('store', 'finish', productId);
    keep(purchases.filter((purchase) => purchase.transactionId !== transactionId));
  },
};
