/*
 * Runs a rewarded ad from the tap to its outcome. It starts the ad platform, creates an attempt on
 * the server, shows the ad under that attempt's number and, after an earned view, polls the server
 * for the verdict. One state variable is both what listeners read and the lock that keeps a second
 * ad from starting. An attempt still undecided after the polling is remembered, so that a later
 * recheck can announce its reward.
 */
import { getUser } from '@/core/auth/authQueries';
import { currentSession } from '@/core/auth/session';
import type { TranslationKey } from '@/core/i18n/catalogues';
import { i18n } from '@/core/i18n/i18n';
import { failureOf } from '@/core/network/failure';
import { showToast } from '@/design/toasts/toast';
import { Emitter } from '@/emitter';
import { ads } from '@/platform/ads';
import { formatCurrencyAmount } from '@/wallet/currency';
import { refreshOffers } from '@/wallet/promotions/promotionQueries';

import {
  type AdAttempt,
  AdErrorCode,
  AttemptStatus,
  RewardedAdState,
  TransactionStatus,
} from './adRecords';
import { RewardedAdApi } from './RewardedAdApi';

/**
 * The wait comes before each try, so an undecided attempt is polled for 5 × 1000 ms plus the time
 * the requests take.
 */
const CHECKS = 5;
const CHECK_DELAY = 1000;
/** How long an outcome stands before the next ad may start. */
const REST = 3000;

const wait = (ms: number) => new Promise((done) => setTimeout(done, ms));

/**
 * A failure on either side decides at once, but a reward needs both sides to agree. A completed
 * attempt whose transaction is absent or unsettled gives undefined, which means ask again.
 */
function outcomeOf({ status, transaction }: AdAttempt) {
  if (status === AttemptStatus.FAILED || transaction?.status === TransactionStatus.FAILED) {
    return 'failed';
  }
  const isRewarded = transaction?.status === TransactionStatus.REWARDED;
  return status === AttemptStatus.COMPLETED && isRewarded ? 'rewarded' : undefined;
}

function complain(text: TranslationKey): void {
  showToast({ type: 'customErrorToast', text1: i18n.t(text) });
}

function announce({ transaction }: AdAttempt): void {
  void refreshOffers();
  const { reward_amount = 0, currency_code } = transaction ?? {};
  const reward = formatCurrencyAmount(i18n.t, reward_amount, currency_code);
  showToast({ type: 'customSuccessToast', text1: i18n.t('ad.reward.rewardedReward', { reward }) });
}

/**
 * Shows one ad at a time. The server gives the reward once the ad network has confirmed the view,
 * so the app can only ask what has become of it.
 */
export function createRewardedAd() {
  let state: RewardedAdState = RewardedAdState.IDLE;
  /** Watched, but not decided when the app stopped asking. */
  let openAttempt: string | undefined;
  const session = currentSession();
  const changes = new Emitter<{ state: [] }>();

  function enter(next: RewardedAdState): void {
    state = next;
    changes.emit('state');
  }

  function rest(outcome: RewardedAdState): void {
    enter(outcome);
    // showAd refuses every state but IDLE, so no new ad can begin before this timer fires and be
    // cut short by it.
    setTimeout(() => enter(RewardedAdState.IDLE), REST);
  }

  function giveUp(text: TranslationKey): void {
    enter(RewardedAdState.IDLE);
    complain(text);
  }

  async function read(attempt: string): Promise<AdAttempt | undefined> {
    // A failed request counts as "not decided yet": it uses up one try instead of ending the
    // check.
    const answer = await RewardedAdApi.getAttemptStatus(attempt).catch(() => undefined);
    return answer?.item;
  }

  async function check(attempt: string): Promise<void> {
    enter(RewardedAdState.CHECKING);
    for (let tries = 0; tries < CHECKS; tries++) {
      await wait(CHECK_DELAY);
      const item = await read(attempt);
      // The session may have changed during the wait or the request, and the reward must not be
      // announced to the next user.
      if (session !== currentSession()) return;
      const outcome = item && outcomeOf(item);
      if (outcome === 'failed') return enter(RewardedAdState.IDLE);
      if (item && outcome === 'rewarded') {
        rest(RewardedAdState.REWARDED);
        return announce(item);
      }
    }
    openAttempt = attempt;
    rest(RewardedAdState.PENDING);
    showToast({ type: 'customSuccessToast', text1: i18n.t('ad.reward.pending') });
  }

  async function request(): Promise<void> {
    if (!(await ads.start())) return giveUp('ad.reward.consent_required');
    const { item } = await RewardedAdApi.createAttempt({ provider: 'admob', unit_id: ads.unitId });
    // The attempt must exist before the ad is shown, because its number goes along with the view.
    const attempt = String(item.attempt_number);
    const user = await getUser();
    let isEarned = false;
    ads.show({
      userId: user.id,
      attempt,
      onShown: () => enter(RewardedAdState.SHOWING),
      onEarned: () => (isEarned = true),
      onClosed() {
        // Earning only sets a flag; the verdict waits until the ad is closed. Closing without the
        // flag counts as cancelled.
        if (isEarned) return void check(attempt);
        rest(RewardedAdState.CANCELLED);
        complain('ad.reward.cancelled');
      },
      onFailed: () => giveUp('ad.reward.error'),
    });
  }

  return {
    getState: () => state,
    subscribe: (listener: () => void) => changes.on('state', listener),
    /** Does nothing while an ad is under way. How it went shows in the state and in toasts. */
    async showAd(): Promise<void> {
      if (state !== RewardedAdState.IDLE) return;
      if (!ads.isSupported()) return complain('ad.reward.not_supported');
      // Set before the first await, so a second tap already finds the state changed and does
      // nothing.
      enter(RewardedAdState.LOADING);
      try {
        await request();
      } catch (error) {
        const isTooSoon = failureOf(error).code === AdErrorCode.UNPROCESSABLE_ENTITY;
        giveUp(isTooSoon ? 'ad.reward.cooldown' : 'ad.reward.error');
      }
    },
    /** For every return to the app: a reward that came late is announced once. */
    async recheck(): Promise<void> {
      const attempt = openAttempt;
      const item = attempt === undefined ? undefined : await read(attempt);
      // If two rechecks overlap, the first to finish clears openAttempt and the second stops here,
      // so the toast appears once.
      if (!item || openAttempt !== attempt || session !== currentSession()) return;
      if (outcomeOf(item) !== 'rewarded') return;
      openAttempt = undefined;
      announce(item);
    },
  };
}
