import { router } from 'expo-router';

import { SCREENS } from '@/core/navigation/screens';
import { isBuilt } from '@/core/navigation/unbuilt';

/** Nothing as long as creators have no page. */
export const openCreator = isBuilt(SCREENS.CREATOR_DETAIL)
  ? (handle: string, from?: string) =>
      router.push({
        pathname: SCREENS.CREATOR_DETAIL,
        params: { handle, ...(from && { from }) },
      })
  : undefined;
