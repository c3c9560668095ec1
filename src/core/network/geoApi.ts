import axios from 'axios';

import { storedRecord } from '@/core/config/storedRecord';
import { settings } from '@/settings';

/** Where the device roughly is, as the geo lookup answered it. */
export interface UserLocation {
  country?: string;
  region?: string;
  city?: string;
}

export const USER_LOCATION_KEY = 'userLocation';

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

export function storedLocation(): Promise<UserLocation | null> {
  return storedRecord<UserLocation>(USER_LOCATION_KEY);
}
