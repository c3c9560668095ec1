import { onLocalEvent, recordCall } from '@/platform/localPlatform';
import { settings } from '@/settings';

import { openLocalAd } from './localAd';
import type { Ads } from './types';

const LOADING_TIME = 600;

/** What becomes of the next ad: `localPlatform.emit('ads', 'next', 'none')`. */
let next: 'shown' | 'none' = 'shown';
onLocalEvent<typeof next>('ads', 'next', (outcome) => (next = outcome));

/** As the ad network does, without the app: the server alone gives the reward. */
function confirm(user_id: string, attempt_number: string): void {
  fetch(`${settings.apiUrl}/api/ads/confirmations`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ user_id, attempt_number }),
  }).catch(() => undefined);
}

/** Plays the ad network: an ad of a few seconds that can be closed early. */
export const ads: Ads = {
  unitId: settings.rewardedAdUnitId || 'local-rewarded-ad',
  isSupported: () => true,
  async start() {
    recordCall('ads', 'start');
    return true;
  },
  show({ userId, attempt, onShown, onEarned, onClosed, onFailed }) {
    recordCall('ads', 'show', { userId, attempt });
    const outcome = next;
    next = 'shown';
    setTimeout(() => {
      if (outcome === 'none') return onFailed();
      onShown();
      openLocalAd({
        onClosed,
        onWatched() {
          confirm(userId, attempt);
          onEarned();
        },
      });
    }, LOADING_TIME);
  },
};
