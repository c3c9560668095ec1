/*
 * Passes the app's push calls on to OneSignal, each of them only if the build has an app id.
 */
import { LogLevel, OneSignal } from 'react-native-onesignal';

import { settings } from '@/settings';

import type { Push } from './types';

/**
 * Worked out once, when the module loads; settings that change later have no effect.
 */
const isConfigured = settings.oneSignalAppId !== '';

export const push: Push = {
  start() {
    if (!isConfigured) return;
    // Its verbose lines may carry the push token.
    OneSignal.Debug.setLogLevel(__DEV__ ? LogLevel.Verbose : LogLevel.None);
    OneSignal.initialize(settings.oneSignalAppId);
  },
  subscriptionId: async () => (isConfigured ? OneSignal.User.pushSubscription.getIdAsync() : null),
  // `false`: a user who has refused before is not sent to the system settings.
  requestPermission: async () => isConfigured && OneSignal.Notifications.requestPermission(false),
  signIn(userId) {
    if (isConfigured) OneSignal.login(userId);
  },
  signOut() {
    if (isConfigured) OneSignal.logout();
  },
};
