import { router } from 'expo-router';

import { SCREENS } from '@/core/navigation/screens';

/** Shows a creator's page; `from` names the calling screen in the analytics. */
export function openCreator(handle: string, from?: string): void {
  router.push({ pathname: SCREENS.CREATOR_DETAIL, params: { handle, ...(from && { from }) } });
}
