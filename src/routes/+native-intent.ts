import { SCREENS } from '@/core/navigation/screens';

/** The app opens links itself; the navigator would take their host for a page. */
export function redirectSystemPath({ initial }: { initial: boolean }): string {
  return initial ? SCREENS.ROOT : ''; // an empty path is left alone
}
