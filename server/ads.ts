/*
 * Records attempts to watch an ad and credits a reward when one is confirmed. A signed-in user
 * opens an attempt, a request without sign-in confirms it, and the owner asks for its status until
 * the reward shows. The rows live in `state.ad_attempts`, and the confirmation time in them
 * decides both when the next ad may come and which status is shown.
 */
import { Hono } from 'hono';

import { type AdAttempt, AttemptStatus, TransactionStatus } from '@/wallet/ads/adRecords';

import {
  type ApiEnv,
  bodyOf,
  notFound,
  refuse,
  requireUser,
  sendItem,
  sendSuccess,
  textField,
  withoutSignIn,
} from './answers';
import { now, timestamp } from './clock';
import { rowOf } from './json';
import { credit } from './ledger';
import type { LocalServer } from './server';
import { declareSlice, type State } from './state';

interface AttemptRow {
  user_id: string;
  created_at: string;
  /** When the ad network said that the ad was watched. */
  confirmed_at?: string;
}

declare module './state' {
  interface State {
    /** By attempt number. */
    ad_attempts: Record<string, AttemptRow>;
  }
}
declareSlice('ad_attempts', () => ({}));

/**
 * Counted from the confirmation, not from the opening of the attempt.
 */
const COOL_DOWN = 30 * 60_000;
/** The reward follows the confirmation after this time. */
const REWARD_DELAY = 1500;
export const AD_REWARD = { currency: 'message', amount: 3, lastsSeconds: 86_400 } as const;

/** When the user may watch the next ad, in milliseconds; in the past when they may now. */
export function nextAdAt(state: State, userId: string): number {
  // An ad confirmed at 12:00 gives 12:30. Attempts without a confirmation count as 0, so opening
  // an ad without finishing it blocks nothing.
  const watched = Object.values(state.ad_attempts)
    .filter(({ user_id }) => user_id === userId)
    .map(({ confirmed_at }) => (confirmed_at ? Date.parse(confirmed_at) + COOL_DOWN : 0));
  // The leading 0 covers a user without attempts, for whom `Math.max` would otherwise return
  // -Infinity.
  return Math.max(0, ...watched);
}

function shown(state: State, { confirmed_at }: AttemptRow): AdAttempt {
  if (!confirmed_at) return { status: AttemptStatus.PENDING };
  // Worked out from the clock at each request, with nothing stored: confirmed at 12:00:00.0, an
  // attempt shows VERIFIED until 12:00:01.5 and REWARDED from then on. The credit itself is booked
  // at the confirmation.
  const isRewarded = now(state) >= Date.parse(confirmed_at) + REWARD_DELAY;
  return {
    status: AttemptStatus.COMPLETED,
    transaction: {
      status: isRewarded ? TransactionStatus.REWARDED : TransactionStatus.VERIFIED,
      reward_amount: AD_REWARD.amount,
      currency_code: AD_REWARD.currency,
    },
  };
}

/** Ads that reward whoever watches them. */
export function adRoutes({ state }: LocalServer) {
  return new Hono<ApiEnv>()
    .post('/ads/attempts', async (c) => {
      const user = requireUser(c);
      textField(await bodyOf(c), 'unit_id', 100);
      if (nextAdAt(state, user.id) > now(state)) {
        refuse(422, 'UNPROCESSABLE_ENTITY', 'The next ad comes later.');
      }
      // Numbers run 1, 2, 3 across all users. Rows must stay in place: after a deletion the count
      // would yield a number already taken, and the new attempt would overwrite that row.
      const attempt_number = String(Object.keys(state.ad_attempts).length + 1);
      state.ad_attempts[attempt_number] = { user_id: user.id, created_at: timestamp(state) };
      return sendItem(c, { attempt_number });
    })
    .get('/ads/attempts/:number', (c) => {
      const attempt = rowOf(state.ad_attempts, c.req.param('number'));
      // Somebody else's attempt gets the same 404 as one that does not exist.
      if (attempt?.user_id !== requireUser(c).id) notFound('attempt');
      return sendItem(c, shown(state, attempt));
    })
    .post('/ads/confirmations', withoutSignIn, async (c) => {
      const body = await bodyOf(c);
      const number = textField(body, 'attempt_number', 20);
      const attempt = rowOf(state.ad_attempts, number);
      // `textField` returns a string or throws, so the undefined `user_id` of an unknown attempt
      // can never match.
      if (attempt?.user_id !== textField(body, 'user_id', 100)) notFound('attempt');
      // A repeated confirmation succeeds without paying again or moving the time from which the
      // cool-down counts.
      if (attempt.confirmed_at) return sendSuccess(c);
      attempt.confirmed_at = timestamp(state);
      credit(state, attempt.user_id, {
        currency: AD_REWARD.currency,
        name: 'Watched an ad',
        amount: AD_REWARD.amount,
        expired_at: new Date(now(state) + AD_REWARD.lastsSeconds * 1000).toISOString(),
        once: `ad ${number}`,
      });
      return sendSuccess(c);
    });
}
