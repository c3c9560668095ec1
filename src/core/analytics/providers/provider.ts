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

/** Analytics must never cost the user anything: a failure ends in the log. */
export async function quietly(line: string, run: () => void | Promise<void>): Promise<void> {
  try {
    await run();
  } catch (error) {
    console.error(line, error);
  }
}

export const nothing = (): Promise<void> => Promise.resolve();
