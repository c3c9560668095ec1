/*
 * Shows a discount as a tinted label. The number goes into the translated text as it comes, so the
 * caller has to round it, as PointItem does.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';
import { font } from '@/design/typographyStyles';

export function SaleBadge({ percent, style }: { percent: number; style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  return (
    <View style={[styles.badge, style]}>
      <Typography variant="smallCaption" color={colors.iap.red} style={styles.text}>
        {t('shop.percentOff', { percent })}
      </Typography>
    </View>
  );
}

/**
 * The suffix 33 is the alpha in hexadecimal, 51 of 255 or 20%, and needs a colour of six digits
 * before it.
 */
const styles = StyleSheet.create({
  badge: {
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: `${colors.iap.red}33`,
  },
  text: font('PlusJakartaSans-Bold'),
});
