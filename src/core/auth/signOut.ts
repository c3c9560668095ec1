import { queryClient } from '@/core/network/queryClient';

import { endSession } from './session';

/** Signs the user out on this device; the layouts then lead back to the login screen. */
export async function signOut(): Promise<void> {
  try {
    await endSession();
  } catch (error) {
    console.error('Failed to remove the session:', error);
  }
  // An answer still on its way must not fill the next user's cache.
  await queryClient.cancelQueries();
  queryClient.clear();
}
