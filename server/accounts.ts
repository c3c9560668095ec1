/*
 * Answers the requests that open, renew and end sessions, withdraw an account, and read or change
 * the signed-in user's record. The handlers share `state`: sign-in finds or creates a user there
 * and opens a session for them, and the later routes work on that user's row. Failures are thrown
 * by the helpers, so a handler stops at the first one.
 */
import { Hono } from 'hono';

import { UserStatus } from '@/core/auth/authRecords';

import {
  type ApiEnv,
  bodyOf,
  flagField,
  refuse,
  requireUser,
  sendItem,
  sendSuccess,
  textField,
  withoutSignIn,
} from './answers';
import { writePast } from './past';
import type { LocalServer } from './server';
import { verifyIdentity } from './signInTokens';
import { endSession, openSession, renewSession } from './tokens';
import { findOrCreateUser, meOf } from './users';

/** Signing in and out, and the signed-in user's own record. */
export function accountRoutes({ state }: LocalServer) {
  return new Hono<ApiEnv>()
    .post('/auth/signin/:provider', withoutSignIn, async (c) => {
      const body = await bodyOf(c);
      const identity = verifyIdentity(c.req.param('provider'), textField(body, 'id_token'));
      // The token has to prove the very account that the body names; a valid token for another id
      // is refused like an invalid one.
      if (!identity || identity.id !== body.provider_account_id) {
        refuse(401, 'INVALID_ID_TOKEN', 'This account could not be confirmed.');
      }
      const { user, isNew } = findOrCreateUser(state, identity, c.req.header('language_code'));
      // Checked before a session is opened, so a deleted user gets no tokens.
      if (user.status === UserStatus.DELETED) {
        refuse(403, 'ACCOUNT_DELETED', 'This account was deleted.');
      }
      // `writePast` stands first so that it runs at every sign-in; behind `isNew` it would be
      // skipped for known users. When it returns true, even a new user is not reported as signed
      // up.
      const is_signed_up = !writePast(state, user) && isNew;
      return sendItem(c, { ...openSession(state, user.id), user_id: user.id, is_signed_up });
    })
    .post('/auth/refresh', withoutSignIn, async (c) => {
      const item = renewSession(state, textField(await bodyOf(c), 'refresh_token'));
      if (!item) refuse(401, 'UNAUTHORIZED', 'This refresh token is not valid.');
      return sendItem(c, item);
    })
    .post('/auth/signout', (c) => {
      endSession(state, c.req.header('authorization'));
      return sendSuccess(c);
    })
    .post('/auth/withdraw', (c) => {
      const user = requireUser(c);
      user.status = UserStatus.DELETED;
      // Takes away this user's tokens whichever sign-in they came from, while signing out concerns
      // one session. `Object.entries` makes its list beforehand, so deleting inside the loop skips
      // no row.
      for (const [token, row] of Object.entries(state.tokens)) {
        if (row.user_id === user.id) delete state.tokens[token];
      }
      return sendSuccess(c);
    })
    .get('/auth/me', (c) => sendItem(c, meOf(state, requireUser(c))))
    .patch('/user/profile', async (c) => {
      const user = requireUser(c);
      user.language_code = textField(await bodyOf(c), 'language_code', 20);
      return sendItem(c, meOf(state, user));
    })
    .patch('/auth/me', async (c) => {
      const user = requireUser(c);
      const body = await bodyOf(c);
      // Fields that the body leaves out keep their values; one that is present with the wrong type
      // is answered with 400.
      if ('nsfw_opt_in' in body) user.nsfw_opt_in = flagField(body, 'nsfw_opt_in');
      if ('nickname' in body) user.nickname = textField(body, 'nickname', 50);
      return sendItem(c, meOf(state, user));
    });
}
