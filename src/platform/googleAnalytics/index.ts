/*
 * Hands each analytics call to `recordCall` under 'google', with the method's name and its
 * arguments in order.
 */
import { recordCall } from '@/platform/localPlatform';

import type { GoogleAnalytics } from './types';

export const googleAnalytics: GoogleAnalytics = {
  logEvent: async (name, properties) => recordCall('google', 'logEvent', name, properties),
  setUserId: async (userId) => recordCall('google', 'setUserId', userId),
  reset: async () => recordCall('google', 'reset'),
};
