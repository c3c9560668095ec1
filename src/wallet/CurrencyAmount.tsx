/*
 * Shows an amount beside the icon of its currency and gives both to screen readers as one image
 * with a spoken name. The color and the currency code go on to the icon, so the two parts match.
 */
import { View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { commonStyle } from '@/design/layout';
import { Typography } from '@/design/Typography';
import type { TypographyVariant } from '@/design/typographyStyles';

import { formatCurrencyAmount } from './currency';
import { CurrencyIcon } from './CurrencyIcon';

interface CurrencyAmountProps {
  /** Absent while it loads: the icon stands alone. */
  amount?: number;
  currencyCode?: string | null;
  color?: string;
  iconSize?: number;
  textVariant?: TypographyVariant;
  gap?: number;
}

export function CurrencyAmount({
  amount,
  currencyCode,
  color = colors.white[100],
  iconSize = 20,
  textVariant = 'heading2',
  gap = 4,
}: CurrencyAmountProps) {
  const { t } = useTranslation();
  // Compared with undefined so that 0 still gets a name. The formatted text is only the label;
  // what is drawn is the plain number.
  const name = amount === undefined ? undefined : formatCurrencyAmount(t, amount, currencyCode);

  return (
    <View accessible role="img" aria-label={name} style={[commonStyle.rowAiCenter, { gap }]}>
      <CurrencyIcon currencyCode={currencyCode} color={color} size={iconSize} />
      <Typography variant={textVariant} color={color}>
        {amount}
      </Typography>
    </View>
  );
}
