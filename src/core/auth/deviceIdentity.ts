/*
 * Joins the ids from the device modules, the app's version and an optional location into one
 * record. The four lookups run one after another, and a device id or tracking id that cannot be
 * had rejects the whole call.
 */
import { getDeviceId } from '@/core/device/deviceId';
import { getFCMToken } from '@/core/device/messagingToken';
import { getTrackingId } from '@/core/device/trackingId';
import type { UserLocation } from '@/core/network/geoApi';
import { deviceFacts } from '@/platform/deviceFacts';
import { push } from '@/platform/push';

import type { DeviceIdentity } from './signInRecords';

/** How the app names this device to its server; what is not known is left out. */
export async function deviceIdentity(location?: UserLocation | null): Promise<DeviceIdentity> {
  const device_id = await getDeviceId();
  const tracking_id = await getTrackingId();
  // Gives null instead of failing, so a device without a token still gets its record.
  const fcm_token = await getFCMToken();
  const subscriptionId = await push.subscriptionId();
  // Spreading null, undefined or an empty string adds no key: a location with country 'KR' and
  // city '' yields the country alone.
  return {
    os_family: 'android',
    app_version: deviceFacts.appVersion,
    app_build_number: deviceFacts.appBuildNumber,
    device_id,
    tracking_id,
    ...(fcm_token && { fcm_token }),
    ...(subscriptionId && { onesignal_subscription_id: subscriptionId }),
    ...(location?.country && { country: location.country }),
    ...(location?.region && { region: location.region }),
    ...(location?.city && { city: location.city }),
  };
}
