/*
 * Generates the Android project twice, once without settings and once with all `keys`, and checks
 * the files that come out. `beforeAll` fills `plain` and `complete`, which read a file of their
 * project, and `packages`, the manifests that installed packages bring along. The tests then only
 * search these texts with patterns; nothing is compiled. They guard what the configuration must
 * add, and what a new package could change unnoticed.
 */
import { execFile } from 'node:child_process';
import {
  cpSync,
  existsSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';

import { isRtlLanguage, UI_LANGUAGES } from '@/core/i18n/languages';

/**
 * Rejects when the program exits with an error, so a failed generation stops the tests at
 * `beforeAll`.
 */
const run = promisify(execFile);

const MANIFEST = 'app/src/main/AndroidManifest.xml';
/**
 * The settings of the complete build, and also what the tests look for in its files.
 */
const keys = {
  ANDROID_PACKAGE: 'com.example.chat',
  EXPO_PUBLIC_SINGULAR_LINK_HOST: 'go.example.com',
  GOOGLE_SERVICES_FILE: './google-services.json',
  SENTRY_AUTH_TOKEN: 'a-secret-token',
  SENTRY_ORG: 'an-organisation',
  SENTRY_PROJECT: 'a-project',
  UPDATES_URL: 'https://updates.example.com',
};

/**
 * Both projects lie in this one folder, each under its own name, and go together at the end.
 */
const folder = mkdtempSync(join(tmpdir(), 'android-project-'));
afterAll(() => rmSync(folder, { recursive: true }));

/** Answers how to read a file of the Android project that a build with these settings has. */
async function generate(name: string, settings: Record<string, string>) {
  const root = join(folder, name);
  // Copied, so that generating writes beside the copies and leaves the working folder alone.
  for (const source of ['app.config.ts', 'package.json', 'native']) {
    cpSync(source, join(root, source), { recursive: true });
  }
  // Linked to save copying. The targets have to be absolute, since a relative one would be looked
  // up from the folder of the link.
  for (const source of ['node_modules', 'src']) symlinkSync(resolve(source), join(root, source));
  writeFileSync(join(root, 'google-services.json'), '{}');

  // Nothing of this machine's own settings.
  const own = { PATH: process.env.PATH, HOME: process.env.HOME };
  // This replaces the whole environment of the child process; the settings come last and win over
  // the entries before them.
  const env = { ...own, TMPDIR: folder, CI: '1', EXPO_NO_TELEMETRY: '1', ...settings };
  const expo = require.resolve('expo/bin/cli');
  const prebuild = [expo, 'prebuild', '--platform', 'android', '--no-install'];
  await run(process.execPath, prebuild, { cwd: root, env: env as unknown as NodeJS.ProcessEnv });
  // A file that does not exist reads as empty text, which lets a test check that it was not
  // generated.
  return (path: string) => {
    const file = join(root, 'android', path);
    return existsSync(file) ? readFileSync(file, 'utf8') : '';
  };
}

/** What the packages' own manifests say, which the build merges into ours. */
async function packageManifests(): Promise<[name: string, manifest: string][]> {
  const ask = async (command: string): Promise<unknown> => {
    const autolinking = require.resolve('expo-modules-autolinking/bin/expo-modules-autolinking');
    const question = [autolinking, command, '--platform', 'android', '--json'];
    // The answer lists many packages, so up to 16 MiB is accepted; Node's default of 1 MiB would
    // end the command once exceeded.
    const { stdout } = await run(process.execPath, question, { maxBuffer: 2 ** 24 });
    return JSON.parse(stdout);
  };
  // React Native packages and Expo modules are listed by different commands in different shapes,
  // which are brought into pairs of name and folder below.
  const [{ dependencies }, { modules }] = (await Promise.all([
    ask('react-native-config'),
    ask('resolve'),
  ])) as [
    { dependencies: Record<string, { platforms: { android?: { sourceDir: string } } }> },
    { modules: { packageName: string; projects: { sourceDir: string }[] }[] },
  ];
  const folders = [
    ...Object.entries(dependencies).map(([name, { platforms }]) => [
      name,
      platforms.android?.sourceDir ?? '',
    ]),
    ...modules.flatMap(({ packageName, projects }) =>
      projects.map(({ sourceDir }) => [packageName, sourceDir]),
    ),
  ] as [string, string][];
  // Packages without a manifest at this place are dropped, as they have nothing to merge.
  return folders
    .map(([name, path]) => [name, join(path, 'src/main/AndroidManifest.xml')] as const)
    .filter(([, path]) => existsSync(path))
    .map(([name, path]) => [name, readFileSync(path, 'utf8')]);
}

/**
 * Reads each opening tag of this name into an object of its attributes, so a `data` tag with the
 * scheme `https` gives `{ 'android:scheme': 'https' }`. The blank required after the name keeps
 * longer tag names out. Only attributes in double quotes are found.
 */
function elements(manifest: string, tag: string): Record<string, string>[] {
  const found = manifest.matchAll(new RegExp(`<${tag}\\s([^>]*)>`, 'g'));
  return [...found].map(([, attributes = '']) =>
    Object.fromEntries(
      [...attributes.matchAll(/([\w:]+)="([^"]*)"/g)].map(([, name, value]) => [name, value]),
    ),
  );
}

/**
 * Shortens Android's own permissions, as in `INTERNET`; others keep their full name, as in
 * `com.android.vending.BILLING`.
 */
function permissions(manifest: string, isWanted: (element: Record<string, string>) => boolean) {
  const names = elements(manifest, 'uses-permission').filter(isWanted);
  return names.map((element) => element['android:name']?.replace('android.permission.', '') ?? '');
}

let plain: (path: string) => string;
let complete: (path: string) => string;
let packages: [name: string, manifest: string][];
// Generating is slow, so it is done once for all tests, side by side, with two minutes allowed.
beforeAll(async () => {
  [plain, complete, packages] = await Promise.all([
    generate('plain', {}),
    generate('complete', keys),
    packageManifests(),
  ]);
}, 120_000);

test('without any key the services that would end the app are out, or wait', () => {
  // Empty means that the file is not there at all.
  expect(plain('app/google-services.json')).toBe('');
  expect(plain('app/build.gradle')).not.toMatch(/google-services|crashlytics|sentry/);
  expect(plain('app/src/main/res/values/braze.xml')).toContain(
    '<bool name="com_braze_enable_delayed_initialization">true</bool>',
  );
});

test('with the keys each service finds what it asks for', () => {
  // The same text that `generate` wrote beside the configuration, so the file was copied into the
  // app.
  expect(complete('app/google-services.json')).toBe('{}');
  const gradle = complete('app/build.gradle');
  expect(gradle).toContain("apply plugin: 'com.google.gms.google-services'");
  expect(gradle).toContain("apply plugin: 'com.google.firebase.crashlytics'");
  expect(gradle).toContain('sentry.gradle');
  expect(complete('sentry.properties')).toContain('defaults.project=a-project');
  // The token may be used during the build but must not be written into this file.
  expect(complete('sentry.properties')).not.toContain(keys.SENTRY_AUTH_TOKEN);
  expect(complete('gradle.properties')).toContain('onesignal.disableLocation=true');

  const manifest = complete(MANIFEST);
  expect(elements(manifest, 'data')).toContainEqual(
    expect.objectContaining({ 'android:scheme': 'https', 'android:host': 'go.example.com' }),
  );
  // Compared whole, so a further attribute would fail, unlike with the link above.
  expect(elements(manifest, 'meta-data')).toContainEqual({
    'android:name': 'expo.modules.updates.EXPO_UPDATE_URL',
    'android:value': keys.UPDATES_URL,
  });
});

test('the marketing service is asked first when a push arrives', () => {
  // Takes what stands between the service's opening tag and the next closing one, across lines.
  // Without a match `service` is undefined and the checks below fail.
  const [, service] =
    /<service [^>]*BrazeFirebaseMessagingService[^>]*>(.*?)<\/service>/s.exec(plain(MANIFEST)) ??
    [];
  expect(service).toContain('<intent-filter android:priority="1">');
  expect(service).toContain('com.google.firebase.MESSAGING_EVENT');
});

test('a link that opens the running app reaches it and its services', () => {
  const activity = plain('app/src/main/java/app/vantrel/MainActivity.kt');
  // The body ends at the first line that holds only a closing brace, so a nested block would cut
  // it short.
  const [, body] = /override fun onNewIntent\(.*?\{(.*?)\n\s*\}/s.exec(activity) ?? [];
  // The order counts too: the new intent is set on the activity before the link service is called.
  expect(body?.trim().split(/\n\s*/)).toEqual([
    'super.onNewIntent(intent)',
    'setIntent(intent)',
    'net.singular.react_native.SingularBridgeModule.onNewIntent(intent)',
  ]);
});

test('an Arabic phone starts the app from right to left', () => {
  const application = plain('app/src/main/java/app/vantrel/MainApplication.kt');
  const [, isRtl] = /val isRtl = .*language == "(.*)"/.exec(application) ?? [];
  // The native code compares with a single language. A second right-to-left language in the app
  // fails here until the native condition knows it as well.
  expect(UI_LANGUAGES.map(({ code }) => code).filter(isRtlLanguage)).toEqual([isRtl]);
  expect(application).toContain('forceRTL(this, isRtl)');
});

/** After a new package: does it need what is taken away, and does the app need what it asks for? */
test('the app asks for the permissions that it uses', () => {
  const manifest = plain(MANIFEST);
  // Entries marked `remove` tell Android's manifest merger to drop a permission, even when a
  // package asks for it.
  const removed = permissions(manifest, (element) => element['tools:node'] === 'remove');
  const asked = packages.map(([name, other]) => [name, permissions(other, () => true)] as const);

  // Our own list includes the entries marked for removal, which the filter on the next line takes
  // out again. A permission that several packages ask for counts once.
  const wanted = [...permissions(manifest, () => true), ...asked.flatMap(([, names]) => names)];
  expect([...new Set(wanted)].filter((name) => !removed.includes(name)).sort()).toEqual([
    'ACCESS_NETWORK_STATE',
    'DETECT_SCREEN_CAPTURE',
    'INTERNET',
    'MODIFY_AUDIO_SETTINGS',
    'POST_NOTIFICATIONS',
    'RECORD_AUDIO',
    'VIBRATE',
    'WAKE_LOCK',
    'WRITE_EXTERNAL_STORAGE',
    'com.android.vending.BILLING',
    'com.android.vending.CHECK_LICENSE',
    'com.google.android.finsky.permission.BIND_GET_INSTALL_REFERRER_SERVICE',
    'com.google.android.gms.permission.AD_ID',
  ]);
  // Turns the view around: which package asks for something that is taken away. Packages that lose
  // nothing are left out, so a new entry here means a feature that may lack its permission.
  const refused = asked.map(([name, names]) => [name, names.filter((x) => removed.includes(x))]);
  expect(Object.fromEntries(refused.filter(([, names]) => names?.length))).toEqual({
    'expo-file-system': ['READ_EXTERNAL_STORAGE'],
    'expo-image': ['READ_EXTERNAL_STORAGE'],
    'expo-image-picker': ['CAMERA', 'READ_EXTERNAL_STORAGE'],
    'expo-media-library': ['READ_MEDIA_VISUAL_USER_SELECTED', 'READ_EXTERNAL_STORAGE'],
    'expo-network': ['ACCESS_WIFI_STATE'],
    'expo-notifications': ['RECEIVE_BOOT_COMPLETED'],
    'expo-screen-capture': ['READ_EXTERNAL_STORAGE', 'READ_MEDIA_IMAGES'],
  });
});

test("no value in our manifest contradicts a package's, which would stop the build", () => {
  // The package's name is kept with each value, so a clash names its source.
  const theirs = packages.flatMap(([name, manifest]) =>
    elements(manifest, 'meta-data').map((element) => ({ name, ...element })),
  ) as Record<string, string>[];
  // A clash is the same name with another value, unless our entry carries `tools:replace`, which
  // tells the merger to prefer ours. Both builds are checked because their settings add different
  // entries.
  const clashes = [plain, complete].flatMap((read) =>
    elements(read(MANIFEST), 'meta-data').flatMap((ours) =>
      theirs.filter(
        (other) =>
          other['android:name'] === ours['android:name'] &&
          other['android:value'] !== ours['android:value'] &&
          !ours['tools:replace'],
      ),
    ),
  );
  // With no values read from the packages the next check would pass without comparing anything.
  expect(theirs.length).toBeGreaterThan(0);
  expect(clashes).toEqual([]);
});
