import { useSyncExternalStore } from 'react';

import { isSignedIn, subscribeSignedIn } from './session';

/** Nothing until the device has been asked. */
export function useSignedIn(): boolean | undefined {
  return useSyncExternalStore(subscribeSignedIn, isSignedIn, isSignedIn);
}
