/*
 * Shows the user's own invite code in a card that serves both the referral page and the modal. The
 * code comes from the shared referral query; pressing it copies it, and the button sends an
 * invitation through the share sheet. If the code is not there yet, the button asks the server for
 * it first. A failure to get the code is told by a toast, and the caller hears back only after an
 * invitation went out.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import { logFailure } from '@/core/network/logFailure';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { Touchable } from '@/design/controls/Touchable';
import { IcCompleted2Fill16 } from '@/design/icons/check';
import { IcCopyOutline24 } from '@/design/icons/copy';
import { showToast } from '@/design/toasts/toast';
import { Typography } from '@/design/Typography';
import { clipboard } from '@/platform/clipboard';
import { openShareSheet } from '@/profiles/sharing/openShareSheet';

import { inviteMessage } from './inviteMessage';
import { useReferrerCode } from './referralQueries';

interface ReferrerCodeProps {
  /** Names the place in the analytics. */
  from: 'page' | 'modal';
  /** Below the button, in place of the usual note. */
  description?: ReactNode;
  /** Called after an invitation went out. */
  handleClose?: () => void;
  /**
   * Applied after the card's own style, so the caller's values win; the modal removes margin and
   * padding this way.
   */
  style?: StyleProp<ViewStyle>;
}

/** Says whether the invitation went out. */
async function send(code: string, from: string): Promise<boolean> {
  // Handed to the share sheet along with the message and not logged here.
  const event = { event: STATISTICS_EVENTS.TAP_INVITE_FRIENDS, properties: { from } };
  try {
    return await openShareSheet(inviteMessage(code), event);
  } catch (error) {
    // A failed share is logged and counts as not sent, so the caller's modal stays open for
    // another try.
    logFailure('Sharing failed', error);
    return false;
  }
}

/** The user's own code, to copy or to send to friends. */
export function ReferrerCode({ from, description, handleClose, style }: ReferrerCodeProps) {
  const { t } = useTranslation();
  const { data, isError, isFetching, refetch } = useReferrerCode();
  const code = data?.referral_code;

  // Silent while the first load runs or when a code is there; it speaks up on an error, or when
  // loading ended without a code. An error is told even if an older code is still shown.
  const complain = useEffectEvent(() => {
    if (!isError && (isFetching || code)) return;
    showToast({ type: 'customErrorToast', text1: t('referral.linkGenerationFailed') });
  });
  // Runs when the error state or the data change. The start of a refetch alone doesn't call it,
  // since isFetching is read inside the effect event and is not a dependency.
  useEffect(() => complain(), [isError, data]);

  // Does nothing before the code has loaded. The toast and the event come after the awaited copy,
  // so neither claims a copy that failed.
  async function copy() {
    if (!code) return;
    await clipboard.copy(code);
    showToast({ type: 'customSuccessToast', text1: t('referral.codeCopiedSuccessfully') });
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_COPY_REFERRER_CODE,
      properties: { from },
    });
  }

  // Only one invitation runs at a time. With a code at hand it is used directly; otherwise the
  // query is asked again and its result is read from the answer, because the code of this render
  // is still undefined. If there is still none, nothing is shared and handleClose is not called.
  const invite = useOneAtATime(async () => {
    const known = code ?? (await refetch()).data?.referral_code;
    if (known && (await send(known, from))) handleClose?.();
  });

  // The two rules use their translated text as the key, so the texts must differ in every
  // language. A description from the caller replaces the privacy note, and leaving it out brings
  // the note back.
  return (
    <View style={[styles.card, style]}>
      <Typography variant="heading2">
        <Typography variant="heading2" color={colors.primary.pink}>
          {t('referral.inviteFriends')}
        </Typography>{' '}
        {t('referral.inviteFriendsAndEarnKeps')}
      </Typography>
      <View style={styles.rules}>
        {[t('referral.get200KepsEach'), t('referral.ifTheyUseLink')].map((rule) => (
          <View key={rule} style={styles.rule}>
            <IcCompleted2Fill16 color={colors.primary.pink} style={styles.check} />
            <Typography variant="body2" style={styles.text}>
              {rule}
            </Typography>
          </View>
        ))}
      </View>
      <Typography variant="caption" align="center" color={colors.white[60]}>
        {t('referral.yourCode')}
      </Typography>
      <Touchable
        testID="referrer-code"
        onPress={() => void copy()}
        hitSlop={20}
        style={styles.code}
      >
        <Typography variant="body1">{code}</Typography>
        <IcCopyOutline24 size={16} />
      </Touchable>
      <Radius20Button
        onPress={invite.run}
        disabled={invite.isRunning}
        backgroundColor={colors.primary.pink}
      >
        {t('referral.inviteFriends')}
      </Radius20Button>
      {description ?? (
        <Typography variant="caption" color={colors.white[60]}>
          {t('referral.personalInfoNotShared')}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginTop: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: colors.white[5],
  },
  rules: { gap: 8, padding: 12, borderRadius: 12, backgroundColor: colors.white[5] },
  rule: { flexDirection: 'row', gap: 8 },
  check: { marginTop: 3 },
  text: { flex: 1 },
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 24,
  },
});
