import { SCREENS } from '@/core/config/screens';
import { checkAbtCondition, type NamedAbtEntry } from '@/core/sync/AppApi';

/** Where a user who opens the app ends up. */
export function chooseLanding(abts?: NamedAbtEntry[]) {
  const isIn = (group: string) => checkAbtCondition(abts, 'first_landing_page_abt', group);
  if (isIn('b')) return { group: 'B', screen: SCREENS.CHAT };
  if (isIn('c')) return { group: 'C', screen: SCREENS.CHAT };
  return { group: 'A', screen: SCREENS.CHAT };
}
