/*
 * Draws the card of the daily streak and collects the reward of the day. The day details of the
 * offer become a row of items, and the button below sends the claim to the server. After a success
 * the claim goes to the callback from useClaims, which logs it and remembers the toast. Then the
 * offers are refreshed, and the toast shows once the new list says that the offer is no longer
 * eligible.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { logFailure } from '@/core/network/logFailure';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Tag } from '@/design/controls/Tag';
import { formatDate } from '@/design/format/formatDate';
import { Typography } from '@/design/Typography';
import { clock } from '@/platform/clock';
import { CurrencyAmount } from '@/wallet/CurrencyAmount';
import { EligibilityStatus, type Promotion } from '@/wallet/promotions/promotionRecords';
import { refreshOffers, usePromotionMutation } from '@/wallet/promotions/promotionQueries';
import { getValidityPeriodText } from '@/wallet/promotions/validity';

import { DailyEventItem } from './DailyEventItem';
import type { HandleClaim } from './useClaims';

interface DailyKepProps {
  data: Promotion;
  onClaimFreeKep: HandleClaim;
}

/** Seven days in a row, each with its reward. The server keeps the streak. */
export function DailyKep({ data, onClaimFreeKep }: DailyKepProps) {
  const { t } = useTranslation();
  // An offer without day details gives an empty row, and the search for today then finds no day.
  const days = data.daily_check_in_reward_details ?? [];
  const isEligible = data.eligibility_status === EligibilityStatus.ELIGIBLE;
  const { mutateAsync: claimOffer } = usePromotionMutation();

  // One run spans both the claim and the refresh, so the spinner stays and further presses are
  // blocked until the refresh has ended.
  const { run, isRunning } = useOneAtATime(async () => {
    // The button is disabled only while a claim runs, so it can still be pressed once the reward
    // is collected. This check keeps such a press from sending a claim.
    if (!isEligible) return;
    // If no entry is marked as today, day stays undefined and the claim carries no extra
    // properties for the log.
    const day = days.find(({ today }) => today)?.label;
    const claim = {
      promotion: data,
      message: t('dailyKep.receivedDailyKeps', {
        amount: data.amount,
        period: getValidityPeriodText(data.expire_in_seconds, t),
      }),
      extraProperties: day === undefined ? undefined : { day },
    };
    try {
      await claimOffer({ id: data.id });
      // This must come after the server has accepted and before the refresh. useClaims keeps the
      // claim in a ref, which triggers nothing by itself, and looks at it when the list changes.
      // Handed over after the refresh, the toast would wait for a later change.
      onClaimFreeKep(claim);
    } catch (error) {
      // A failed claim is not handed on, so it is neither counted nor announced. The refresh below
      // still runs and brings the state that the server holds.
      logFailure('Failed to collect the daily reward', error);
    }
    await refreshOffers();
  });

  return (
    <View style={styles.card}>
      <View style={styles.title}>
        <Typography variant="heading3">{t('dailyKep.streakBonusEvent')}</Typography>
        <Tag style={styles.badge}>{t('dailyKep.limitedTime')}</Tag>
      </View>
      <Typography variant="caption" color={colors.white[60]}>
        {t('dailyKep.keepStreakDescription', { month: formatDate(clock.now(), 'MMMM') })}
      </Typography>
      <View style={styles.panel}>
        <View style={styles.days}>
          {days.map(({ label, point_amount, today, is_granted }) => (
            <DailyEventItem
              key={label}
              day={label}
              keps={point_amount}
              isToday={today}
              isClaimed={is_granted}
            />
          ))}
        </View>
        <Typography variant="smallCaption" color={colors.white[40]}>
          {t('dailyKep.checkInDaily')}
        </Typography>
      </View>
      <View style={styles.footer}>
        <CurrencyAmount
          amount={data.amount ?? 0}
          color={isEligible ? colors.iap.red : colors.white[40]}
          textVariant="heading3"
        />
        <Radius100Button
          testID={`free-offer-${data.id}`}
          disabled={isRunning}
          onPress={run}
          backgroundColor={isEligible ? colors.iap.red : colors.white[10]}
          textColor={isEligible ? undefined : colors.white[40]}
          style={styles.button}
        >
          {isRunning ? (
            <ActivityIndicator size="small" color={colors.white[100]} />
          ) : (
            t(isEligible ? 'dailyKep.get' : 'dailyKep.collected')
          )}
        </Radius100Button>
      </View>
    </View>
  );
}

/**
 * The minimum width of the button keeps it from shrinking when the spinner takes the place of the
 * label.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: colors.white[5] },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  badge: { backgroundColor: colors.iap.red },
  panel: { gap: 12, padding: 12, borderRadius: 12, backgroundColor: colors.black[40] },
  days: { flexDirection: 'row', justifyContent: 'space-between' },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 12 },
  button: { minWidth: 88, minHeight: 44 },
});
