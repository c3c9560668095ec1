import { direction } from '@/platform/direction';

import { isRtlLanguage } from './languages';

/** The layout direction of this run, and the one to ask for at the next start. */
export function useRtl() {
  return { isRtl: direction.isRtl, setRtl: (isRtl: boolean) => direction.request(isRtl) };
}

/** Asks for the direction of a language; true when the app must restart to get it. */
export function syncRtl(language: string): boolean {
  const wanted = isRtlLanguage(language);
  if (direction.isRtl === wanted) return false;
  direction.request(wanted);
  return true;
}
