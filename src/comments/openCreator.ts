import { router } from 'expo-router';

import { SCREENS } from '@/core/navigation/screens';
import { isBuilt } from '@/core/navigation/unbuilt';

/** Shows who wrote a comment. */
export const openCreator = isBuilt(SCREENS.CREATOR_DETAIL)
  ? (handle: string) => router.push({ pathname: SCREENS.CREATOR_DETAIL, params: { handle } })
  : undefined;
