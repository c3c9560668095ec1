/*
 * Lays out the sign-in screen: a background picture chosen by language, logo and slogan over it,
 * and the controls on a gradient at the bottom. Picture and title share one upward shift, worked
 * out from the window and the bottom inset. Two paths set the one sheet state: the language
 * button, and a login that fails because the account was deleted. Closing the sheet clears it.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import backgroundJa from '@/assets/image/login-bg-ja.webp';
import background from '@/assets/image/login-bg.webp';
import logo from '@/assets/splash-logo.png';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

import { later } from '../later';
import { useBackhandler } from '../useBackhandler';
import { GoogleButton } from './GoogleButton';
import { LanguageSection } from './LanguageSection';
import type { LoginSheetKind } from './LoginSheet';
import { TermsLine } from './TermsLine';
import { useLogin } from './useLogin';

/** Where the couple in the picture ends, by the picture's width. */
const COUPLE_END = 1.4;
/** What the controls below take. */
const ACTIONS = 205;

/**
 * Above, only a type is imported from the sheet's file, and types vanish on compiling, so this
 * screen doesn't pull in the sheet's code by itself. A plain import of the component would.
 */
const LoginSheet = later((pages) => pages.LoginSheet);

export function LoginTemplate() {
  const { t, isJapanese } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  // Undefined means no sheet. The kind both mounts the sheet and picks its content, so two can't
  // be open at once.
  const [sheet, setSheet] = useState<LoginSheetKind>();
  const { onPressGoogleLogin, isLoggingIn } = useLogin({
    onAccountDeleted: () => setSheet('accountDeleted'),
  });
  useBackhandler();
  // At 390 by 844 with a bottom inset of 34, the sum below is 546 + 205 + 34 = 785, less than the
  // height, so the lift is 0. At 375 by 667 without an inset it is 525 + 205 - 667 = 63: the
  // picture starts 63 higher, and the title's padding shrinks from 228 to 165.
  const { width, height } = useWindowDimensions();
  /** On a low screen picture and title move up, so that the controls don't lie on the couple. */
  const lift = Math.max(0, width * COUPLE_END + ACTIONS + bottom - height);

  return (
    <View style={styles.screen}>
      <StatusBar style="light" />
      <Image
        source={isJapanese ? backgroundJa : background}
        contentPosition="top"
        style={[StyleSheet.absoluteFill, { top: top - lift }]}
        transition={200}
        alt=""
      />
      <View style={[styles.brand, { paddingTop: 228 - lift }]}>
        <Image source={logo} contentFit="contain" alt="Vantrel" style={styles.logo} />
        <Typography variant="heading3" align="center">
          {t('auth.findYourRomance')}
        </Typography>
      </View>
      <LinearGradient
        colors={['#0F0F0F00', '#0F0F0FCC', colors.black[100]]}
        locations={[0, 0.35, 1]}
        style={[styles.actions, { paddingBottom: bottom + 24 }]}
      >
        <LanguageSection onPress={() => setSheet('language')} />
        <GoogleButton isBusy={isLoggingIn} onPress={onPressGoogleLogin} />
        <TermsLine />
      </LinearGradient>
      {sheet && <LoginSheet kind={sheet} onClose={() => setSheet(undefined)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black[100] },
  brand: { flex: 1, alignItems: 'center', gap: 16 },
  logo: { width: 182, height: 30 },
  actions: { gap: 20, paddingTop: 56, paddingHorizontal: 20 },
});
