/*
 * Credits packs that were bought in the phone's store or ordered by card. A store receipt is
 * checked, recorded and delivered within one request. An order is only stored as pending, with its
 * outcome already fixed, and `settleOrders` delivers it once the bank's delay has passed. Both
 * ways end in `deliver`, which credits the pack and its bonuses under keys made from the
 * transaction or the order number. Reading an order does not settle it, so `settleOrders` has to
 * run before the status is looked at.
 */
import { randomBytes } from 'node:crypto';

import { Hono } from 'hono';

import { PurchaseChannel, type ServerProduct } from '@/wallet/products/productRecords';
import { type CardOrder, PurchaseStatus } from '@/wallet/purchases/purchaseRecords';

import {
  type ApiEnv,
  badRequest,
  bodyOf,
  notFound,
  refuse,
  requireUser,
  sendItem,
  textField,
} from './answers';
import { packOnPage } from './checkoutPage';
import { now, timestamp } from './clock';
import { isRecord, type JsonRecord, rowOf } from './json';
import { credit } from './ledger';
import { findSoldProduct, nameOf } from './products';
import type { LocalServer } from './server';
import { declareSlice, type State } from './state';
import type { UserRow } from './users';

/**
 * Holds what delivery needs later, since the request that made the order is long over by then.
 * `status` stays pending until `outcome` is copied into it.
 */
interface OrderRow extends CardOrder {
  user_id: string;
  promotion_ids: string[];
  /**
   * Read back with `Date.parse` to measure the bank's delay, so it has to stay a date in text
   * form.
   */
  created_at: string;
  /** What the card's bank will say. */
  outcome: PurchaseStatus;
}

declare module './state' {
  interface State {
    /** Purchases in the phone's store by transaction: each is credited one time only. */
    store_purchases: Record<string, { user_id: string; product_id: string; created_at: string }>;
    /** Orders of the checkout by card, by their numbers. */
    card_orders: Record<string, OrderRow>;
  }
}
declareSlice('store_purchases', () => ({}));
declareSlice('card_orders', () => ({}));

/** How long a bank thinks. */
const BANK_MS = 3000;

/** What the checkout's test cards do. */
const CARDS: Readonly<Record<string, PurchaseStatus>> = {
  '4242424242424242': PurchaseStatus.PAID,
  '4000000000000341': PurchaseStatus.FAILED,
};

/**
 * Anything but a list becomes an empty one and entries that are not text are dropped, so a
 * malformed field costs the bonus and not the purchase.
 */
const textsOf = (value: unknown): string[] =>
  Array.isArray(value) ? value.filter((each) => typeof each === 'string') : [];

/** Credits a pack with the promised bonuses, and says how many keps that is. */
function deliver(
  state: State,
  userId: string,
  product: ServerProduct,
  channel: PurchaseChannel,
  promotionIds: string[],
  once: string,
): number {
  const user = state.users[userId];
  // An order may outlive its user; then nothing is credited.
  if (!user) return 0;
  const options = product.payment_options?.filter((option) => option.channel === channel) ?? [];
  // Goes through the product's own promotions and not through the ids sent, so an unknown id
  // brings nothing and a repeated one counts once.
  const bonuses = options[0]?.promotions?.filter(({ id }) => promotionIds.includes(id)) ?? [];
  const { point_amount: amount } = product;
  credit(state, userId, { currency: 'kep', name: nameOf(amount), amount, once });
  for (const bonus of bonuses) {
    credit(state, userId, {
      currency: bonus.currency_code,
      name: 'Bonus',
      amount: bonus.point_amount,
      once: `${once} ${bonus.id}`,
    });
  }
  // Counts the price paid, not the keps received.
  user.net_purchase_amount += product.price;
  // Bonuses in other currencies are left out: 100 keps with 9 tickets give 100, while 4100 with a
  // bonus of 500 keps give 4600.
  return bonuses
    .filter(({ currency_code }) => currency_code === 'kep')
    .reduce((sum, { point_amount }) => sum + point_amount, amount);
}

/** The store's own record, which must be about this transaction. */
function soldProduct(transactionId: string, detail: unknown): ServerProduct | undefined {
  if (!isRecord(detail) || typeof detail.transactionReceipt !== 'string') return undefined;
  try {
    const receipt = JSON.parse(detail.transactionReceipt) as JsonRecord;
    // Without this, one genuine receipt could be sent again under other transaction ids and be
    // credited each time.
    if (receipt.orderId !== transactionId) return undefined;
    return findSoldProduct(String(receipt.productId));
  } catch {
    // Reached by text that is not JSON, and also by a JSON `null`, whose `orderId` cannot be read.
    return undefined;
  }
}

