import axios from 'axios';

import { storedRecord } from '@/core/device/storedRecord';
import { deviceStore } from '@/platform/deviceStore';
import { settings } from '@/settings';

/** Where the device roughly is, as the geo lookup answered it. */
export interface UserLocation {
  country?: string;
  region?: string;
  city?: string;
}

const USER_LOCATION_KEY = 'userLocation';

export const geoApi = {
  URL: settings.geoUrl,

  async sync(): Promise<UserLocation> {
    const { headers } = await axios.get(geoApi.URL, { timeout: 10_000 });
    const header = (name: string) => (headers[name] as string | undefined) || undefined;
    return {
      country: header('x-user-country'),
      region: header('x-user-country-region'),
      city: header('x-user-city'),
    };
  },
};

async function lookUp(): Promise<UserLocation> {
  const location = await geoApi.sync();
  await deviceStore.setItem(USER_LOCATION_KEY, JSON.stringify(location));
  return location;
}

let lastLookup: Promise<unknown> | undefined;

/** Keeps where the device is for the requests that follow, and for the next start. */
export function refreshLocation(): Promise<UserLocation> {
  const lookup = lookUp();
  lastLookup = lookup;
  return lookup;
}

export function storedLocation(): Promise<UserLocation | null> {
  return storedRecord<UserLocation>(USER_LOCATION_KEY);
}

/** Waits for the first look-up. Nothing when that has failed. */
export async function knownLocation(): Promise<UserLocation | null> {
  const location = await storedLocation();
  if (location) return location;
  await lastLookup?.catch(() => undefined);
  return storedLocation();
}
