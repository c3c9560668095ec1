/*
 * Runs the Android ads against a stubbed ad library, with no device or network. The first test
 * drives `start` through consent given, consent withheld and a consent form that fails. The second
 * collects the listeners that `show` registers and fires them by hand, so the order of events is
 * the test's own.
 */
import { AdsConsent, MobileAds, RewardedAd } from 'react-native-google-mobile-ads';

import { ads } from '.';

jest.mock('@/settings', () => ({ settings: { rewardedAdUnitId: 'a-unit' } }));
jest.mock('react-native-google-mobile-ads', () => {
  // Made once out here because `MobileAds()` returns a new object at each call; a mock made inside
  // it would start counting from zero every time.
  const initialize = jest.fn();
  return {
    AdEventType: { CLOSED: 'closed', ERROR: 'error' },
    RewardedAdEventType: { LOADED: 'loaded', EARNED_REWARD: 'earned' },
    AdsConsent: { getConsentInfo: jest.fn(), gatherConsent: jest.fn() },
    MobileAds: () => ({ initialize }),
    RewardedAd: { createForAdRequest: jest.fn() },
  };
});

const consent = jest.mocked(AdsConsent);
const info = (canRequestAds: boolean) => ({ canRequestAds }) as never;

test('the form is shown only while consent is open, and without consent nothing starts', async () => {
  consent.getConsentInfo.mockResolvedValueOnce(info(true));
  expect(await ads.start()).toBe(true);
  expect(consent.gatherConsent).not.toHaveBeenCalled();
  expect(MobileAds().initialize).toHaveBeenCalledTimes(1);

  // Not the `Once` variant: a first answer of false makes `start` ask for the form and then read
  // the consent again.
  consent.getConsentInfo.mockResolvedValue(info(false));
  expect(await ads.start()).toBe(false);
  consent.gatherConsent.mockRejectedValueOnce(new Error('no form'));
  expect(await ads.start()).toBe(false);
  expect(MobileAds().initialize).toHaveBeenCalledTimes(1);
});

test('the network learns who watches, and an ad that has ended tells nothing more', () => {
  const listeners = new Map<string, () => void>();
  const ad = {
    addAdEventListener: (event: string, listener: () => void) => listeners.set(event, listener),
    removeAllListeners: () => listeners.clear(),
    load: jest.fn(),
    show: jest.fn().mockRejectedValue(new Error('gone')),
  };
  jest.mocked(RewardedAd.createForAdRequest).mockReturnValue(ad as never);
  const told: string[] = [];
  const tell = (event: string) => () => void told.push(event);
  ads.show({
    userId: 'me',
    attempt: '7',
    onShown: tell('shown'),
    onEarned: tell('earned'),
    onClosed: tell('closed'),
    onFailed: tell('failed'),
  });
  expect(RewardedAd.createForAdRequest).toHaveBeenCalledWith('a-unit', {
    serverSideVerificationOptions: { userId: 'me', customData: '7' },
  });
  // Closing empties the map, so 'error' finds no listener and 'failed' is missing from `told`.
  for (const event of ['loaded', 'earned', 'closed', 'error']) listeners.get(event)?.();
  expect(told).toEqual(['shown', 'earned', 'closed']);
  expect(ad.show).toHaveBeenCalledTimes(1);
});
