/**
 * What both platforms offer for analytics; each call answers with a promise.
 */
export interface GoogleAnalytics {
  logEvent(name: string, properties: Record<string, unknown>): Promise<void>;
  setUserId(userId: string): Promise<void>;
  reset(): Promise<void>;
}
