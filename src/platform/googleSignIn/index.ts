/*
 * Lets a dialog or a local event pick the account, whichever answers first. `signIn` waits for
 * that choice and turns it into nothing, an error or an account with a token made here.
 */
import { onLocalEvent, recordCall } from '@/platform/localPlatform';

import { type LocalChoice, openAccountChooser } from './accountChooser';
import { LOCAL_ACCOUNTS, LOCAL_ISSUER } from './localAccounts';
import type { GoogleAccount, GoogleSignIn } from './types';

/**
 * Base64 in its URL form, without padding. `btoa` throws on characters beyond U+00FF, so names
 * have to stay within Latin-1.
 */
const encode = (value: object) =>
  btoa(JSON.stringify(value)).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');

function accountOf({ id, name, email }: (typeof LOCAL_ACCOUNTS)[number]): GoogleAccount {
  const claims = { sub: id, email, name, iss: LOCAL_ISSUER };
  // Has the three parts of a JWT, with the word 'local' where the signature would stand.
  return { id, name, email, idToken: `${encode({ alg: 'none' })}.${encode(claims)}.local` };
}

/** Plays Google: made-up accounts that only the local server knows, a cancel and a failure. */
export const googleSignIn: GoogleSignIn = {
  async signIn() {
    recordCall('googleSignIn', 'signIn');
    const choice = await new Promise<LocalChoice>((choose) => {
      // Uses `close` and `stop`, which are set further down, so it must not be called before both
      // exist. It ends both ways of asking, whichever was used.
      const answer = (made: LocalChoice) => {
        stop();
        close();
        choose(made);
      };
      const close = openAccountChooser(answer);
      const stop = onLocalEvent('googleSignIn', 'choose', answer);
    });
    if (choice === 'cancel') return undefined;
    if (choice === 'fail') throw new Error('Google could not be reached');
    return accountOf(LOCAL_ACCOUNTS[choice]);
  },
  async signOut() {
    recordCall('googleSignIn', 'signOut');
  },
};
