/*
 * Follows one card order from its number to its end. The number leads to the purchase record, and
 * each new record goes to take, which leaves a pending one alone and otherwise clears the number,
 * refreshes the balances and tells the user. Apart from that, a timer ends the user's wait after a
 * minute without giving up the order.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { type LogEventParams, StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { i18n } from '@/core/i18n/i18n';
import { showToast } from '@/design/toasts/toast';
import { clock } from '@/platform/clock';
import { refreshBalances } from '@/wallet/pointQueries';
import { refreshProducts } from '@/wallet/products/productQueries';

import { useGetPurchase, useOrderNumber } from './cardOrders';
import { priceOf } from './price';
import { type CardOrder, PurchaseStatus } from './purchaseRecords';

/** The shop is free again after that; the order is still asked for. */
const LONGEST_WAIT = 60_000;

/** When the wait for an order began: the shop may be left and opened again. */
const beginnings = new Map<string, number>();

/**
 * The first call for an order notes the time, later calls reuse it. Opened at 0 it returns 60,000;
 * opened again 45 seconds later, 15,000; after 61 seconds, -1,000, which makes setTimeout fire at
 * once.
 */
function restOfWait(orderNumber: string): number {
  const beginning = beginnings.get(orderNumber) ?? clock.now();
  beginnings.set(orderNumber, beginning);
  return beginning + LONGEST_WAIT - clock.now();
}

interface CardOrderOptions {
  /** The order has been read for the first time, or has changed. */
  onRead: () => void;
  suggestEvent?: LogEventParams['suggestEvent'];
}

/** Sees an order by card through. Says whether the user has to wait for it. */
export function useCardOrder({ onRead, suggestEvent }: CardOrderOptions): boolean {
  const { orderNumber, setOrderNumber } = useOrderNumber();
  const order = useGetPurchase(orderNumber).data?.item;
  // Holds the number and not a plain flag, so a new order is waited for again without any reset.
  const [lateNumber, setLateNumber] = useState<string | null>(null);

  useEffect(() => {
    if (orderNumber === null) return;
    const timer = setTimeout(() => setLateNumber(orderNumber), restOfWait(orderNumber));
    return () => clearTimeout(timer);
  }, [orderNumber]);

  // Runs for paid orders only. The amount is in cents: 1299 is logged as the value 12.99 and the
  // text '12.99'.
  function complete({ status, amount_total, product_id }: CardOrder) {
    showToast({ type: 'customSuccessToast', text1: i18n.t('shop.paymentCompleted') });
    const { price, value } = priceOf(amount_total);
    const currency = 'USD';
    const statistics = StatisticsFactory.getInstance();
    statistics.logEvent({
      event: STATISTICS_EVENTS.PURCHASE_COMPLETED,
      properties: {
        status,
        category: 'web',
        quantity: 1,
        currency,
        product_id,
        value,
        price,
        eas_update: true,
      },
      suggestEvent,
    });
    statistics.logPurchase({
      productId: product_id,
      price: value,
      priceOrigin: price,
      currency,
      transactionId: '',
      receiptDetail: '',
      signature: '',
    });
    refreshProducts();
  }

  // As an effect event it sees the latest onRead and suggestEvent, while the effect below runs for
  // a changed order only and not for each new callback.
  const take = useEffectEvent((read: CardOrder) => {
    onRead();
    if (read.status === PurchaseStatus.PENDING) return;
    void setOrderNumber(null);
    refreshBalances();
    // All that is neither pending nor paid ends here, so refunds show the same error as a failed
    // payment.
    if (read.status === PurchaseStatus.PAID) complete(read);
    else showToast({ type: 'customErrorToast', text1: i18n.t('character.create.errorMessage') });
  });
  useEffect(() => {
    if (order) take(order);
  }, [order]);

  return orderNumber !== null && orderNumber !== lateNumber;
}
