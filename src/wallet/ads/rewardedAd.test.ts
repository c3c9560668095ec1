/*
 * Plays through rewarded ads from the tap to the toast, with the ad network and the server mocked
 * and the clock under the tests' control. startAd shows an ad and returns the callbacks given to
 * the network; the tests call these as the network would. They then move the clock so that the
 * server is asked again, and compare the ad's state and the toasts.
 */
import { AxiosError, type AxiosResponse } from 'axios';

import { authKeys } from '@/core/auth/authQueries';
import { queryClient } from '@/core/network/queryClient';
import { showToast } from '@/design/toasts/toast';
import { ads } from '@/platform/ads';
import type { AdView } from '@/platform/ads/types';

import type { AdAttempt } from './adRecords';
import { createRewardedAd } from './rewardedAd';
import { RewardedAdApi } from './RewardedAdApi';

jest.mock('./RewardedAdApi');
jest.mock('@/design/toasts/toast');
jest.mock('@/platform/ads', () => ({
  ads: { unitId: 'unit', isSupported: () => true, start: jest.fn(), show: jest.fn() },
}));
const api = jest.mocked(RewardedAdApi);

const pending: AdAttempt = { status: 'pending' };
const failed: AdAttempt = { status: 'failed' };
const rewarded: AdAttempt = {
  status: 'completed',
  transaction: { status: 'rewarded', reward_amount: 3, currency_code: 'message' },
};

const toasts = () => jest.mocked(showToast).mock.calls.map(([{ text1 }]) => text1);
/**
 * The async variant also lets promises settle between timers, which the repeated requests need to
 * get their answers.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

/** An ad that the network has brought, with what the network tells. */
async function startAd() {
  const ad = createRewardedAd();
  await ad.showAd();
  // The object passed to ads.show holds the callbacks, so a test can report that the ad was shown,
  // earned or closed.
  const view = jest.mocked(ads.show).mock.lastCall?.[0] as AdView;
  return { ad, view };
}

beforeEach(() => {
  jest.useFakeTimers();
  // Clears the recorded calls but keeps the answers set by earlier tests, which is why the usual
  // ones are set again below.
  jest.clearAllMocks();
  // The ad takes the user's id from this cached entry; a test below expects 'me' in the view.
  queryClient.setQueryData(authKeys.userInfo, { id: 'me' });
  jest.mocked(ads.start).mockResolvedValue(true);
  api.createAttempt.mockResolvedValue({ item: { attempt_number: 7 } });
  api.getAttemptStatus.mockResolvedValue({ item: pending });
});
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

test('a second tap starts nothing; the reward is announced once the server has given it', async () => {
  const { ad, view } = await startAd();
  await ad.showAd();
  expect(api.createAttempt).toHaveBeenCalledTimes(1);
  // The server sent the attempt as the number 7, and the network gets it as a string.
  expect(view).toMatchObject({ userId: 'me', attempt: '7' });

  view.onShown();
  view.onEarned();
  view.onClosed();
  // The answers in these two seconds are still pending. The one in the third second brings the
  // reward.
  await pass(2000);
  expect(ad.getState()).toBe('checking');
  api.getAttemptStatus.mockResolvedValue({ item: rewarded });
  await pass(1000);
  expect(ad.getState()).toBe('rewarded');
  expect(toasts()).toEqual(['You earned 3 free messages.']);
  await pass(3000);
  expect(ad.getState()).toBe('idle');
});

test('an ad that is left early pays nothing, also when the one before was watched', async () => {
  const { ad, view } = await startAd();
  view.onEarned();
  view.onClosed();
  // The network said that the reward was earned, but the server's failure decides: back to idle,
  // and no toast.
  api.getAttemptStatus.mockResolvedValue({ item: failed });
  await pass(1000);
  expect([ad.getState(), toasts()]).toEqual(['idle', []]);

  await ad.showAd();
  // Closed without onEarned. The onEarned of the ad before must not count for this one, or it
  // would go on to checking.
  jest.mocked(ads.show).mock.lastCall?.[0].onClosed();
  expect(ad.getState()).toBe('cancelled');
  expect(toasts()).toEqual(['Watch the full ad to earn your reward.']);
});

test('a reward that is late is announced at the first return after it came', async () => {
  const { ad, view } = await startAd();
  view.onEarned();
  view.onClosed();
  // One request a second makes five; after that the ad stops asking and says that the reward will
  // come later.
  await pass(5000);
  expect(api.getAttemptStatus).toHaveBeenCalledTimes(5);
  expect(toasts()).toEqual(['Your reward will arrive shortly.']);

  // Still pending, so nothing is announced. The second recheck finds the reward, and the third
  // must not announce it again.
  await ad.recheck();
  api.getAttemptStatus.mockResolvedValue({ item: rewarded });
  await ad.recheck();
  await ad.recheck();
  expect(toasts().slice(1)).toEqual(['You earned 3 free messages.']);
});

/**
 * Both refusals have status 422, so err_code alone tells them apart.
 */
const refused = (err_code: string) =>
  new AxiosError('refused', undefined, undefined, undefined, {
    status: 422,
    headers: {},
    data: { err_code },
  } as AxiosResponse);

test.each([
  ['no consent', () => jest.mocked(ads.start).mockResolvedValue(false), /ad consent/],
  [
    'an ad was watched just now',
    () => api.createAttempt.mockRejectedValue(refused('UNPROCESSABLE_ENTITY')),
    /again in 30 min/,
  ],
  ['a refusal', () => api.createAttempt.mockRejectedValue(refused('NOT_FOUND')), /Unable to load/],
])('%s ends the try with its reason', async (_, arrange, text) => {
  // Runs after beforeEach and so replaces its answer for this case.
  arrange();
  const ad = createRewardedAd();
  await ad.showAd();
  // All three cases have to end before an ad is shown, with a single toast that gives the reason.
  expect(ads.show).not.toHaveBeenCalled();
  expect(ad.getState()).toBe('idle');
  expect(toasts()).toEqual([expect.stringMatching(text)]);
});
