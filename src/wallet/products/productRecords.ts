import type { StoreProduct } from '@/platform/store/types';

/** Who takes the money. */
export const ProductProvider = {
  APPLE: 'apple',
  STRIPE: 'stripe',
  PAYPAL: 'paypal',
  GOOGLE: 'google',
  CREDIT_CARD: 'credit_card',
} as const;
export type ProductProvider = (typeof ProductProvider)[keyof typeof ProductProvider];

/** Where something is sold. */
export const PurchaseChannel = {
  IOS_APP: 'ios_app',
  ANDROID_APP: 'android_app',
  /** The checkout by card. */
  WEB: 'web',
} as const;
export type PurchaseChannel = (typeof PurchaseChannel)[keyof typeof PurchaseChannel];

export const PromotionCode = {
  FIRST_PURCHASE_BONUS: 'first_purchase_bonus',
  EVENT_TICKET_BONUS: 'event_ticket_bonus',
  WEB_EVENT_TICKET_BONUS: 'web_event_ticket_bonus',
  TICKET_EVENT: 'ticket_event',
  WEB_PURCHASE_BONUS: 'web_purchase_bonus',
  FIRST_PURCHASE_EVENT_TICKET_BONUS: 'first_purchase_event_ticket_bonus',
} as const;
export type PromotionCode = (typeof PromotionCode)[keyof typeof PromotionCode];

/** A bonus that comes with a pack. */
export interface ProductPromotion {
  id: string;
  code: PromotionCode;
  label: string;
  currency_code: 'kep' | 'event_ticket';
  point_amount: number;
  promotion_expired_at: string;
}

export interface PaymentOption {
  id: string;
  channel: PurchaseChannel;
  provider: ProductProvider;
  external_product_id: string;
  order: number;
  label: string;
  /** What paying this way brings. */
  promotions?: ProductPromotion[];
}

/** A pack of keps as our server sells it. */
export interface ServerProduct {
  id: string;
  type: string;
  /** The number of keps. */
  name: string;
  /** In US cents. */
  price: number;
  currency: string;
  description: string;
  created_at: string;
  store_product_id: string;
  order: number;
  original_price: number;
  point_amount: number;
  /** Per cent off. */
  sale_rate: number;
  best_promotion?: ProductPromotion | null;
  payment_options?: PaymentOption[];
}

export interface Product extends ServerProduct {
  /** What the phone's store says of it. */
  iap: StoreProduct;
}
