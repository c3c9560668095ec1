/*
 * Records push calls instead of carrying them out: permission is always granted, yet there is
 * never a subscription id.
 */
import { recordCall } from '@/platform/localPlatform';

import type { Push } from './types';

export const push: Push = {
  start: () => recordCall('push', 'start'),
  subscriptionId: async () => null,
  async requestPermission() {
    recordCall('push', 'requestPermission');
    return true;
  },
  signIn: (userId) => recordCall('push', 'signIn', userId),
  signOut: () => recordCall('push', 'signOut'),
};
