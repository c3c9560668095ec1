/*
 * Checks the Android facts with Expo modules that report no update data, no locales and no
 * calendars, so that the fallbacks are what gets compared.
 */
import { Platform } from 'react-native';

import { deviceFacts } from '.';

// Jest lifts these mocks above the imports; they have to be there first, as the versions are read
// while the module loads.
jest.mock('expo-application', () => ({
  nativeApplicationVersion: '1.4.0',
  nativeBuildVersion: '87',
  getAndroidId: () => 'an-id',
  getInstallationTimeAsync: async () => new Date(1_700_000_000_000),
}));
jest.mock('expo-updates', () => ({ runtimeVersion: null, channel: null }));
jest.mock('expo-localization', () => ({ getLocales: () => [], getCalendars: () => [] }));

test("the system's version is the one that people know", () => {
  expect(deviceFacts.osVersion).toBe((Platform.constants as { Release?: string }).Release);
});

test('a build without over-the-air updates has a version all the same', () => {
  // A null `runtimeVersion` gives way to the app's own version, and a null channel to an empty
  // string.
  expect(deviceFacts).toMatchObject({
    appVersion: '1.4.0',
    appBuildNumber: '87',
    runtimeVersion: '1.4.0',
    updateChannel: '',
  });
});

test('times are milliseconds, and a device without a calendar has a time zone', async () => {
  await expect(deviceFacts.firstInstallTime()).resolves.toBe(1_700_000_000_000);
  expect(deviceFacts.timeZone()).toBe('UTC');
});
