import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import backgroundJa from '@/assets/image/login-bg-ja.webp';
import background from '@/assets/image/login-bg.webp';
import logo from '@/assets/splash-logo.png';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { ConfirmForm } from '@/design/sheets/ConfirmForm';
import { useBottomSheet } from '@/design/sheets/useBottomSheet';
import { Typography } from '@/design/Typography';
import { AppLanguageBottomSheet } from '@/profiles/language/AppLanguageBottomSheet';

import { useBackhandler } from '../useBackhandler';
import { GoogleButton } from './GoogleButton';
import { LanguageSection } from './LanguageSection';
import { TermsLine } from './TermsLine';
import { useLogin } from './useLogin';

export function LoginTemplate() {
  const { t, isJapanese } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const deletedSheet = useBottomSheet();
  const languageSheet = useBottomSheet({ isHandle: true });
  const { onPressGoogleLogin, isLoggingIn } = useLogin({
    onAccountDeleted: deletedSheet.openSheet,
  });
  useBackhandler();

  return (
    <View style={styles.screen}>
      <StatusBar style="light" />
      <Image
        source={isJapanese ? backgroundJa : background}
        contentPosition="top"
        style={[StyleSheet.absoluteFill, { top }]}
        transition={200}
      />
      <View style={styles.brand}>
        <Image source={logo} contentFit="contain" style={styles.logo} />
        <Typography variant="heading3" align="center">
          {t('auth.findYourRomance')}
        </Typography>
      </View>
      <LinearGradient
        colors={['#0F0F0F00', '#0F0F0FCC', colors.black[100]]}
        locations={[0, 0.35, 1]}
        style={[styles.actions, { paddingBottom: bottom + 24 }]}
      >
        <LanguageSection onPress={languageSheet.openSheet} />
        <GoogleButton isBusy={isLoggingIn} onPress={onPressGoogleLogin} />
        <TermsLine />
      </LinearGradient>
      {deletedSheet.renderBottomSheet({
        children: (
          <ConfirmForm
            title={t('auth.loginFailed')}
            description={t('auth.cantSignUpAgain')}
            buttonTitle={t('common.ok')}
            onPress={() => void deletedSheet.closeSheet()}
          />
        ),
      })}
      {languageSheet.renderBottomSheet({
        children: <AppLanguageBottomSheet onClose={() => void languageSheet.closeSheet()} />,
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black[100] },
  brand: { flex: 1, alignItems: 'center', gap: 16, paddingTop: 228 },
  logo: { width: 182, height: 30 },
  actions: { gap: 20, paddingTop: 56, paddingHorizontal: 20 },
});
