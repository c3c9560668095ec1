/*
 * Answers a request for guides to a conversation with one suggested message per style, made from
 * its chat and the messages so far.
 */
import { Hono } from 'hono';

import { ConversationGuideStyleV1 } from '@/chat/conversationRecords';

import { type ApiEnv, badRequest, notFound, sendItems } from './answers';
import { messagesOf, requireConversation } from './conversationStore';
import { rowOf } from './json';
import { suggestMessage } from './replies/suggest';
import type { LocalServer } from './server';

const STYLES = Object.values(ConversationGuideStyleV1);

/** What the user could answer, in each style that was asked for. */
export function guideRoutes(server: LocalServer) {
  return new Hono<ApiEnv>().get('/v1/conversations/:id/guides', (c) => {
    const { id, chat_id } = requireConversation(server.state, c);
    const chat = rowOf(server.state.chats, chat_id) ?? notFound('chat');
    const wanted = c.req.queries('style') ?? [];
    // Going through the known styles drops unknown and repeated values, and the answer keeps the
    // order of STYLES, not of the query.
    const styles = STYLES.filter((style) => wanted.includes(style));
    // Also reached when styles were named but none of them is known.
    if (styles.length === 0) badRequest('Ask for at least one style.');
    const messages = messagesOf(server.state, id);
    const items = styles.map((style) => ({
      style,
      messages: [{ content: suggestMessage(chat, style, messages, server.random) }],
    }));
    return sendItems(c, items);
  });
}
