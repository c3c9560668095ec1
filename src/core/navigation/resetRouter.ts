import { router } from 'expo-router';

import type { Screen } from './screens';

/** Lands on a screen with nothing left on the stack behind it. */
export function resetRouter(route: Screen): void {
  if (router.canDismiss()) router.dismissAll();
  router.replace(route);
}
