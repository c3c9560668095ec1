/*
 * Draws the notice that `I18nProvider` puts in the app's place: two centred texts over a dimmed
 * picture, with no button to leave it.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import backgroundJa from '@/assets/image/login-bg-ja.webp';
import background from '@/assets/image/login-bg.webp';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

/** Stays until the user closes the app; speaks the language that it is given. */
export function RestartRequiredTemplate({ language }: { language: string }) {
  // The language goes along with each text, because `i18n` may already have moved on: after a
  // switch from English to Arabic the notice must still be in English.
  const { t } = useTranslation();
  // `includes` also accepts a tag with a region, so both "ja" and "ja-JP" get the Japanese
  // picture.
  return (
    <View style={styles.screen}>
      <Image
        source={language.includes('ja') ? backgroundJa : background}
        contentPosition="top"
        style={[StyleSheet.absoluteFill, styles.picture]}
      />
      <Typography variant="heading3" align="center">
        {t('common.restartRequired', { lng: language })}
      </Typography>
      <Typography variant="heading3" align="center" style={styles.description}>
        {t('common.restartRequiredDescription', { lng: language })}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 32,
    backgroundColor: colors.black[100],
  },
  picture: { opacity: 0.4 },
  description: { marginTop: 8 },
});
