import { runningBraze } from '@/core/analytics/providers/runningBraze';
import { quietly } from '@/core/quietly';
import { deviceStore } from '@/platform/deviceStore';
import { messaging } from '@/platform/messaging';

/** Belongs to the device and outlives a sign-out. */
const FCM_TOKEN = 'fcmToken';

const storeFCMToken = (token: string) =>
  quietly('Error storing FCM token:', () => deviceStore.setItem(FCM_TOKEN, token));

const registerBrazePushToken = (token: string) =>
  quietly('Failed to register Braze push token:', () => runningBraze()?.registerPushToken(token));

/** Where the device gets its messages, as last heard; none when the service gives none. */
export async function getFCMToken(): Promise<string | null> {
  try {
    const stored = await deviceStore.getItem(FCM_TOKEN);
    if (stored) return stored;
    const token = await messaging.token();
    if (token) await storeFCMToken(token);
    return token;
  } catch (error) {
    console.error('Error getting FCM token:', error);
    return null;
  }
}

/** A token that is kept goes to the server at the next opening of the app. */
async function takeToken(token: string): Promise<void> {
  await storeFCMToken(token);
  await registerBrazePushToken(token);
}

/** Also catches a change that was not reported: Android tells it to one service only. */
export async function syncBrazePushToken(): Promise<string | null> {
  try {
    const token = await messaging.token();
    if (token) await takeToken(token);
    return token;
  } catch (error) {
    console.error('Failed to sync Braze push token:', error);
    return null;
  }
}

export function subscribeBrazePushTokenRefresh(): () => void {
  return messaging.onToken((token) => {
    if (token) void takeToken(token);
  });
}
