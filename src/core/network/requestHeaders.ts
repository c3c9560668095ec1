import type { InternalAxiosRequestConfig } from 'axios';

import { getAccessToken } from '@/core/auth/session';
import { activeAbtGroup } from '@/core/sync/abtRecord';
import { storedDeviceId } from '@/core/device/deviceId';
import { i18n } from '@/core/i18n/i18n';
import { deviceFacts } from '@/platform/deviceFacts';

import { storedLocation } from './geoApi';

function deviceLocale(): string {
  const { languageCode, regionCode } = deviceFacts.locales()[0] ?? {};
  if (!languageCode) return 'en';
  return regionCode ? `${languageCode}_${regionCode}` : languageCode;
}

const fixedHeaders = {
  'X-App-Version': deviceFacts.appVersion,
  'X-OS': 'android',
  'X-Locale': deviceLocale(),
  'X-Timezone': deviceFacts.timeZone(),
};

/** A header holds Latin-1 only; any other text makes the whole request fail. */
function headerText(value: unknown): string {
  if (typeof value !== 'string') return '';
  return /^[\x20-\x7e\xa0-\xff]*$/.test(value) ? value : encodeURIComponent(value);
}

/** The access token that a request was last sent with: a renewal sends it again with a new one. */
export function sentToken({ headers }: Pick<InternalAxiosRequestConfig, 'headers'>): string {
  return String(headers.get('Authorization') ?? '').replace('Bearer ', '');
}

/** What every request says of its user and device; also for requests that cannot use the client. */
export async function requestHeaders(): Promise<Record<string, string>> {
  const [token, abtGroup, location, deviceId] = await Promise.all([
    getAccessToken(),
    activeAbtGroup(),
    storedLocation(),
    storedDeviceId(),
  ]);
  const language = i18n.language || 'en';
  return {
    ...(token && { Authorization: `Bearer ${token}` }),
    ...(abtGroup && { abt_group: headerText(abtGroup) }),
    ...fixedHeaders,
    'X-Country': headerText(location?.country),
    'X-Country-Region': headerText(location?.region),
    'X-City': headerText(location?.city),
    'X-Language-Code': language,
    language_code: language,
    ...(deviceId && { 'X-Device-ID': deviceId }),
  };
}
