/*
 * Sends store purchases to the server to be credited, then finishes them in the store.
 * purchaseUpdatedListener handles one purchase for one user with toasts and analytics, and
 * finishOpenPurchases runs it over the open ones; restorePurchaseAndFinish takes those of the
 * whole phone without toasts. Both ways go through settle, whose map of running requests keeps a
 * transaction from being sent twice at a time. The server comes before the store, so a purchase
 * that fails midway stays open and can be replayed.
 */
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import type { TranslationKey } from '@/core/i18n/catalogues';
import { i18n } from '@/core/i18n/i18n';
import { markHere } from '@/core/navigation/here';
import { errorCodes, type Failure, failureOf, isFinal } from '@/core/network/failure';
import { logFailure } from '@/core/network/logFailure';
import { quietly } from '@/core/quietly';
import { showToast } from '@/design/toasts/toast';
import { store } from '@/platform/store';
import type { StoreError, StorePurchase } from '@/platform/store/types';
import { POINT_EVENT, PointEventEmitter } from '@/wallet/PointEventEmitter';
import { ProductApi } from '@/wallet/products/ProductApi';
import { PRODUCT_EVENT, ProductEventEmitter } from '@/wallet/products/ProductEventEmitter';
import { findProducts } from '@/wallet/products/productQueries';
import {
  formatIapReceiptDetail,
  formatIapReceiptToken,
  formatIapSignature,
  resolveIapPurchaseTransactionId,
} from '@/wallet/products/storeRecords';

import { forgetPromotions, promotionsOf } from './chosenPromotions';
import { priceOf } from './price';
import { PURCHASE_FAILURE_TYPE } from './purchaseRecords';

type FailureType = (typeof PURCHASE_FAILURE_TYPE)[keyof typeof PURCHASE_FAILURE_TYPE];

function logPurchaseFailed(failure_type: FailureType, about: Record<string, unknown>): void {
  StatisticsFactory.getInstance().logEvent({
    event: STATISTICS_EVENTS.PURCHASE_FAILED,
    properties: { failure_type, ...about, platform: 'android' },
  });
}

function showError(text: TranslationKey): void {
  showToast({ type: 'customErrorToast', text1: i18n.t(text) });
}

/**
 * How a purchase ended when the server gave a clear answer. Other failures are thrown, so callers
 * need a catch as well.
 */
interface Settled {
  /** "known": the server had credited it before. */
  outcome: 'credited' | 'known' | 'refused';
  /**
   * 0 unless the outcome is "credited".
   */
  points: number;
  /** The pack can be bought again. */
  isFinished: boolean;
}

/**
 * The promotion ids are forgotten only after the store has finished the purchase. If finishing
 * fails, they stay on the device and a replay sends them again.
 */
async function finish(purchase: StorePurchase): Promise<boolean> {
  try {
    await store.finish(purchase);
    await forgetPromotions(purchase);
    return true;
  } catch (error) {
    // The user has what was paid for. The next replay finishes it.
    console.error('Failed to finish a purchase:', error);
    return false;
  }
}

async function verifyAndFinish(purchase: StorePurchase, id: string): Promise<Settled> {
  try {
    const { success, item } = await ProductApi.requestPurchase({
      receipt_type: 'google_play_store',
      receipt_transaction_id: id,
      receipt_detail: formatIapReceiptDetail(purchase),
      promotion_ids: await promotionsOf(purchase),
    });
    // A refused purchase stays open in the store and keeps its promotion ids.
    if (!success) return { outcome: 'refused', points: 0, isFinished: false };
    const isFinished = await finish(purchase);
    return { outcome: 'credited', points: item.product_point_amount, isFinished };
  } catch (error) {
    // An earlier try was credited but perhaps not finished. It still has to be finished here, or
    // it would come back with each replay.
    if (failureOf(error).code !== errorCodes.ALREADY_PROCESSED) throw error;
    return { outcome: 'known', points: 0, isFinished: await finish(purchase) };
  }
}

/**
 * Keyed by transaction id. An entry lasts only while its request runs, so a later try after a
 * failure starts anew.
 */
const underWay = new Map<string, Promise<Settled>>();

/** The store may report a purchase while it is replayed: it is sent once. */
function settle(purchase: StorePurchase, id: string): Promise<Settled> {
  const running = underWay.get(id);
  if (running) return running;
  // The callback of finally runs later than the set below, even if the request settles quickly, so
  // no stale entry is left behind.
  const settling = verifyAndFinish(purchase, id).finally(() => underWay.delete(id));
  underWay.set(id, settling);
  return settling;
}

/**
 * Logs the server's price in US cents, not the store's local one: 499 becomes "4.99" and 4.99 in
 * USD. It throws when the pack is not in the list.
 */
async function logCompleted(purchase: StorePurchase, transactionId: string): Promise<void> {
  const { productId } = purchase;
  const product = (await findProducts()).find((each) => each.store_product_id === productId);
  if (!product) throw new Error(`Product not found ${productId}`);
  const { price, value } = priceOf(product.price);
  const currency = 'USD';
  const statistics = StatisticsFactory.getInstance();
  statistics.logEvent({
    event: STATISTICS_EVENTS.PURCHASE_COMPLETED,
    properties: {
      product_id: productId,
      category: 'in-app',
      price,
      value,
      currency,
      quantity: 1,
      transactionId,
    },
  });
  statistics.flushAll();
  statistics.logPurchase({
    transactionId,
    productId,
    price: value,
    priceOrigin: price,
    currency,
    receiptDetail: formatIapReceiptToken(purchase),
    signature: formatIapSignature(purchase),
  });
}

/** What failed is tried again and again, and told once. */
const told = new Set<string>();

