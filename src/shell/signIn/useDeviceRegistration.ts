import { useEffect } from 'react';

import { DeviceApi } from '@/core/auth/DeviceApi';
import { getDeviceId } from '@/core/config/deviceId';
import { getTrackingId } from '@/core/config/trackingId';
import { storedLocation } from '@/core/network/geoApi';
import { deviceFacts } from '@/platform/deviceFacts';

async function registerDevice(): Promise<void> {
  const device_id = await getDeviceId();
  const tracking_id = await getTrackingId();
  const location = await storedLocation();
  await DeviceApi.postDevice({
    os_family: 'android',
    app_version: deviceFacts.appVersion,
    app_build_number: deviceFacts.appBuildNumber,
    os_version: deviceFacts.osVersion,
    device_id,
    tracking_id,
    ...(location && { country: location.country, region: location.region, city: location.city }),
    timezone: deviceFacts.timeZone(),
  });
}

/** Nothing depends on it, so nobody is told when it fails; the next start tries again. */
export function useDeviceRegistration(): void {
  useEffect(() => {
    registerDevice().catch(() => undefined);
  }, []);
}
