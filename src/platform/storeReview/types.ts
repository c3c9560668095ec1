/** The store's own dialog in which people rate the app. Whether they do, it tells nobody. */
export interface StoreReview {
  isAvailable(): Promise<boolean>;
  /** Resolves when the dialog has gone; the store may have decided to show none. */
  request(): Promise<void>;
}
