/*
 * Answers the same questions from the app's configuration and the browser's own interfaces. What a
 * browser cannot tell is a fixed value or is made up once and kept in its storage.
 */
import Constants from 'expo-constants';

import type { DeviceFacts } from './types';

const version = Constants.expoConfig?.version ?? '0';
/**
 * Taken once at load, so that repeated calls agree even where there is no storage to keep it.
 */
const installedAt = Date.now();

function localeOf(languageTag: string) {
  // "zh-Hant-TW" gives "zh" and "TW", since "Hant" is too long for the pattern; "es-419" gives
  // "419", and "en" alone a null region.
  const [languageCode, ...rest] = languageTag.split('-');
  return {
    languageTag,
    languageCode: languageCode ?? null,
    regionCode: rest.find((part) => /^([A-Z]{2}|\d{3})$/.test(part)) ?? null,
  };
}

/** A browser has neither an installation nor a device id; both are made once and kept. */
function kept(key: string, make: () => string): string {
  // Without storage both steps below are skipped, and `make` runs again at each call.
  const store = (globalThis as { localStorage?: Storage }).localStorage;
  const value = store?.getItem(key) ?? make();
  store?.setItem(key, value);
  return value;
}

export const deviceFacts: DeviceFacts = {
  osVersion: 'web',
  appVersion: version,
  appBuildNumber: '1',
  runtimeVersion: version,
  updateChannel: 'production',
  uniqueId: () =>
    Promise.resolve(kept('local.uniqueId', () => Math.random().toString(16).slice(2, 18))),
  firstInstallTime: () =>
    Promise.resolve(Number(kept('local.firstInstallTime', () => String(installedAt)))),
  locales: () =>
    ((globalThis as { navigator?: Navigator }).navigator?.languages ?? ['en-US']).map(localeOf),
  timeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
};
