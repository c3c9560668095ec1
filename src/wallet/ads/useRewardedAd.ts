import { useState, useSyncExternalStore } from 'react';

import { useOnAppActive } from '@/core/device/appState';

import { createRewardedAd } from './rewardedAd';

/** The way to every ad. Whatever starts one shows that it is busy while `adState` is not "idle". */
export function useRewardedAd() {
  const [ad] = useState(createRewardedAd);
  const adState = useSyncExternalStore(ad.subscribe, ad.getState, ad.getState);
  useOnAppActive(() => void ad.recheck());
  return { adState, showAd: () => void ad.showAd() };
}
