/*
 * Reads and switches a user's choices about notices. A user without a stored row gets the starting
 * choices, computed on each request; the first successful change stores a full row under the
 * user's id.
 */
import { Hono } from 'hono';

import type { ConsentChannel, ConsentTopic, UserConsent } from '@/profiles/consentRecords';

import { type ApiEnv, badRequest, bodyOf, requireUser, sendItem } from './answers';
import { isRecord, rowOf } from './json';
import type { LocalServer } from './server';
import { declareSlice } from './state';

declare module './state' {
  interface State {
    /** What each user wants to hear of; those who never chose have no row. */
    consents: Record<string, UserConsent>;
  }
}
declareSlice('consents', () => ({}));

/**
 * Each name becomes a topic such as `activity_like` with `app_push` as its one channel, so
 * switching `email` there is refused.
 */
const ACTIVITIES = ['message', 'like', 'comment', 'follow', 'following_content'] as const;

/** Everyone starts with news of what happens to them, and without advertising. */
function startingConsent(): UserConsent {
  return {
    notice: { email: { consent: true }, app_push: { consent: true } },
    promotion: { email: { consent: false }, app_push: { consent: false } },
    ...Object.fromEntries(
      ACTIVITIES.map((name) => [`activity_${name}`, { app_push: { consent: true } }]),
    ),
  };
}

/** Which notices a user agrees to get, and how. */
export function consentRoutes({ state }: LocalServer) {
  return new Hono<ApiEnv>()
    .get('/user/consent', (c) =>
      sendItem(c, rowOf(state.consents, requireUser(c).id) ?? startingConsent()),
    )
    .post('/user/consent', async (c) => {
      const { id } = requireUser(c);
      // The change is made on a copy that replaces the row at the end.
      const consent = structuredClone(rowOf(state.consents, id) ?? startingConsent());
      // {"promotion": {"email": true}} gives topic "promotion", channel "email" and value true.
      // The defaults let an empty body through to the check below, which refuses it.
      const [[topic, change] = [], ...others] = Object.entries(await bodyOf(c));
      const [[channel, value] = [], ...more] = Object.entries(isRecord(change) ? change : {});
      const known = rowOf(consent, topic ?? '');
      // Both names must exist already, so a request cannot add a topic or a channel.
      if (!known || !rowOf(known, channel ?? '') || typeof value !== 'boolean') {
        badRequest('Name one topic, one of its channels, and true or false.');
      }
      if (others.length + more.length > 0) badRequest('One switch at a time.');
      known[channel as ConsentChannel] = { consent: value };
      consent[topic as ConsentTopic] = known;
      state.consents[id] = consent;
      return sendItem(c, consent);
    });
}
