/*
 * Draws a small card with a badge, a line about winners and a description that names an amount of
 * keps.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

/**
 * A string, as it is only put into the translated sentence and never reckoned with.
 */
const KEPS_AMOUNT = '50';

/** Lies over the pictures of the event account's worlds. */
export function CharacterEventBanner({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  return (
    <View style={[styles.banner, style]}>
      <View style={styles.top}>
        <Typography variant="smallCaption" color={colors.primary.pink} style={styles.badge}>
          {t('character.eventBanner.event')}
        </Typography>
        <Typography variant="smallCaption" color={colors.white[40]}>
          {t('character.eventBanner.winners')}
        </Typography>
      </View>
      <Typography variant="button2">
        {t('character.eventBanner.description', { keps: KEPS_AMOUNT })}
      </Typography>
    </View>
  );
}

/**
 * The `33` after the badge's pink is a hexadecimal alpha: 0x33 is 51, and 51 / 255 is 0.2. It
 * works only while that colour is a six-digit hex string. `overflow: 'hidden'` clips the text's
 * background to the rounded corners.
 */
const styles = StyleSheet.create({
  banner: { gap: 3, padding: 12, borderRadius: 12, backgroundColor: colors.gray[6] },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  badge: {
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 20,
    overflow: 'hidden',
    fontWeight: '600',
    backgroundColor: `${colors.primary.pink}33`,
  },
});
