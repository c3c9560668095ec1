/*
 * Ends the user's session, by signing out or by deleting the account. Both mark the current user
 * before they wait and emit 'logout' through that mark, so a late answer does not log out somebody
 * who signed in meanwhile. Signing out goes on without the server; deletion needs its yes.
 */
import { AuthApi } from '@/core/auth/AuthApi';
import type { AuthMeUser } from '@/core/auth/authRecords';
import { AuthEventEmitter } from '@/core/auth/session';
import { markHere } from '@/core/navigation/here';
import { failureOf } from '@/core/network/failure';
import { deviceStore } from '@/platform/deviceStore';
import { googleSignIn } from '@/platform/googleSignIn';

/** Nobody should be kept signed in by a server that does not answer. */
const PATIENCE = 3000;

async function signOutOnServer(): Promise<void> {
  const device_id = await deviceStore.getItem('deviceId');
  if (device_id) await AuthApi.postSignOut({ device_id });
}

export async function leaveAccount(user: AuthMeUser | undefined): Promise<void> {
  const here = markHere();
  const timeUp = new Promise((resolve) => setTimeout(resolve, PATIENCE));
  // Caught here, as a rejection would end the race with an error and skip the logout.
  const onServer = signOutOnServer().catch((error: unknown) => {
    console.warn('Failed to sign out on server:', failureOf(error).message);
  });
  // An answer after 200 ms ends the wait at once; silence ends it after 3000.
  await Promise.race([onServer, timeUp]);
  here.ifSameUser(() => {
    if (user?.account_provider === 'google') googleSignIn.signOut().catch(() => undefined);
    AuthEventEmitter.emit('logout');
  });
}

/** Fails unless the server says that the account is gone. */
export async function withdraw(): Promise<void> {
  const here = markHere();
  if (!(await AuthApi.postWithdraw())) throw new Error('The account was not deleted');
  here.ifSameUser(() => AuthEventEmitter.emit('logout'));
}
