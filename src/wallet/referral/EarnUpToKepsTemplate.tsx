/*
 * Lays out the referral page: a note or the code entry at the top, then the user's own code and
 * the list of rules. The route may bring a code to fill in and the place the user came from, which
 * goes to the analytics. The signed-in user's age and the referral status together choose what
 * stands at the top, and the code entry gets the status query's refetch so that its success
 * changes this page too.
 */
import { useFocusEffect, useLocalSearchParams } from 'expo-router';
import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useAuthMe } from '@/core/auth/authQueries';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { DateUtil } from '@/design/format/DateUtil';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { KeyboardAvoidingView } from '@/design/frames/KeyboardAvoidingView';
import { Typography } from '@/design/Typography';

import { CodeEntry } from './CodeEntry';
import { useReferrerCode } from './referralQueries';
import { ReferrerCode } from './ReferrerCode';

/**
 * Shown in this order. Each key also serves as the React key of its row, so none may appear twice.
 */
const rules = [
  'referral.termsAcceptance',
  'referral.rewardOnSignup',
  'referral.abusePolicy',
  'referral.rewardTiming',
  'referral.noDoubleReward',
  'referral.kepsExpiry',
  'referral.eventChanges',
] as const;

/** A friend's code to enter, the user's own to share, and the rules. */
export function EarnUpToKepsTemplate() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { initialCode, from } = useLocalSearchParams<{ initialCode?: string; from?: string }>();
  const { data: user } = useAuthMe();
  const { data: status, refetch } = useReferrerCode();
  // Only picks between the note and the entry; whether a code is still accepted comes from the
  // server as is_eligible.
  const isTooLate = DateUtil.isOlderThanThreeDays(user?.created_at);
  const hasReferrer = Boolean(status?.referrer_user);

  // Logs each time the screen gains focus, so coming back to it counts as another view.
  // useCallback is needed because a new function at each render would run the effect again while
  // the screen is in focus.
  useFocusEffect(
    useCallback(() => {
      StatisticsFactory.getInstance().logEvent({
        event: STATISTICS_EVENTS.VIEW_REFERRER,
        properties: { from },
      });
    }, [from]),
  );

  // The top waits for the status. A new account with a referrer sees the entry with the code it
  // used; an old one that is no longer eligible sees only the note, worded by whether a code was
  // ever entered. Handled taps persist, so the confirm button works at the first press while the
  // keyboard is open.
  return (
    <KeyboardAvoidingView style={styles.page}>
      <BackButtonHeader title={t('referral.earnUpTo')} />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        {isTooLate && user && status && (
          <View style={styles.note}>
            <Typography variant="caption">
              {t(hasReferrer ? 'referral.referralCodeEntered' : 'referral.codeEntryLimited')}
            </Typography>
          </View>
        )}
        {status && (status.is_eligible || (hasReferrer && !isTooLate)) && (
          <CodeEntry status={status} initialCode={initialCode} refetchStatus={refetch} />
        )}
        <ReferrerCode from="page" />
        <View style={styles.rules}>
          {rules.map((rule) => (
            <DescItem key={rule} text={t(rule)} />
          ))}
        </View>
        <View style={{ height: bottom }} />
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

/**
 * The text takes the rest of the row, so long rules wrap beside the bullet and not below it.
 */
function DescItem({ text }: { text: string }) {
  return (
    <View style={styles.rule}>
      <Typography variant="caption" color={colors.white[40]}>
        •
      </Typography>
      <Typography variant="caption" color={colors.white[60]} style={styles.text}>
        {text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: 16 },
  note: { padding: 16, borderRadius: 12, backgroundColor: colors.white[10] },
  rules: { marginTop: 24 },
  rule: { flexDirection: 'row', gap: 6, marginBottom: 8 },
  text: { flex: 1 },
});
