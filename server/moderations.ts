/*
 * Takes reports from signed-in users, checks that each has its types and a target, and keeps them
 * under random ids in a state slice declared here.
 */
import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';

import {
  type ApiEnv,
  badRequest,
  bodyOf,
  notFound,
  requireUser,
  sendSuccess,
  textField,
} from './answers';
import { timestamp } from './clock';
import { rowOf } from './json';
import type { LocalServer } from './server';
import { declareSlice } from './state';

declare module './state' {
  interface State {
    /** Reports of unfit content. */
    moderations: Record<string, Record<string, unknown>>;
  }
}
declareSlice('moderations', () => ({}));

/**
 * Order is precedence: when a report fills several of these, the first one counts as its target.
 */
const TARGETS = [
  'reported_target_id',
  'reported_conversation_message_id',
  'reported_character_id',
  'reported_creator_id',
];

/** Reports of content that should not be there. */
export function moderationRoutes({ state }: LocalServer) {
  return new Hono<ApiEnv>().post('/moderations', async (c) => {
    const user = requireUser(c);
    const report = await bodyOf(c);
    textField(report, 'type', 100);
    textField(report, 'report_type', 100);
    // Empty and null fields are passed over; a filled one that is no text, such as 7, is picked
    // and then refused.
    const target = TARGETS.map((name) => report[name]).find(Boolean);
    if (typeof target !== 'string') badRequest('A report names what it is about.');
    if (report.type === 'chat' && !rowOf(state.chats, target)) notFound('chat');
    // The server's own fields come after the spread, so a body cannot claim another user or time.
    state.moderations[randomUUID()] = {
      ...report,
      user_id: user.id,
      created_at: timestamp(state),
    };
    return sendSuccess(c);
  });
}