function createOrder(state: State, user: UserRow, body: JsonRecord): string {
  const product = findSoldProduct(textField(body, 'price_id', 100));
  if (!product) notFound('product');
  const isByCard = body.provider !== 'paypal';
  // Spaces and dashes go, so `4242 4242 4242 4242` is found as `4242424242424242`.
  const card = isByCard ? textField(body, 'card_number', 30).replace(/\D/g, '') : '';
  const outcome = isByCard ? rowOf(CARDS, card) : PurchaseStatus.PAID;
  // A card missing from `CARDS` has no outcome and ends here, before an order exists.
  if (!outcome) refuse(402, 'CARD_DECLINED', 'Your card was declined.');
  // Six random bytes make twelve hexadecimal digits after the prefix.
  const number = `WEB-${randomBytes(6).toString('hex').toUpperCase()}`;
  state.card_orders[number] = {
    user_id: user.id,
    product_id: product.id,
    amount_total: product.price,
    promotion_ids: textsOf(body.promotion_ids),
    status: PurchaseStatus.PENDING,
    created_at: timestamp(state),
    outcome,
  };
  return number;
}

/** Ends the orders whose bank has answered, also when nobody asks for them any more. */
export function settleOrders(state: State): void {
  for (const [number, order] of Object.entries(state.card_orders)) {
    // An order that has left pending is never delivered again, however often this runs.
    if (order.status !== PurchaseStatus.PENDING) continue;
    // At exactly 3000 milliseconds the bank has answered.
    if (now(state) - Date.parse(order.created_at) < BANK_MS) continue;
    // Changed before the delivery, so the order already counts as settled when the credits are
    // made.
    order.status = order.outcome;
    const product = findSoldProduct(order.product_id);
    if (order.status !== PurchaseStatus.PAID || !product) continue;
    const { user_id, promotion_ids } = order;
    deliver(state, user_id, product, PurchaseChannel.WEB, promotion_ids, `order ${number}`);
  }
}

/** Purchases in the phone's store, and orders of the checkout by card. */
export function purchaseRoutes({ state }: LocalServer) {
  return new Hono<ApiEnv>()
    .post('/store/purchase', async (c) => {
      const user = requireUser(c);
      const body = await bodyOf(c);
      const id = textField(body, 'receipt_transaction_id', 200);
      if (id === '' || body.receipt_type !== 'google_play_store') {
        badRequest('A purchase needs its store and its transaction.');
      }
      // `hasOwn` keeps an id such as `constructor` from being found on the prototype.
      if (Object.hasOwn(state.store_purchases, id)) {
        refuse(409, 'ALREADY_PROCESSED', 'This purchase was credited before.');
      }
      const product = soldProduct(id, body.receipt_detail);
      // Returns before anything is recorded, which leaves the transaction free for a proper
      // receipt.
      if (!product) return c.json({ success: false, item: { product_point_amount: 0 } });
      // Nothing is awaited between the look-up above and this entry, so two requests with the same
      // id cannot both get past it.
      state.store_purchases[id] = {
        user_id: user.id,
        product_id: product.id,
        created_at: timestamp(state),
      };
      const product_point_amount = deliver(
        state,
        user.id,
        product,
        PurchaseChannel.ANDROID_APP,
        textsOf(body.promotion_ids),
        `purchase ${id}`,
      );
      return c.json({ success: true, item: { product_point_amount } });
    })
    .post('/purchases', async (c) => {
      const order_number = createOrder(state, requireUser(c), await bodyOf(c));
      return sendItem(c, { order_number });
    })
    .get('/purchases/products/:id', (c) => {
      const product = findSoldProduct(c.req.param('id'));
      return product ? sendItem(c, packOnPage(product)) : notFound('product');
    })
    .get('/purchases/:number', (c) => {
      const order = rowOf(state.card_orders, c.req.param('number'));
      // Somebody else's order gets the same answer as a missing one, so a number cannot be tested
      // for existence.
      if (!order || order.user_id !== requireUser(c).id) notFound('order');
      // `outcome` is not sent, as it would tell the bank's answer ahead of time.
      const { status, amount_total, product_id } = order;
      return sendItem(c, { status, amount_total, product_id });
    });
}
