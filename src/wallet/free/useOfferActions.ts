/*
 * Turns an offer into the function that its button runs. Check-ins and the community offer claim
 * the reward from the server, surveys only open a page, and the invitation leads to another
 * screen. Claims go through the handler from useClaims, which logs them and later shows the toast
 * when the refreshed list says that the offer is taken.
 */
import { router } from 'expo-router';
import { Linking } from 'react-native';

import { useAuthMe } from '@/core/auth/authQueries';
import { currentSession } from '@/core/auth/session';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { logFailure } from '@/core/network/logFailure';
import { settings } from '@/settings';
import { formatCurrencyAmount } from '@/wallet/currency';
import { FreeKepCode, type Promotion } from '@/wallet/promotions/promotionRecords';
import { refreshOffers, usePromotionMutation } from '@/wallet/promotions/promotionQueries';
import { getValidityPeriodText } from '@/wallet/promotions/validity';

import { surveyAddress } from './surveyAddress';
import { type HandleClaim, logClaim } from './useClaims';

/** People need a moment to join before the reward for it comes. */
const JOINING_TIME = 3000;

/**
 * Failures are logged and swallowed here, so awaiting this never throws and callers need no catch
 * of their own.
 */
const open = (address: string) =>
  Linking.openURL(address).catch((error: unknown) => logFailure('Failed to open a link', error));

/** What "Get" does for each kind of offer; it counts as busy until the action has ended. */
export function useOfferActions(
  handleClaimFreeKep: HandleClaim,
): (promotion: Promotion) => () => Promise<void> {
  const { t } = useTranslation();
  const userId = useAuthMe().data?.id;
  const { mutateAsync: claimOffer } = usePromotionMutation();

  return function actionOf(promotion) {
    const { id, code, amount, currency_code, expire_in_seconds, survey_url, end_at } = promotion;
    const reward = formatCurrencyAmount(t, amount, currency_code);

    // The refresh runs after a failure as well, so the list follows the server either way.
    async function grant() {
      try {
        await claimOffer({ id });
      } catch (error) {
        logFailure('Failed to claim an offer', error);
      }
      await refreshOffers();
    }

    function claim() {
      const period = getValidityPeriodText(expire_in_seconds, t);
      const message = t('shop.dailyRewardExpire', { reward, period });
      handleClaimFreeKep({ promotion, message });
    }

    async function answerSurvey() {
      // Until the user is known nothing happens, since the survey could not tell whom to reward.
      if (!survey_url || !userId) return;
      const message = t('shop.feedbackEarnedReward', { reward });
      // No claim is sent to the server here. The message waits in useClaims until a later list
      // shows the offer as taken.
      handleClaimFreeKep({ promotion, message });
      await open(surveyAddress(survey_url, userId, id));
    }

    // This comes before the switch because a survey may bear a code that has a case below.
    if (end_at) return answerSurvey;
    switch (code) {
      case FreeKepCode.DAILY_CHECK_IN_FLAT:
        return async () => {
          // The message is remembered before the request, so it is in place when grant refreshes
          // the list.
          claim();
          await grant();
        };
      case FreeKepCode.DISCORD:
        return async () => {
          // Kept to compare after the wait: if the user has signed out or changed accounts in
          // those three seconds, the reward is not claimed for the wrong session.
          const session = currentSession();
          claim();
          // Not awaited, so the joining time starts at once.
          void open(settings.pages.community);
          await new Promise((done) => setTimeout(done, JOINING_TIME));
          if (session === currentSession()) await grant();
        };
      case FreeKepCode.FRIEND_INVITE:
        return async () => {
          // Only the tap is logged. No claim is remembered, since no reward comes from opening the
          // screen.
          logClaim({ name: 'Invite your friend', amount, currency_code });
          router.push({ pathname: SCREENS.EARN_UP_TO_KEPS, params: { from: 'shop-freeKeps' } });
        };
      default:
        return answerSurvey;
    }
  };
}
