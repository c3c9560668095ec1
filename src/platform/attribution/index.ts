import { onLocalEvent, recordCall } from '@/platform/localPlatform';

import type { Attribution } from './types';

// Read at once: the first navigation takes it out of the address.
const { search = '' } = (globalThis as { location?: Location }).location ?? {};
const inviteCode = new URLSearchParams(search).get('invite');

/** The browser's address may be that of an invitation, as if it had led to the installation. */
export const attribution: Attribution = {
  start({ userId, onLink }) {
    recordCall('attribution', 'start', userId);
    onLocalEvent('attribution', 'link', onLink);
    if (inviteCode) onLink({ deeplink: inviteCode, isDeferred: true });
  },
  logEvent: (name, properties) => recordCall('attribution', 'logEvent', name, properties),
  setUserId: (userId) => recordCall('attribution', 'setUserId', userId),
  logPurchase: (name, purchase) => recordCall('attribution', 'logPurchase', name, purchase),
};
