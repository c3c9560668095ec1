/** A link that the service resolved, also one that led to the installation. */
export interface AttributionLink {
  deeplink?: string;
  passthrough?: string;
  isDeferred?: boolean;
}

interface StorePurchaseRecord {
  price: number;
  currency: string;
  receiptDetail: string;
  signature: string;
}

/** Tells which campaign brought a user, and resolves the short links that campaigns use. */
export interface Attribution {
  start(options: { userId: string | null; onLink: (link: AttributionLink) => void }): void;
  logEvent(name: string, properties: Record<string, unknown>): void;
  /** Null forgets the user. */
  setUserId(userId: string | null): void;
  logPurchase(name: string, purchase: StorePurchaseRecord): void;
}
