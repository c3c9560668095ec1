import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';

import { affectionHistoryOf } from './affection';
import { type ApiEnv, bodyOf, cursorPage, refuse, requireUser, textField } from './answers';
import { requireChat } from './chatCatalogue';
import {
  addMessage,
  conversationFor,
  conversationsOf,
  messagesOf,
  removeMessage,
  requireConversation,
  RESPONSE_MODES,
} from './conversationStore';
import { personaOf, requirePersona } from './personas';
import type { ConversationRow } from './records';
import type { LocalServer } from './server';

export function conversationRoutes({ state }: LocalServer) {
  return new Hono<ApiEnv>()
    .get('/conversations', (c) => {
      const chatIds = c.req.query('chat_ids')?.split(',');
      const conversations = conversationsOf(state, requireUser(c).id).filter(
        ({ chat }) => !chatIds || chatIds.includes(chat.id),
      );
      return c.json(cursorPage(c, conversations));
    })
    .post('/conversations', async (c) => {
      const user = requireUser(c);
      const body = await bodyOf(c);
      const chat = requireChat(state, user, textField(body, 'chat_id', 100));
      const persona = requirePersona(state, user, textField(body, 'persona_id', 100));
      const conversation: ConversationRow = {
        id: randomUUID(),
        user_id: user.id,
        chat_id: chat.id,
        name: textField(body, 'name', 100),
        persona: personaOf(persona),
        response_mode: 'basic',
        affection: { stage: 0, rate: 0, obtained_at: [] },
        created_at: new Date().toISOString(),
      };
      state.conversations[conversation.id] = conversation;
      for (const { role, content } of chat.messages ?? []) {
        addMessage(state, conversation.id, { role, content, status: 'active' });
      }
      return c.json({ item: conversationFor(state, conversation) });
    })
    .get('/conversations/:id', (c) =>
      c.json({ item: conversationFor(state, requireConversation(state, c)) }),
    )
    .put('/conversations/:id', async (c) => {
      const conversation = requireConversation(state, c);
      const { response_mode } = await bodyOf(c);
      const mode = RESPONSE_MODES.find((each) => each.mode === response_mode)?.mode;
      if (!mode) refuse(400, 'BAD_REQUEST', 'There is no such response mode.');
      conversation.response_mode = mode;
      return c.json({ item: conversationFor(state, conversation) });
    })
    .delete('/conversations/:id', (c) => {
      const { id } = requireConversation(state, c);
      for (const message of messagesOf(state, id)) removeMessage(state, message.id);
      delete state.conversations[id];
      return c.json({ success: true });
    })
    .put('/conversations/:id/active-messages', (c) => {
      for (const message of messagesOf(state, requireConversation(state, c).id)) {
        if (message.status === 'completed') message.status = 'active';
      }
      return c.json({ success: true });
    })
    .get('/conversations/:id/affection-histories', (c) =>
      c.json({ items: affectionHistoryOf(requireConversation(state, c).affection) }),
    );
}
