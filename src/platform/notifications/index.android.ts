/*
 * Creates channels and reads the permission through expo-notifications, but asks for it through
 * React Native's `PermissionsAndroid`, which can show an explanation first.
 */
import * as ExpoNotifications from 'expo-notifications';
import { Linking, PermissionsAndroid, Platform } from 'react-native';

import type { Notifications } from './types';

/** Before it, whoever installed an app had allowed its notifications. */
const FIRST_VERSION_THAT_ASKS = 33;

export const notifications: Notifications = {
  async createChannel(id, name) {
    // Android does not let an app raise the importance of an existing channel, so it has to be
    // high from the first creation.
    const importance = ExpoNotifications.AndroidImportance.HIGH;
    await ExpoNotifications.setNotificationChannelAsync(id, { name, importance });
  },
  isAllowed: async () => (await ExpoNotifications.getPermissionsAsync()).granted,
  async requestPermission({ title, message, later, cancel, confirm }) {
    // Version 32 has no such permission to ask for and answers with the present setting; 33 goes
    // on to the question.
    if (Number(Platform.Version) < FIRST_VERSION_THAT_ASKS) return notifications.isAllowed();
    const { POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS;
    const answer = await PermissionsAndroid.request(POST_NOTIFICATIONS, {
      title,
      message,
      buttonNeutral: later,
      buttonNegative: cancel,
      buttonPositive: confirm,
    });
    // `never_ask_again` counts as a no, like a plain denial.
    return answer === PermissionsAndroid.RESULTS.GRANTED;
  },
  openSettings: () => Linking.openSettings(),
};
