export interface ProductAnalyticsClient {
  track(event: string, properties: Record<string, unknown>): void;
  /** Properties that go with every later event. */
  registerSuperProperties(properties: Record<string, unknown>): void;
  identify(userId: string): Promise<void>;
  /** Adds to a number in the user's profile. */
  increment(property: string, amount: number): void;
  reset(): void;
  flush(): void;
}

export interface ProductAnalytics {
  /** Nothing when the build has no project token. */
  createClient(): Promise<ProductAnalyticsClient | undefined>;
}
