/*
 * Shows the field for a friend's code and sends what was typed to the server. A refusal puts a
 * translated reason under the field; a success shows a toast, refreshes the balances and loads the
 * referral status again. That status, handed in by the parent, decides whether the field can be
 * edited and replaces the typed text with the code already entered.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import type { TranslationKey } from '@/core/i18n/catalogues';
import { useTranslation } from '@/core/i18n/useTranslation';
import { errorCodes, failureOf } from '@/core/network/failure';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { KepTextInput } from '@/design/controls/KepTextInput';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { showToast } from '@/design/toasts/toast';
import { Typography } from '@/design/Typography';
import { AiChatTypographyStyle } from '@/design/typographyStyles';
import { refreshBalances } from '@/wallet/pointQueries';

import { useReferrer } from './referralQueries';
import type { ReferralStatus } from './ReferrerApi';

/**
 * Cuts the code from the link, limits the field and decides when a code is complete.
 */
const CODE_LENGTH = 8;
/**
 * Fills in the points of the success toast only; the heading is a text of its own and doesn't
 * follow this number.
 */
const REWARD = 200;

/**
 * The abuse text needs both the forbidden code and the words 'not eligible' in the message, so it
 * depends on the server's wording. Any other failure, a lost connection included, asks for a valid
 * code.
 */
function reasonOf(error: unknown): TranslationKey {
  const { code, message } = failureOf(error);
  const isAbuse = code === errorCodes.FORBIDDEN && message.includes('not eligible');
  return isAbuse ? 'referral.invalidCodeAbuse' : 'referral.pleaseEnterValidCode';
}

interface CodeEntryProps {
  status: ReferralStatus;
  /** From an invitation's link. */
  initialCode?: string;
  refetchStatus: () => Promise<unknown>;
}

/** Where a new user enters the code of the friend who invited them. */
export function CodeEntry({ status, initialCode = '', refetchStatus }: CodeEntryProps) {
  const { t } = useTranslation();
  // Only the first render reads the initial code; a later change of the prop doesn't overwrite
  // what was typed. A code of ten characters keeps its first eight.
  const [typed, setTyped] = useState(initialCode.slice(0, CODE_LENGTH));
  const [problem, setProblem] = useState<TranslationKey>();
  const { mutateAsync: enterCode } = useReferrer();
  // Stays undefined until the status names a referrer; from then on the field shows this code and
  // the button is disabled.
  const entered = status.referrer_user?.referral_code;
  const isEligible = status.is_eligible;
  const isComplete = typed.length >= CODE_LENGTH;

  // An incomplete code is dropped without a message; the button is merely grey then and can still
  // be pressed. The old problem is cleared before the request, so it doesn't stay on the screen
  // during a new try.
  const { run, isRunning } = useOneAtATime(async () => {
    if (!isComplete) return;
    setProblem(undefined);
    try {
      const { success } = await enterCode({ body: { referral_code: typed } });
      if (!success) return setProblem('referral.pleaseEnterValidCode');
    } catch (error) {
      return setProblem(reasonOf(error));
    }
    // Counts the codes that began with an invitation, even if the user changed the text before
    // sending it.
    if (initialCode) {
      StatisticsFactory.getInstance().logEvent({ event: STATISTICS_EVENTS.VIEW_REFERRER_SIGN_UP });
    }
    showToast({
      type: 'customSuccessToast',
      text1: t('referral.inviteCodeApplied', { points: REWARD }),
    });
    refreshBalances();
    // Awaited so that the run, and with it the busy button, lasts until the new status has been
    // asked for.
    await refetchStatus();
  });

  return (
    <View style={styles.box}>
      <Typography variant="heading2">{t('referral.enterCodeGet200')}</Typography>
      <Typography variant="caption" color={colors.white[40]}>
        {t(entered ? 'referral.rewardAlreadyReceivedOnce' : 'referral.availableForNewUsersOnly')}
      </Typography>
      <KepTextInput
        value={entered ?? typed}
        onChangeText={setTyped}
        placeholder={t('referral.inviteCode')}
        placeholderTextColor={colors.white[20]}
        aria-label={t('referral.inviteCode')}
        maxLength={CODE_LENGTH}
        autoCapitalize="characters"
        autoCorrect={false}
        editable={isEligible}
        style={[styles.field, entered !== undefined && styles.entered]}
      />
      {problem && (
        <Typography variant="smallCaption" color={colors.iap.red} role="alert">
          {t(problem)}
        </Typography>
      )}
      <Radius20Button
        onPress={run}
        disabled={entered !== undefined}
        isBusy={isRunning}
        backgroundColor={isComplete && isEligible ? colors.primary.pink : colors.white[20]}
      >
        {t(isEligible ? 'referral.confirm' : 'referral.received')}
      </Radius20Button>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 8,
    marginTop: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: colors.white[5],
  },
  field: {
    ...AiChatTypographyStyle.display,
    fontSize: 28,
    paddingVertical: 12,
    color: colors.white[100],
  },
  entered: { color: colors.white[20] },
});
