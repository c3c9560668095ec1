export interface AdView {
  /** With the attempt, names who is to be rewarded when the ad network confirms to our server. */
  userId: string;
  attempt: string;
  onShown: () => void;
  /** The ad was watched long enough. */
  onEarned: () => void;
  onClosed: () => void;
  /** It could not be loaded or shown. */
  onFailed: () => void;
}

/** Ads that reward whoever watches them. */
export interface Ads {
  /** Names our place for ads at the network; empty when this build shows none. */
  unitId: string;
  /** Older devices can't show any. */
  isSupported(): boolean;
  /** Gets the service ready; false without the user's consent. */
  start(): Promise<boolean>;
  /** Loads an ad and shows it as soon as it has come. */
  show(view: AdView): void;
}
