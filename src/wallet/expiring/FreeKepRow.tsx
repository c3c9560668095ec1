/*
 * Shows one grant with its name, amount and time left. The seconds come from a hook and are turned
 * into a label by describeExpiry, which also decides whether the label is red.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';
import { CurrencyAmount } from '@/wallet/CurrencyAmount';
import type { CurrencyGrant } from '@/wallet/currencyRecords';
import { useSecondsUntil } from '@/wallet/promotions/useSecondsUntil';

import { describeExpiry } from './expiryStatus';

export function FreeKepRow({ item }: { item: CurrencyGrant }) {
  const { t } = useTranslation();
  const seconds = useSecondsUntil(item.expired_at);
  // A grant without an expiry is passed as an empty string, which yields an empty label in the
  // muted colour, whatever the seconds are.
  const { label, isExpiring } = describeExpiry(item.expired_at ?? '', seconds, t);

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Typography variant="body1">{item.name}</Typography>
        <Typography variant="caption" color={isExpiring ? colors.iap.red : colors.white[40]}>
          {label}
        </Typography>
      </View>
      <CurrencyAmount
        amount={item.amount}
        currencyCode={item.currency_code}
        color={colors.white[60]}
        iconSize={16}
        textVariant="body1"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  texts: { flex: 1, gap: 2 },
});
