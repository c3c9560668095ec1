import { CONSTANTS } from '@/core/config/constants';
import { SCREENS } from '@/core/config/screens';

/** The app opens its own links itself; the navigator would take their host for a page. */
export function redirectSystemPath({ path, initial }: { path: string; initial: boolean }): string {
  if (!initial) return '';
  return path.startsWith(CONSTANTS.APP_SCHEME) ? SCREENS.ROOT : path;
}
