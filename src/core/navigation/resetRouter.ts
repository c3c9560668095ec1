import { router } from 'expo-router';

import { landing } from './landing';
import type { Screen } from './screens';

/** Lands on a screen with nothing left on the stack behind it. */
export function resetRouter(route: Screen): void {
  landing.send();
  if (router.canDismiss()) router.dismissAll();
  router.replace(route);
}
