/*
 * Shows rewarded ads on Android through the Google Mobile Ads library. `start` initialises the
 * library only once consent allows requests, and `show` builds a fresh ad with its own listeners
 * for each call.
 */
import { Platform } from 'react-native';
import {
  AdEventType,
  AdsConsent,
  MobileAds,
  RewardedAd,
  RewardedAdEventType,
} from 'react-native-google-mobile-ads';

import { settings } from '@/settings';

import type { Ads } from './types';

const ANDROID_12 = 31;
const unitId = settings.rewardedAdUnitId;

async function hasConsent(): Promise<boolean> {
  if ((await AdsConsent.getConsentInfo()).canRequestAds) return true;
  await AdsConsent.gatherConsent(); // shows the form where the law asks for one
  return (await AdsConsent.getConsentInfo()).canRequestAds;
}

export const ads: Ads = {
  unitId,
  // On Android the version is the API level, a number, though its type also allows a string.
  isSupported: () => Number(Platform.Version) >= ANDROID_12,
  async start() {
    // A consent check that fails counts as a refusal, so `start` doesn't reject because of it.
    if (!(await hasConsent().catch(() => false))) return false;
    await MobileAds().initialize();
    return true;
  },
  show({ userId, attempt, onShown, onEarned, onClosed, onFailed }) {
    const ad = RewardedAd.createForAdRequest(unitId, {
      serverSideVerificationOptions: { userId, customData: attempt },
    });
    // Listeners go first, so whichever of closed or error comes first is the last thing the caller
    // hears.
    const end = (tell: () => void) => () => {
      ad.removeAllListeners();
      tell();
    };
    ad.addAdEventListener(RewardedAdEventType.LOADED, () => {
      onShown();
      ad.show().catch(() => undefined); // told as an error event too
    });
    ad.addAdEventListener(RewardedAdEventType.EARNED_REWARD, onEarned);
    ad.addAdEventListener(AdEventType.CLOSED, end(onClosed));
    ad.addAdEventListener(AdEventType.ERROR, end(onFailed));
    ad.load();
  },
};
