/*
 * Gathers the facts from Expo's modules and from React Native's constants. Versions and the
 * channel are read once, at load; the id, the install time, the locales and the time zone are
 * asked for at each call.
 */
import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { getCalendars, getLocales } from 'expo-localization';
import { channel, runtimeVersion } from 'expo-updates';
import { Platform, type PlatformAndroidStatic } from 'react-native';

import type { DeviceFacts } from './types';

const { constants } = Platform as PlatformAndroidStatic;
const appVersion = Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '0';

export const deviceFacts: DeviceFacts = {
  osVersion: constants.Release, // `Platform.Version` is the level of its programming interface
  appVersion,
  appBuildNumber: Application.nativeBuildVersion ?? '0',
  runtimeVersion: runtimeVersion ?? appVersion,
  updateChannel: channel ?? '',
  uniqueId: () => Promise.resolve(Application.getAndroidId()),
  firstInstallTime: async () => (await Application.getInstallationTimeAsync()).getTime(),
  locales: getLocales,
  // An empty list gives `undefined` here rather than an error, and so ends in 'UTC'.
  timeZone: () => getCalendars()[0]?.timeZone ?? 'UTC',
};
