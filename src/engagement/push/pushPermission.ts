import { syncBrazePushToken } from '@/core/device/messagingToken';
import { i18n } from '@/core/i18n/i18n';
import { messaging } from '@/platform/messaging';
import { notifications } from '@/platform/notifications';

/** Spelled as on the devices that have it; `firebase.json` names it too. */
const CHANNEL = { id: 'vantrel-notificaiton', name: 'vantrel' };

export const setupNotificationChannel = () => notifications.createChannel(CHANNEL.id, CHANNEL.name);

async function askSystem(): Promise<void> {
  const { t } = i18n;
  try {
    const isGranted = await notifications.requestPermission({
      title: t('notifications.permissionTitle'),
      message: t('notifications.permissionMessage'),
      later: t('notifications.later'),
      cancel: t('notifications.cancel'),
      confirm: t('notifications.confirm'),
    });
    console.info(`Notification permission ${isGranted ? 'granted' : 'denied'}`);
  } catch (error) {
    console.warn(error);
  }
}

async function askMessaging(): Promise<void> {
  const status = await messaging.requestPermission();
  if (status === 'denied') return;
  console.info('Authorization status:', status);
  await syncBrazePushToken();
}

/** Asked at each start; the system shows a dialog only while the question is open. */
export async function requestNotificationPermission(): Promise<void> {
  await askSystem();
  askMessaging().catch((error: unknown) => console.error(error));
}
