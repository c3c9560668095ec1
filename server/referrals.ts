/*
 * Shows users their invite code and lets them enter a friend's. Both routes go by `isEligible`,
 * which wants an account younger than ten hours with no code entered yet. Entering a code fills
 * `referrer_code`, which ends the eligibility, and then credits both sides alike.
 */
import { Hono } from 'hono';

import {
  type ApiEnv,
  badRequest,
  bodyOf,
  refuse,
  requireUser,
  sendItem,
  sendSuccess,
  textField,
} from './answers';
import { now } from './clock';
import { credit } from './ledger';
import type { LocalServer } from './server';
import type { State } from './state';
import type { UserRow } from './users';

const REWARD = 200;
const HOUR = 3_600_000;
const HOURS_TO_ENTER = 10;
const REWARD_LASTS = 30 * 24 * HOUR;

function isEligible(state: State, { created_at, referrer_code }: UserRow): boolean {
  // At exactly ten hours it is too late.
  const age = now(state) - Date.parse(created_at);
  return referrer_code === '' && age < HOURS_TO_ENTER * HOUR;
}

/** Invitations: both sides are rewarded once a new user enters a friend's code. */
export function referralRoutes({ state }: LocalServer) {
  return new Hono<ApiEnv>()
    .get('/user/referral/code', (c) => {
      const user = requireUser(c);
      const { referral_code, referrer_code } = user;
      return sendItem(c, {
        referral_code,
        is_eligible: isEligible(state, user),
        ...(referrer_code && { referrer_user: { referral_code: referrer_code } }),
      });
    })
    .post('/user/referral', async (c) => {
      const user = requireUser(c);
      // ` ab12 ` becomes `AB12`; the comparison below is exact, so stored codes have to be in
      // capitals.
      const code = textField(await bodyOf(c), 'referral_code', 20)
        .trim()
        .toUpperCase();
      if (!isEligible(state, user)) refuse(403, 'FORBIDDEN', 'This account is not eligible.');
      const friend = Object.values(state.users).find((each) => each.referral_code === code);
      // One's own code is refused in the same words as an unknown one.
      if (!friend || friend.id === user.id) {
        badRequest('There is no such invite code.');
      }
      user.referrer_code = code;
      for (const { id } of [user, friend]) {
        // Each side gets 200 keps that expire 30 days after the code was entered, not after the
        // sign-up.
        const expired_at = new Date(now(state) + REWARD_LASTS).toISOString();
        credit(state, id, { currency: 'kep', name: 'Invitation', amount: REWARD, expired_at });
      }
      return sendSuccess(c);
    });
}
