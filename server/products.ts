/*
 * Works out which packs of keps a user can buy, at what price and with which bonus. Each request
 * turns the fixed table of packs into products, given the season, the user's welcome period and
 * whether the web is asked for. The same builder serves findSoldProduct, which looks up a purchase
 * without regard to what is on offer now. Product and store ids must therefore come out the same
 * on both paths.
 */
import { Hono } from 'hono';

import { LOCAL_PACKS } from '@/platform/store/localPacks';
import {
  type PaymentOption,
  type ProductPromotion,
  ProductProvider,
  PromotionCode,
  PurchaseChannel,
  type ServerProduct,
} from '@/wallet/products/productRecords';

import { type ApiEnv, requireUser, sendItems } from './answers';
import { now } from './clock';
import type { LocalServer } from './server';
import type { State } from './state';
import type { UserRow } from './users';

const HOUR = 3_600_000;
const WELCOME_HOURS = 24;
const OPENED_ON = '2026-01-15T09:00:00.000Z';
/**
 * An end date for promotions that have none of their own, and the value by which findSoldProduct
 * turns the welcome offer on.
 */
const ALWAYS = '2099-12-31T23:59:59.000Z';

/**
 * A pack; `welcome` and `byCard` are the keps that come on top in the first days and on the web,
 * `tickets` those for the game of the season.
 */
const PACKS = [
  { points: 100, sale: 20, byCard: 0, tickets: 9 },
  { points: 520, sale: 30, byCard: 30, welcome: { points: 80, sale: 65 } },
  { points: 1300, sale: 40, byCard: 100, welcome: { points: 200, sale: 70 } },
  { points: 2600, sale: 50, byCard: 250, welcome: { points: 500, sale: 75 } },
  { points: 4100, sale: 58, byCard: 500 },
];
/**
 * Taken from the table, where the compiler treats a key that some packs lack as optional. That is
 * why tickets and welcome can be undefined.
 */
type Pack = (typeof PACKS)[number];

export const nameOf = (points: number) => `${points.toLocaleString('en-US')} keps`;

/** When the welcome offer ends; nothing for who has bought something already, or is no longer new. */
function welcomeEnd(state: State, user: UserRow): string | undefined {
  // An account created at 9:00 has the offer until 9:00 the next day; at that very moment it is
  // over.
  const end = Date.parse(user.created_at) + WELCOME_HOURS * HOUR;
  return user.net_purchase_amount === 0 && now(state) < end
    ? new Date(end).toISOString()
    : undefined;
}

/**
 * Builds each bonus the pack could carry, or undefined in its place. The welcome needs both a pack
 * that has one and an end date. Which of them is shown where is left to productOf.
 */
function promotionsOf({ points, byCard, welcome, tickets }: Pack, welcomeEndsAt?: string) {
  const promotion = (
    code: PromotionCode,
    label: string,
    point_amount: number,
    promotion_expired_at: string,
  ): ProductPromotion => ({
    id: `${code}-${points}`,
    code,
    label,
    currency_code: 'kep',
    point_amount,
    promotion_expired_at,
  });
  const { FIRST_PURCHASE_BONUS, WEB_PURCHASE_BONUS, EVENT_TICKET_BONUS } = PromotionCode;
  return {
    tickets: tickets && {
      ...promotion(EVENT_TICKET_BONUS, 'TICKETS', tickets, ALWAYS),
      currency_code: 'event_ticket' as const,
    },
    welcome:
      welcome && welcomeEndsAt
        ? promotion(FIRST_PURCHASE_BONUS, 'WELCOME', welcome.points, welcomeEndsAt)
        : undefined,
    byCard: byCard > 0 ? promotion(WEB_PURCHASE_BONUS, 'WEB BONUS', byCard, ALWAYS) : undefined,
  };
}

interface Offer {
  isWeb: boolean;
  isSeason: boolean;
  welcomeEndsAt?: string;
}

