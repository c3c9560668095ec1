/*
 * Refreshes the stored location and reports that the app was opened. The report goes step by step:
 * the analytics event, then the app's own event with the device's details, then the push tokens. A
 * failure to find the device's identity passes from postAppOpenEvent to its caller here, which
 * swallows it.
 */
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { DeviceApi } from '@/core/auth/DeviceApi';
import { deviceIdentity } from '@/core/auth/deviceIdentity';
import { getDeviceId } from '@/core/device/deviceId';
import { syncBrazePushToken } from '@/core/device/messagingToken';
import { geoApi, refreshLocation } from '@/core/network/geoApi';
import { logFailure } from '@/core/network/logFailure';
import { initChannelIOPushToken } from '@/engagement/customerChat/channelPush';
import { clock } from '@/platform/clock';

export async function storeRegion(): Promise<void> {
  try {
    await refreshLocation();
  } catch (error) {
    logFailure('Failed to check region access', error);
  }
}

export async function postAppOpenEvent(): Promise<void> {
  // A failed sync becomes null, so that a missing location alone doesn't keep the event from being
  // sent.
  const location = await geoApi.sync().catch(() => null);
  const device = await deviceIdentity(location);
  // Not awaited, so a slow or failed post doesn't hold up the push tokens that come after it.
  DeviceApi.postEvent({
    name: 'app_open',
    device_id: device.device_id,
    evented_at: new Date(clock.now()).toISOString(),
    device,
  }).catch(() => undefined);
}

/** Nobody waits for it, and what fails is sent again at the next return to the app. */
export async function postDeviceAndAppOpen(): Promise<void> {
  try {
    const device_id = await getDeviceId();
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.APP_OPEN,
      properties: { device_id },
    });
    await postAppOpenEvent();
    void initChannelIOPushToken();
    await syncBrazePushToken();
  } catch {
    // The app is just as usable without it.
  }
}
