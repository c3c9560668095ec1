import { getAccessToken } from '@/core/auth/session';
import { getDeviceId } from '@/core/device/deviceId';
import { i18n } from '@/core/i18n/i18n';
import { settings } from '@/settings';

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
