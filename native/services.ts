import { setting } from './setting';
import type { NativeService } from './withServices';

const hasFirebase = setting('GOOGLE_SERVICES_FILE') !== undefined;
const hasSentry = setting('SENTRY_AUTH_TOKEN') !== undefined;

/** One entry a package, sorted. Without its key a service stays out, or is silent. */
export const services: Record<string, NativeService> = {
  // Its settings file has to be there, or the app ends at its start; the key comes from the app.
  '@braze/expo-plugin': {
    plugins: [
      ['@braze/expo-plugin', { androidNotificationSmallIcon: '@drawable/notification_icon' }],
    ],
    // Otherwise it does not show its own messages. Those of others arrive by other ways.
    pushService: 'com.braze.push.BrazeFirebaseMessagingService',
  },
  // Always both: without the second, the first makes an app that ends at its start.
  '@react-native-firebase/app': {
    plugins: hasFirebase
      ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics']
      : [],
  },
  // Sends what makes the stack traces of a released app readable.
  '@sentry/react-native': {
    plugins: hasSentry
      ? [
          [
            '@sentry/react-native',
            { organization: setting('SENTRY_ORG'), project: setting('SENTRY_PROJECT') },
          ],
        ]
      : [],
  },
  // Saving a picture needs no right to read any; until Android 9 it needs one to write.
  'expo-media-library': {
    plugins: [['expo-media-library', { granularPermissions: [] }]],
    permissions: ['android.permission.WRITE_EXTERNAL_STORAGE'],
  },
  // The second only in this order, and always: without it their settings contradict each other.
  'expo-notifications': {
    plugins: [
      ['expo-notifications', { icon: './src/assets/launcher/notification.png', color: '#FF3A56' }],
      '@react-native-firebase/messaging',
    ],
    permissions: ['android.permission.POST_NOTIFICATIONS'],
  },
  'expo-speech-recognition': {
    plugins: ['expo-speech-recognition'],
    permissions: ['android.permission.RECORD_AUDIO'],
  },
  // It takes every phone's own language for one from left to right, so someone with an Arabic phone
  // would be greeted with the request to start the app again. Later the app asks for its direction.
  'react-native': {
    onCreate: `
    if (java.io.File(noBackupFilesDir, "hasDirection").createNewFile()) {
      val isRtl = resources.configuration.locales[0].language == "ar"
      com.facebook.react.modules.i18nmanager.I18nUtil.instance.forceRTL(this, isRtl)
    }`.trim(),
  },
  'react-native-channel-plugin': {
    gradleProperties: {
      'android.extraMavenRepos': JSON.stringify([{ url: 'https://maven.channel.io/maven2' }]),
    },
    onCreate: 'com.zoyi.channel.plugin.android.ChannelIO.initialize(this)',
  },
  // Without an id the app ends at its start; this one is Google's sample.
  'react-native-google-mobile-ads': {
    plugins: [
      [
        'react-native-google-mobile-ads',
        {
          androidAppId: setting('ADMOB_APP_ID') ?? 'ca-app-pub-3940256099942544~3347511713',
          iosAppId: '',
        },
      ],
    ],
    permissions: ['com.google.android.gms.permission.AD_ID'],
    // Its Kotlin is newer than React Native's, whose compiler would refuse it in every module.
    projectGradle: `
subprojects {
  tasks.withType(org.jetbrains.kotlin.gradle.tasks.KotlinCompile).configureEach {
    compilerOptions.freeCompilerArgs.add('-Xskip-metadata-version-check')
  }
}`,
  },
  'react-native-onesignal': {
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    gradleProperties: { 'onesignal.disableLocation': 'true' },
  },
  'singular-react-native': {
    permissions: ['com.google.android.gms.permission.AD_ID'],
    // Short links that are opened while the app runs.
    onNewIntent: 'net.singular.react_native.SingularBridgeModule.onNewIntent(intent)',
  },
};

/** Asked for by the template or by packages, for parts of them that the app leaves alone. */
export const unusedPermissions = [
  'android.permission.ACCESS_WIFI_STATE',
  'android.permission.CAMERA',
  'android.permission.READ_EXTERNAL_STORAGE',
  'android.permission.READ_MEDIA_AUDIO',
  'android.permission.READ_MEDIA_IMAGES',
  'android.permission.READ_MEDIA_VIDEO',
  'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
  'android.permission.RECEIVE_BOOT_COMPLETED',
  'android.permission.RECORD_AUDIO',
  'android.permission.SYSTEM_ALERT_WINDOW',
  'android.permission.WRITE_EXTERNAL_STORAGE',
];
