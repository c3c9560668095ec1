/*
 * Shows an amount in pink beside the kep icon, written for the current language. It does no
 * multiplying, so a caller that wants the multiplied prize shown has to pass the finished sum.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { formatAmount } from '@/design/format/formatNumber';
import { SvgIcKepFill20 } from '@/design/icons/kep';
import { Typography } from '@/design/Typography';

export function KepPrize({ amount }: { amount: number }) {
  const { currentLanguage } = useTranslation();
  return (
    <View style={styles.row}>
      <SvgIcKepFill20 size={24} color={colors.primary.pink} />
      <Typography variant="heading2" color={colors.primary.pink}>
        {formatAmount(amount, currentLanguage)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
});
