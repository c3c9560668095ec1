import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import splashLogo from '@/assets/splash-logo.png';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

import { useBackhandler } from '../useBackhandler';
import { GoogleButton } from './GoogleButton';
import { TermsLine } from './TermsLine';
import { useLogin } from './useLogin';

export function LoginTemplate() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { onPressGoogleLogin, isLoggingIn } = useLogin({ onAccountDeleted: () => undefined });
  useBackhandler();

  return (
    <View style={[styles.screen, { paddingBottom: bottom + 24 }]}>
      <View style={styles.brand}>
        <Image source={splashLogo} style={styles.logo} resizeMode="contain" />
        <Typography variant="heading3" align="center">
          {t('auth.findYourRomance')}
        </Typography>
      </View>
      <GoogleButton isBusy={isLoggingIn} onPress={() => void onPressGoogleLogin()} />
      <TermsLine />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: 20, backgroundColor: colors.black[100] },
  brand: { flex: 1, alignItems: 'center', gap: 16, paddingTop: 228 },
  logo: { width: 182, height: 30 },
});
