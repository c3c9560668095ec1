/*
 * Records each analytics call under the name "mixpanel" and sends nothing. `createClient` needs no
 * token here and always yields a client, so callers take the same path as with a real one.
 */
import { recordCall } from '@/platform/localPlatform';

import type { ProductAnalytics } from './types';

export const productAnalytics: ProductAnalytics = {
  createClient: async () => ({
    track: (event, properties) => recordCall('mixpanel', 'track', event, properties),
    registerSuperProperties: (properties) =>
      recordCall('mixpanel', 'registerSuperProperties', properties),
    identify: async (userId) => recordCall('mixpanel', 'identify', userId),
    increment: (property, amount) => recordCall('mixpanel', 'increment', property, amount),
    reset: () => recordCall('mixpanel', 'reset'),
    flush: () => recordCall('mixpanel', 'flush'),
  }),
};