/**
 * Without a kind, as for a refused purchase, the service text is shown. The set lives in memory,
 * so a restarted app may tell the same failure again.
 */
function tellFailure(id: string, kind?: Failure['kind']): void {
  if (told.has(id)) return;
  told.add(id);
  const isUnreached = kind === 'offline' || kind === 'unanswered';
  showError(isUnreached ? 'shop.purchaseError.networkError' : 'shop.purchaseError.serviceError');
}

/** Another user of this phone may have bought it, and gets it at their own next start. */
const isOf = (userId: string, { obfuscatedAccountIdAndroid: buyer }: StorePurchase) =>
  !buyer || buyer === userId;

/**
 * Gives the user what was paid for in the store, now or before the app was last closed. Says whether
 * there is nothing more to do; if not, it is worth another try.
 */
export async function purchaseUpdatedListener(
  purchase: StorePurchase,
  userId: string,
): Promise<boolean> {
  const id = resolveIapPurchaseTransactionId(purchase);
  // A purchase without an id can't be sent, another buyer's is left open, and one under way is
  // left to the call that started it. No await stands between this check and settle, so a second
  // report can't slip in.
  if (!id || !isOf(userId, purchase) || underWay.has(id)) return true;
  // Taken before the first await, so that a failure is not shown to someone else who has signed in
  // meanwhile.
  const here = markHere();
  try {
    const { outcome, points } = await settle(purchase, id);
    if (outcome === 'refused') {
      const { productId: product_id } = purchase;
      logPurchaseFailed(PURCHASE_FAILURE_TYPE.SERVER_VALIDATION_FAILED, {
        product_id,
        transaction_id: id,
      });
      tellFailure(id);
    }
    // A "known" purchase skips this block: no toast and no earnings logged, just the refresh of
    // the points below.
    if (outcome === 'credited') {
      showToast({ type: 'customSuccessToast', text1: i18n.t('shop.paymentCompleted') });
      StatisticsFactory.getInstance().logEvent({
        event: STATISTICS_EVENTS.POINT_EARNED,
        properties: { point: points, type: 'purchase' },
      });
      await quietly('Failed to log a purchase:', () => logCompleted(purchase, id));
      ProductEventEmitter.emit(PRODUCT_EVENT.PRODUCT_REFETCH);
    }
    PointEventEmitter.emit(POINT_EVENT.REFRESH_POINT);
    return true;
  } catch (error) {
    logFailure('Failed to verify a purchase', error);
    here.ifSameUser(() => tellFailure(id, failureOf(error).kind));
    // A final failure counts as nothing more to do; any other makes finishOpenPurchases return
    // false.
    return isFinal(error);
  }
}

/** Finishes what the user has paid for and not got yet. Says whether there is nothing more to do. */
export async function finishOpenPurchases(userId: string): Promise<boolean> {
  try {
    let isDone = true;
    // One failure does not stop the rest: if the second of three fails, the third is still sent
    // and the result is false. An empty list gives true.
    for (const purchase of await store.openPurchases()) {
      if (!(await purchaseUpdatedListener(purchase, userId))) isDone = false;
    }
    return isDone;
  } catch (error) {
    console.error('Failed to read the open purchases:', error);
    return false;
  }
}

/**
 * Unlike the listener it does not compare the buyer, and it waits for a request already under way
 * instead of leaving at once.
 */
async function restore(purchase: StorePurchase): Promise<boolean> {
  const id = resolveIapPurchaseTransactionId(purchase);
  if (!id) return true;
  try {
    const { outcome, isFinished } = await settle(purchase, id);
    if (outcome === 'credited') ProductEventEmitter.emit(PRODUCT_EVENT.PRODUCT_REFETCH);
    // False for a refused purchase too, and for one credited but not finished.
    return isFinished;
  } catch (error) {
    logPurchaseFailed(PURCHASE_FAILURE_TYPE.RESTORE_FAILED, {
      product_id: purchase.productId,
      transaction_id: id,
      error_code: failureOf(error).code ?? 'unknown',
    });
    return false;
  }
}

/** Sends all open purchases of this phone, one after another. Says whether none is open any more. */
export async function restorePurchaseAndFinish(): Promise<boolean> {
  try {
    let isComplete = true;
    for (const purchase of await store.openPurchases()) {
      if (!(await restore(purchase))) isComplete = false;
    }
    return isComplete;
  } catch (error) {
    console.error('Restore purchase failed:', error);
    return false;
  } finally {
    // Also after a failure, since purchases earlier in the loop may have been credited.
    PointEventEmitter.emit(POINT_EVENT.REFRESH_POINT);
  }
}

const { UNKNOWN } = PURCHASE_FAILURE_TYPE;
/**
 * A reason without a text is logged but shows no toast, as when the user cancels.
 */
const failures: Record<StoreError['reason'], { type: FailureType; text?: TranslationKey }> = {
  cancelled: { type: PURCHASE_FAILURE_TYPE.USER_CANCELLED },
  network: {
    type: PURCHASE_FAILURE_TYPE.NETWORK_ERROR,
    text: 'shop.purchaseError.networkError',
  },
  service: {
    type: PURCHASE_FAILURE_TYPE.SERVICE_ERROR,
    text: 'shop.purchaseError.serviceError',
  },
  unavailable: {
    type: PURCHASE_FAILURE_TYPE.IAP_NOT_AVAILABLE,
    text: 'shop.purchaseError.iapNotAvailable',
  },
  owned: { type: UNKNOWN },
  other: { type: UNKNOWN },
};

export function handlePurchaseError({ code, message, reason }: StoreError): void {
  const { type, text } = failures[reason];
  if (text) showError(text);
  logPurchaseFailed(type, { error_code: code ?? 'unknown', error_message: message });
}
