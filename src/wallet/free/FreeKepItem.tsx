/*
 * Draws one offer as a card with its texts, its reward and a button that runs the action given by
 * the parent. The eligibility in the data decides whether the button can be pressed and how it is
 * coloured. While the action runs, or the parent reports that it is loading, a spinner replaces
 * the label. An offer that renews later can count down on its button, and at the time of renewal
 * the offers are refreshed so that it can become eligible again.
 */
import type { ComponentType } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Tag } from '@/design/controls/Tag';
import type { IconProps } from '@/design/icons/icon';
import { Typography } from '@/design/Typography';
import { getRewardCurrencyCode } from '@/wallet/currency';
import { CurrencyAmount } from '@/wallet/CurrencyAmount';
import {
  EligibilityStatus,
  FreeKepCode,
  type Promotion,
} from '@/wallet/promotions/promotionRecords';
import { refreshOffers } from '@/wallet/promotions/promotionQueries';
import { useAlarm } from '@/wallet/promotions/useAlarm';
import { useSecondsUntil } from '@/wallet/promotions/useSecondsUntil';
import { getValidityPeriodText } from '@/wallet/promotions/validity';

/**
 * Once taken, these say that they are collected and never show a countdown, even if the server
 * names a renewal time.
 */
const CHECK_INS: string[] = [FreeKepCode.DAILY_CHECK_IN, FreeKepCode.DAILY_CHECK_IN_FLAT];

interface FreeKepItemProps {
  data: Promotion;
  icon: ComponentType<IconProps>;
  /**
   * The button counts as busy until this promise settles, so it should cover the whole action and
   * not just its start.
   */
  onPress: () => Promise<void>;
  hint?: string;
  /**
   * For work that the parent tracks itself, such as an ad that is loading, which may go on when
   * onPress has already settled.
   */
  isLoading?: boolean;
}

export function FreeKepItem({ data, icon: Icon, onPress, hint, isLoading }: FreeKepItemProps) {
  const { t } = useTranslation();
  const { run, isRunning } = useOneAtATime(onPress);
  const waiting = useRenewalCountdown(data.next_renewal_at);
  // Either source is enough to block the button. Without isLoading the item relies on its own run
  // alone.
  const isBusy = isLoading || isRunning;
  const isEligible = data.eligibility_status === EligibilityStatus.ELIGIBLE;

  // The order of the checks matters: an eligible offer says "get" even if it has a renewal time,
  // and a check-in is settled before the countdown is looked at. For the rest, the countdown wins
  // over "earned" as long as time is left.
  function label() {
    if (isEligible) return t('shop.get');
    if (CHECK_INS.includes(data.code)) return t('dailyKep.collected');
    return waiting ?? t('shop.earned');
  }

  return (
    <View style={styles.card}>
      <View style={styles.offer}>
        <View style={styles.icon}>
          <Icon size={24} />
        </View>
        <View style={styles.texts}>
          <Typography variant="body1">{data.name}</Typography>
          <Typography variant="caption" color={colors.white[60]}>
            {data.description}
          </Typography>
          <Tag style={styles.validity}>
            {t('shop.validFor', { period: getValidityPeriodText(data.expire_in_seconds, t) })}
          </Tag>
        </View>
      </View>
      <View style={styles.footer}>
        <CurrencyAmount
          amount={data.amount ?? 0}
          currencyCode={getRewardCurrencyCode(data.currency_code)}
          color={isEligible ? colors.white[100] : colors.white[40]}
          textVariant="heading3"
        />
        <Radius100Button
          testID={`free-offer-${data.id}`}
          disabled={!isEligible || isBusy}
          onPress={run}
          backgroundColor={isEligible ? undefined : colors.white[10]}
          textColor={isEligible ? undefined : colors.white[40]}
          style={styles.button}
        >
          {isBusy ? <ActivityIndicator size="small" color={colors.white[100]} /> : label()}
        </Radius100Button>
      </View>
      {hint && (
        <Typography variant="smallCaption" color={colors.white[40]}>
          {hint}
        </Typography>
      )}
    </View>
  );
}

/** "Available in 2h 5m" until the offer can be claimed again, which then is asked for. */
function useRenewalCountdown(renewal: string | null | undefined): string | undefined {
  // With 7500 seconds left the period reads "2h 5m", as 7500 is 2 × 3600 + 5 × 60.
  const { t } = useTranslation();
  const seconds = useSecondsUntil(renewal);
  // Without a renewal time no alarm is set. The countdown alone changes only the text; eligibility
  // comes from the server, so the list has to be fetched again for the button to open.
  useAlarm(renewal ? Date.parse(renewal) : undefined, () => void refreshOffers());
  // At zero this gives undefined, and the label falls back to "earned" until the refreshed offer
  // arrives.
  return seconds > 0
    ? t('shop.availableInTime', { time: getValidityPeriodText(seconds, t) })
    : undefined;
}

/**
 * The texts take the width that the icon leaves, so a long description wraps inside the card
 * instead of running out of it.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: colors.white[5] },
  offer: { flexDirection: 'row', gap: 12 },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 12,
    backgroundColor: colors.white[10],
  },
  texts: { flex: 1, gap: 2 },
  validity: { alignSelf: 'flex-start', marginTop: 6 },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: { minWidth: 88, minHeight: 44 },
});
