/*
 * Stores what users say in `state.feedbacks` and lets them rewrite the text later. A body with a
 * boolean `is_liked` is taken as it comes; any other must concern a message in one of the user's
 * own conversations.
 */
import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';

import {
  type ApiEnv,
  badRequest,
  bodyOf,
  notFound,
  requireUser,
  sendItem,
  textField,
} from './answers';
import { timestamp } from './clock';
import { type JsonRecord, rowOf } from './json';
import type { LocalServer } from './server';
import { declareSlice } from './state';

/**
 * Further fields of the posted body are kept too.
 */
interface FeedbackRow extends JsonRecord {
  id: string;
  user_id: string;
  created_at: string;
}

declare module './state' {
  interface State {
    /** What users think of the app, and of single messages. */
    feedbacks: Record<string, FeedbackRow>;
  }
}
declareSlice('feedbacks', () => ({}));

export function feedbackRoutes({ state }: LocalServer) {
  return new Hono<ApiEnv>()
    .get('/user/feedback/check', (c) => {
      const { id } = requireUser(c);
      // Compares with undefined, so a dislike (`false`) counts as an answer too. The route sends
      // true while there is none.
      const hasSaid = Object.values(state.feedbacks).some(
        ({ user_id, is_liked }) => user_id === id && is_liked !== undefined,
      );
      return sendItem(c, !hasSaid);
    })
    .post('/user/feedbacks', async (c) => {
      const { id: user_id } = requireUser(c);
      const body = await bodyOf(c);
      if (typeof body.is_liked !== 'boolean') {
        // Called for its check alone; the value is not used.
        textField(body, 'content');
        const message = rowOf(state.messages, textField(body, 'conversation_message_id', 100));
        const conversation = message && rowOf(state.conversations, message.conversation_id);
        // An unknown message and somebody else's get the same answer.
        if (conversation?.user_id !== user_id) notFound('message');
        if (!Array.isArray(body.tags)) badRequest('"tags" must be a list.');
      }
      // The server's fields come after the spread, so they replace any `id`, `user_id` or
      // `created_at` in the body.
      const row = { ...body, id: randomUUID(), user_id, created_at: timestamp(state) };
      state.feedbacks[row.id] = row;
      return sendItem(c, row);
    })
    .put('/user/feedbacks/:id', async (c) => {
      const row = rowOf(state.feedbacks, c.req.param('id'));
      if (row?.user_id !== requireUser(c).id) notFound('feedback');
      row.content = textField(await bodyOf(c), 'content');
      return sendItem(c, row);
    });
}
