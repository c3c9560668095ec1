import { useEffect } from 'react';

import { DeviceApi } from '@/core/auth/DeviceApi';
import { deviceIdentity } from '@/core/auth/deviceIdentity';
import { storedLocation } from '@/core/network/geoApi';
import { deviceFacts } from '@/platform/deviceFacts';

async function registerDevice(): Promise<void> {
  await DeviceApi.postDevice({
    ...(await deviceIdentity(await storedLocation())),
    os_version: deviceFacts.osVersion,
    timezone: deviceFacts.timeZone(),
  });
}

/** Nothing depends on it, so nobody is told when it fails; the next start tries again. */
export function useDeviceRegistration(): void {
  useEffect(() => {
    registerDevice().catch(() => undefined);
  }, []);
}
