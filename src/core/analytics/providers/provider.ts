export const StatisticsProvider = {
  GOOGLE: 'google',
  SINGULAR: 'singular',
  MIXPANEL: 'mixpanel',
  BRAZE: 'braze',
} as const;
export type StatisticsProvider = (typeof StatisticsProvider)[keyof typeof StatisticsProvider];

export type Properties = Record<string, unknown>;

export interface PurchaseLog {
  /** Empty for an order by card, like the receipt and the signature. */
  transactionId: string;
  productId: string;
  price: number;
  /** The price as text with two decimals. */
  priceOrigin: string;
  currency: string;
  receiptDetail: string;
  signature: string;
}

/** One service that takes part; none of its failures reaches the caller. */
export interface Provider {
  name: StatisticsProvider;
  init(): Promise<void>;
  logEvent(event: string, properties: Properties): Promise<void>;
  reset(): Promise<void>;
  setUserId(userId: string): Promise<void>;
  flush(): Promise<void>;
  logPurchase(purchase: PurchaseLog): Promise<void>;
}

export const nothing = (): Promise<void> => Promise.resolve();
