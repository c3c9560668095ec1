/*
 * Passes Firebase messages on to the app. Whether there is a Firebase app is settled once, at
 * load: without one, the token and the initial message are null, permission is denied and no
 * listener is registered. What arrives goes through `dataOf`, so listeners get either filled data
 * or undefined.
 */
import { getApps } from '@react-native-firebase/app';
import {
  AuthorizationStatus,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  type RemoteMessage,
  requestPermission,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';

import type { Messaging, PushMessageData } from './types';

/** Without the service's configuration file in the build there is no app to ask. */
const isConfigured = getApps().length > 0;

/** The service hands out an empty record where a message carries nothing. */
function dataOf({ data }: RemoteMessage): PushMessageData | undefined {
  // `{}` and a missing record both give undefined, while `{ link: 'a' }` passes unchanged.
  return data && Object.keys(data).length > 0 ? data : undefined;
}

export const messaging: Messaging = {
  token: async () => (isConfigured ? getToken(getMessaging()) : null),
  onToken: (listener) =>
    isConfigured ? onTokenRefresh(getMessaging(), listener) : () => undefined,
  async requestPermission() {
    if (!isConfigured) return 'denied';
    const status = await requestPermission(getMessaging());
    if (status === AuthorizationStatus.PROVISIONAL) return 'provisional';
    // A status that is neither provisional nor authorized, such as one not yet determined, counts
    // as denied.
    return status === AuthorizationStatus.AUTHORIZED ? 'authorized' : 'denied';
  },
  onMessage(listener) {
    if (isConfigured) onMessage(getMessaging(), (message) => listener(dataOf(message)));
  },
  onOpened(listener) {
    if (!isConfigured) return;
    onNotificationOpenedApp(getMessaging(), (message) => listener(dataOf(message)));
  },
  async initial() {
    const message = isConfigured ? await getInitialNotification(getMessaging()) : null;
    // No message stays null, but a message without data becomes `{ data: undefined }`, so a caller
    // can still tell that a tap started the app.
    return message && { data: dataOf(message) };
  },
  onMessageBehind(listener) {
    if (!isConfigured) return;
    // The listener's promise has to be returned: Firebase takes the work as done when it settles.
    setBackgroundMessageHandler(getMessaging(), (message) => listener(dataOf(message)));
  },
};
