import { getAccessToken } from '@/core/auth/session';
import { getDeviceId } from '@/core/device/deviceId';
import { i18n } from '@/core/i18n/i18n';
import { settings } from '@/settings';

/** These run scripts or reach what lies on the device. */
const REFUSED = new Set(['javascript', 'vbscript', 'data', 'blob', 'file', 'content', 'intent']);

/** Reads the scheme as a browser does, which skips blanks and control characters. */
export function isOpenable(link: string): boolean {
  const [, scheme = ''] = /^([a-z][a-z0-9+.-]*):/i.exec(link.replace(/[\0-\x20]/g, '')) ?? [];
  return scheme !== '' && !REFUSED.has(scheme.toLowerCase());
}

/** Only our own pages may learn the token, which is all that it takes to be the user. */
function isOurs(link: string): boolean {
  try {
    const { protocol, hostname } = new URL(link);
    return protocol === 'https:' && settings.ownHosts.includes(hostname.toLowerCase());
  } catch {
    return false;
  }
}

/** Fills the first place for each thing that a banner's link may ask for. */
export async function resolveActionValue(template: string, userId?: string): Promise<string> {
  const values = {
    '{currentLanguage}': i18n.language || 'en',
    '{token}': isOurs(template) ? await getAccessToken() : null,
    '{user_id}': userId,
    '{source_device_id}': await getDeviceId().catch(() => null),
  };
  return Object.entries(values).reduce(
    (link, [place, value]) => link.replace(place, () => value ?? ''),
    template,
  );
}
