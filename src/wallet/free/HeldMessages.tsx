/*
 * Shows how many free messages the user holds and, in red, how many of them lapse before the day
 * ends. The total comes from the point balances and the lapsing part from a separate query for
 * grants, so the two can arrive at different times. A press on the block opens the screen of
 * expiring currency for messages.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcAngleRightOutline14 } from '@/design/icons/angle';
import { Typography } from '@/design/Typography';
import { clock } from '@/platform/clock';
import { getCurrencyBalanceAmount, getCurrencyLabel } from '@/wallet/currency';
import { CurrencyAmount } from '@/wallet/CurrencyAmount';
import { CurrencyCode } from '@/wallet/currencyRecords';
import { getExpiringToday } from '@/wallet/expiring/expiringToday';
import { usePointBalances, usePointsList } from '@/wallet/pointQueries';

/** The free messages that the user has, and what of them lapses today. */
export function HeldMessages() {
  const { t } = useTranslation();
  // This is undefined until the balances have loaded, and getCurrencyBalanceAmount is called with
  // it all the same.
  const balances = usePointBalances().data?.items;
  const amount = getCurrencyBalanceAmount(balances, CurrencyCode.MESSAGE);
  // The total can't tell when its parts lapse, so the single grants are needed as well.
  const grants = usePointsList({ currencyCode: CurrencyCode.MESSAGE, hasExpiredAt: true }).data;
  // Only the first page of grants is summed. Until it is there the list is empty and the red line
  // stays away. The time is read while rendering, so the count is as fresh as the last render and
  // does not change by itself at midnight.
  const expiringToday = getExpiringToday(grants?.pages[0]?.items ?? [], clock.now());
  // The number and its label share this colour, and both turn grey when nothing is left.
  const color = amount > 0 ? colors.white[100] : colors.white[40];

  return (
    <Touchable
      testID="free-held-messages"
      onPress={() =>
        router.push({
          pathname: SCREENS.KEP_PROMOTION_EXPIRED,
          params: { currencyCode: CurrencyCode.MESSAGE },
        })
      }
      style={styles.block}
    >
      <Typography variant="caption" color={colors.white[60]}>
        {t('shop.youHave')}
      </Typography>
      <View style={styles.amount}>
        <CurrencyAmount
          amount={amount}
          currencyCode={CurrencyCode.MESSAGE}
          color={color}
          iconSize={24}
        />
        {/* The amount is named with it. */}
        <Typography variant="body1" color={color} style={styles.label} aria-hidden>
          {getCurrencyLabel(t, CurrencyCode.MESSAGE, amount)}
        </Typography>
        <IcAngleRightOutline14 size={20} color={colors.white[60]} />
      </View>
      {expiringToday > 0 && (
        <Typography variant="caption" color={colors.iap.red}>
          {t('kepPromotionExpired.expiringTodayCount', { count: expiringToday })}
        </Typography>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  block: { gap: 4, padding: 16, borderRadius: 16, backgroundColor: colors.white[5] },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flex: 1 },
});
