/*
 * Sends events to Mixpanel through a client that init creates asynchronously. The module keeps
 * that client and the promise of its start; logEvent and setUserId await the promise, so calls
 * made during the start are not lost. The other methods act only if the client is already there.
 */
import { activeAbtGroup } from '@/core/sync/abtRecord';
import { quietly } from '@/core/quietly';
import { productAnalytics } from '@/platform/productAnalytics';
import type { ProductAnalyticsClient } from '@/platform/productAnalytics/types';

import { nothing, type Provider, StatisticsProvider } from './provider';

interface MixpanelStatistics extends Provider {
  /** Nothing until the client exists. */
  getInstance(): ProductAnalyticsClient | undefined;
  increment(property: string, amount: number): Promise<void>;
}

let client: ProductAnalyticsClient | undefined;
/** What comes in the first moments waits for the client. */
let started = nothing();

export const mixpanelStatistics: MixpanelStatistics = {
  name: StatisticsProvider.MIXPANEL,
  getInstance: () => client,
  init: () =>
    (started = quietly('❌ Failed to initialize Mixpanel:', async () => {
      // A second init keeps the existing client.
      client ??= await productAnalytics.createClient();
    })),
  logEvent: (event, properties) =>
    quietly('Failed to log Mixpanel event:', async () => {
      // Asked for with each event, so the event carries the group that is active at that time.
      const group = await activeAbtGroup();
      await started;
      // After a failed start there is no client, and the event is dropped. The group's key is
      // added only when there is a group.
      client?.track(event, group ? { ...properties, abt_product_list: group } : properties);
    }),
  reset: () => quietly('Failed to reset Mixpanel:', () => client?.reset()),
  setUserId: (userId) =>
    quietly('Failed to set Mixpanel user ID:', async () => {
      await started;
      await client?.identify(userId);
    }),
  flush: () => quietly('Failed to flush Mixpanel:', () => client?.flush()),
  logPurchase: nothing,
  increment: (property, amount) =>
    quietly('Failed to increment Mixpanel event:', () => client?.increment(property, amount)),
};
