/** What the store says of a product. Its libraries name the same thing differently. */
export interface StoreProduct {
  id?: string | null;
  productId?: string | null;
  /** In the user's currency, as the store shows it. */
  displayPrice?: string | null;
  localizedPrice?: string | null;
  price?: number | string | null;
}

/** A paid purchase. All that the store says of it goes to our server, which checks it. */
export interface StorePurchase {
  productId: string;
  transactionId?: string | null;
  id?: string | null;
  transactionReceipt?: string | null;
  purchaseToken?: string | null;
  /** The store's own record, a JSON text. */
  dataAndroid?: string | null;
  signatureAndroid?: string | null;
  packageNameAndroid?: string | null;
  quantity?: number | null;
  /** Our id of the user who bought it. */
  obfuscatedAccountIdAndroid?: string | null;
}

export interface StoreError {
  /** The store's own word for it. */
  code?: string | null;
  message: string;
  reason:
    | 'cancelled'
    | 'network'
    | 'service'
    /** This device cannot buy. */
    | 'unavailable'
    /** The last purchase of this product is not finished yet. */
    | 'owned'
    | 'other';
}

export interface StoreListeners {
  /** Also called for a purchase that was paid for later. */
  onPurchase: (purchase: StorePurchase) => void;
  onError: (error: StoreError) => void;
}

/** The phone's store, which sells packs that can be bought again once the last one is finished. */
export interface Store {
  /** Says whether the store can be used. */
  connect(listeners: StoreListeners): Promise<boolean>;
  disconnect(): Promise<void>;
  /** Leaves out what the store does not know. */
  products(ids: string[]): Promise<StoreProduct[]>;
  /**
   * Opens the store's own window and resolves when that has gone, with whether anything was bought;
   * it may still have to be paid for. The listeners hear the rest.
   */
  buy(productId: string, userId: string): Promise<boolean>;
  /** Those that are paid for and not finished. */
  openPurchases(): Promise<StorePurchase[]>;
  /** To be called once the user has what was paid for. An unfinished purchase is refunded in time. */
  finish(purchase: StorePurchase): Promise<void>;
}
