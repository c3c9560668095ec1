/*
 * Picks the first screen by experiment group, with group A for everyone who is in neither b nor c.
 */
import { SCREENS } from '@/core/navigation/screens';
import { checkAbtCondition, type NamedAbtEntry } from '@/core/sync/AppApi';

/** Where a user who opens the app ends up. */
export function chooseLanding(abts?: NamedAbtEntry[], conversations?: readonly unknown[]) {
  const isIn = (group: string) => checkAbtCondition(abts, 'first_landing_page_abt', group);
  if (isIn('b')) return { group: 'B', screen: SCREENS.EXPLORE };
  if (isIn('c')) return { group: 'C', screen: SCREENS.SEARCH_TAB };
  // An undefined list compares as false and leads to the chat screen; only a list known to be
  // empty leads to Explore.
  const hasNone = conversations?.length === 0;
  return { group: 'A', screen: hasNone ? SCREENS.EXPLORE : SCREENS.CHAT };
}