function productOf(pack: Pack, order: number, { isWeb, isSeason, welcomeEndsAt }: Offer) {
  const { points, welcome } = pack;
  const promotions = promotionsOf(pack, welcomeEndsAt);
  // Outside the season this would be false, at which the ?? chains below would stop; || turns it
  // into undefined.
  const tickets = (isSeason && promotions.tickets) || undefined;
  // The welcome version is a product of its own: keps_520_welcome beside keps_520, and likewise
  // for the id below.
  const store_product_id = `keps_${points}${promotions.welcome ? '_welcome' : ''}`;
  // The price comes from the local store by this id. A pack missing there would get the price 0,
  // so both tables have to change together.
  const price = LOCAL_PACKS.find(({ id }) => id === store_product_id)?.price ?? 0;
  const sale_rate = promotions.welcome && welcome ? welcome.sale : pack.sale;
  const id = `pack-${points}${promotions.welcome ? '-welcome' : ''}`;
  // The order is 0 only until the finished list is numbered from 1 at the end.
  const option = (
    provider: ProductProvider,
    label: string,
    channel: PurchaseChannel,
    bonus?: ProductPromotion,
  ): PaymentOption => ({
    id: `${id}-${provider}`,
    channel,
    provider,
    external_product_id: store_product_id,
    order: 0,
    label,
    promotions: bonus ? [bonus] : [],
  });
  const { GOOGLE, CREDIT_CARD, PAYPAL } = ProductProvider;
  const { ANDROID_APP, WEB } = PurchaseChannel;
  // One bonus at most for each option: the welcome, else the web bonus, else tickets. The pack of
  // 100 has no web bonus, so on the web it falls through to its tickets.
  const onWeb = promotions.welcome ?? promotions.byCard ?? tickets;
  // The original price is worked back from the sale: at a rate of 50, a price of 10 gives 10 / 0.5
  // = 20. The Google option never carries the web bonus, and best_promotion considers it only when
  // the web is asked for.
  const product: ServerProduct = {
    id,
    type: 'point',
    name: String(points),
    price,
    currency: 'USD',
    description: nameOf(points),
    created_at: OPENED_ON,
    store_product_id,
    order,
    original_price: Math.round(price / (1 - sale_rate / 100)),
    point_amount: points,
    sale_rate,
    best_promotion: promotions.welcome ?? (isWeb ? promotions.byCard : undefined) ?? tickets,
    payment_options: [
      option(GOOGLE, 'Google Play', ANDROID_APP, promotions.welcome ?? tickets),
      ...(isWeb
        ? [option(CREDIT_CARD, 'Card', WEB, onWeb), option(PAYPAL, 'PayPal', WEB, onWeb)]
        : []),
    ].map((each, index) => ({ ...each, order: index + 1 })),
  };
  return product;
}

/** What the user is offered now. */
function productsFor(state: State, user: UserRow, isWeb: boolean): ServerProduct[] {
  // Read afresh for each request, so a change of season or the end of the welcome shows at once. A
  // welcome version takes the place of its plain pack and is not listed beside it.
  const offer = { isWeb, isSeason: state.season.is_on, welcomeEndsAt: welcomeEnd(state, user) };
  return PACKS.map((pack, index) => productOf(pack, index + 1, offer));
}

/**
 * What somebody has paid for, by any of its ids. The offer may have ended since: whoever bought in
 * time gets what was promised.
 */
export function findSoldProduct(id: string): ServerProduct | undefined {
  // Goes through all packs twice, first with the welcome and then without, so that
  // keps_520_welcome and keps_520 are both found. Packs without a welcome come out the same both
  // times, and the first is taken. Web and season are on, so that their options and tickets are
  // included.
  return [ALWAYS, undefined]
    .flatMap((welcomeEndsAt) =>
      PACKS.map((pack, index) =>
        productOf(pack, index + 1, { isWeb: true, isSeason: true, welcomeEndsAt }),
      ),
    )
    .find((product) => product.id === id || product.store_product_id === id);
}

/** The packs of keps that are for sale. */
export function productRoutes({ state }: LocalServer) {
  return new Hono<ApiEnv>().get('/v1/products', (c) => {
    // Without channels the list is [''], which has no 'web', and only the Google option is
    // offered.
    const channels = (c.req.query('channels') ?? '').split(',');
    return sendItems(c, productsFor(state, requireUser(c), channels.includes('web')));
  });
}
