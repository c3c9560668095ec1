/*
 * Puts together the Expo configuration of an app for Android and the web. What may differ between
 * builds is read through `setting`, in some places with a fallback. The finished object then goes
 * through `withServices`, along with the native services and the unused permissions. This import
 * has to stay first, since it installs the hook through which the later ones load.
 */
import 'tsx/cjs'; // the files below are TypeScript

import type { ExpoConfig } from 'expo/config';

import { services, unusedPermissions } from './native/services';
import { setting } from './native/setting';
import { withServices } from './native/withServices';
import { version } from './package.json';

const googleFonts = 'node_modules/@expo-google-fonts';
/**
 * The weight is the first run of digits right after a slash:
 * `montserrat/800ExtraBold/Montserrat_800ExtraBold.ttf` gives 800. A path without such a folder
 * would give NaN.
 */
const face = (fontFamily: string, path: string) => ({
  fontFamily,
  // The weight that its styles ask for (`typographyStyles.ts`); it stands in the file's path.
  fontDefinitions: [{ path: `${googleFonts}/${path}`, weight: Number(/\/(\d+)/.exec(path)?.[1]) }],
});

/**
 * Left unset, it turns updates off altogether.
 */
const updatesUrl = setting('UPDATES_URL');
/**
 * Left unset, the spread under `android` adds nothing, and the app claims no https links.
 */
const linkHost = setting('EXPO_PUBLIC_SINGULAR_LINK_HOST');

/**
 * `version` comes from package.json and, through the `appVersion` policy, is the runtime version
 * too: an update reaches only builds of the same version, so raising it cuts older builds off from
 * later updates.
 */
const config: ExpoConfig = {
  name: 'Vantrel',
  slug: 'vantrel',
  version,
  scheme: 'vantrelapp',
  orientation: 'portrait',
  userInterfaceStyle: 'dark',
  backgroundColor: '#0F0F0F',
  icon: './src/assets/icon.png',
  platforms: ['android', 'web'],
  runtimeVersion: { policy: 'appVersion' },
  updates: updatesUrl ? { url: updatesUrl } : { enabled: false },
  android: {
    package: setting('ANDROID_PACKAGE') ?? 'app.vantrel',
    googleServicesFile: setting('GOOGLE_SERVICES_FILE'),
    // Launchers cut these to a shape of their own: what matters keeps to the middle.
    adaptiveIcon: {
      foregroundImage: './src/assets/launcher/icon-front.png',
      backgroundImage: './src/assets/launcher/icon-back.png',
      monochromeImage: './src/assets/launcher/icon-front.png',
    },
    ...(linkHost && {
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          data: [{ scheme: 'https', host: linkHost }],
          category: ['BROWSABLE', 'DEFAULT'],
        },
      ],
    }),
  },
  web: { output: 'single', bundler: 'metro', favicon: './src/assets/icon.png' },
  plugins: [
    ['expo-router', { root: setting('ROUTES_ROOT') ?? 'src/routes' }],
    [
      'expo-splash-screen',
      { image: './src/assets/splash-logo.png', imageWidth: 182, backgroundColor: '#0F0F0F' },
    ],
    [
      'expo-font',
      {
        android: {
          fonts: [
            face('Montserrat-ExtraBold', 'montserrat/800ExtraBold/Montserrat_800ExtraBold.ttf'),
            face('Montserrat-Bold', 'montserrat/700Bold/Montserrat_700Bold.ttf'),
            face('Montserrat-SemiBold', 'montserrat/600SemiBold/Montserrat_600SemiBold.ttf'),
            face('PlusJakartaSans-Bold', 'plus-jakarta-sans/700Bold/PlusJakartaSans_700Bold.ttf'),
            face(
              'PlusJakartaSans-SemiBold',
              'plus-jakarta-sans/600SemiBold/PlusJakartaSans_600SemiBold.ttf',
            ),
            face(
              'PlusJakartaSans-Medium',
              'plus-jakarta-sans/500Medium/PlusJakartaSans_500Medium.ttf',
            ),
            face(
              'PlusJakartaSans-MediumItalic',
              'plus-jakarta-sans/500Medium_Italic/PlusJakartaSans_500Medium_Italic.ttf',
            ),
          ],
        },
      },
    ],
    'expo-secure-store',
  ],
  experiments: { reactCompiler: true },
};

export default withServices(config, Object.values(services), unusedPermissions);
