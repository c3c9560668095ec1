/*
 * Shows the current language as a flag and a name under a small caption, in a button that hands
 * the press to the caller. Nothing is chosen here: the language is read from the translation hook,
 * so the button follows when that changes.
 */
import { StyleSheet, View } from 'react-native';

import { getLanguageDisplayName, LANGUAGE_FLAGS } from '@/core/i18n/languages';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { Typography } from '@/design/Typography';

export function LanguageSection({ onPress }: { onPress: () => void }) {
  const { t, currentLanguage } = useTranslation();
  return (
    <View style={styles.section}>
      <Typography variant="smallCaption" color={colors.white[60]}>
        {t('more.selectLanguage')}
      </Typography>
      <Touchable style={styles.button} onPress={onPress}>
        <Typography variant="button2">
          {LANGUAGE_FLAGS[currentLanguage]} {getLanguageDisplayName(currentLanguage)}
        </Typography>
      </Touchable>
    </View>
  );
}

/**
 * A radius of 100 is far more than half of one line of text with 9 above and below, so the ends
 * come out round without a fixed height.
 */
const styles = StyleSheet.create({
  section: { alignItems: 'center', gap: 8 },
  button: {
    paddingVertical: 9,
    paddingHorizontal: 18,
    borderWidth: 1,
    borderColor: colors.white[20],
    borderRadius: 100,
    backgroundColor: colors.white[10],
  },
});
