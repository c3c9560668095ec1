import { onLocalEvent, recordCall } from '@/platform/localPlatform';

import type { Attribution } from './types';

export const attribution: Attribution = {
  start({ userId, onLink }) {
    recordCall('attribution', 'start', userId);
    onLocalEvent('attribution', 'link', onLink);
  },
  logEvent: (name, properties) => recordCall('attribution', 'logEvent', name, properties),
  setUserId: (userId) => recordCall('attribution', 'setUserId', userId),
  logPurchase: (name, purchase) => recordCall('attribution', 'logPurchase', name, purchase),
};
