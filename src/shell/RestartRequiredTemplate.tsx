import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

export function RestartRequiredTemplate({ language }: { language: string }) {
  const { t } = useTranslation();
  return (
    <View style={styles.screen}>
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
  description: { marginTop: 8 },
});
