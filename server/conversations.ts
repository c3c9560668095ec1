/*
 * Serves a user's conversations with characters, from opening one to deleting it. The handlers
 * share the state object of the server: a conversation is a row in state.conversations, while its
 * messages and counters are reached through the conversation store by id. Opening a conversation
 * checks the chat and the persona first, then stores the row, counts it and copies in the chat's
 * opening messages. The routes for a single conversation go through requireConversation before
 * they read or change anything. Importing the module also registers the talks that belong to the
 * made-up past.
 */
import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';

import { isUnpublished } from '@/chat/chatRecords';

import { affectionHistoryOf } from './affection';
import {
  type ApiEnv,
  badRequest,
  bodyOf,
  requireUser,
  sendItem,
  sendItems,
  sendPage,
  sendSuccess,
  textField,
} from './answers';
import { requireChat } from './chatCatalogue';
import { timestamp } from './clock';
import {
  addMessage,
  conversationFor,
  type ConversationRow,
  conversationsOf,
  countTalk,
  messagesOf,
  removeMessage,
  requireConversation,
  RESPONSE_MODES,
} from './conversationStore';
import { addToPast } from './past';
import { personaOf, requirePersona } from './personas';
import { pastTalks } from './seed/past/talks';
import { writeTalk } from './seed/past/writeTalk';
import type { LocalServer } from './server';

// Runs as the module is loaded, so importing it is enough to register the callback. The talks are
// written in the order of pastTalks, one after the other.
addToPast('conversations', (past) => pastTalks.forEach((talk) => writeTalk(past, talk)));

/**
 * Builds a new router around the given server's state. The handlers close over that one object, so
 * a row changed in one request is what the next request finds.
 */
export function conversationRoutes({ state }: LocalServer) {
  return new Hono<ApiEnv>()
    .get('/conversations', (c) => {
      // Without the parameter this is undefined and nothing is filtered; "a,b" gives two ids. An
      // empty parameter is something else: splitting it gives one empty id, so the filter does
      // apply. The parts are not trimmed, so a space after a comma becomes part of the id.
      const chatIds = c.req.query('chat_ids')?.split(',');
      // Filtering comes before paging, so that the pages are cut from the matching conversations
      // and not from the whole list.
      const conversations = conversationsOf(state, requireUser(c).id).filter(
        ({ chat }) => !chatIds || chatIds.includes(chat.id),
      );
      return sendPage(c, conversations);
    })
    .post('/conversations', async (c) => {
      // The user is settled before the body is read; requireChat and requirePersona below both
      // need to know who asks.
      const user = requireUser(c);
      const body = await bodyOf(c);
      const chat = requireChat(state, user, textField(body, 'chat_id', 100));
      // Finding the chat is not enough, since it may be one that is not published yet. The check
      // stands before the first write, so a refusal leaves neither a row nor a raised count
      // behind.
      if (isUnpublished(chat)) badRequest('This chat is not available yet.');
      // One field serves two sources. An id equal to that of the chat's own persona takes that
      // persona as it is; any other id is looked up among the personas through requirePersona and
      // then converted by personaOf.
      const personaId = textField(body, 'persona_id', 100);
      // Some authors have written the role that one plays with their character.
      const persona =
        chat.persona?.id === personaId
          ? chat.persona
          : personaOf(requirePersona(state, user, personaId));
      // The row keeps the persona itself and not its id. Where the chat brings the role, that is
      // the very object which the chat holds, so changing it in place would show in both. A
      // missing name becomes an empty one, while a name that is sent goes through textField. The
      // obtained_at list is made anew for each row, so conversations do not share it.
      const conversation: ConversationRow = {
        id: randomUUID(),
        user_id: user.id,
        chat_id: chat.id,
        name: 'name' in body ? textField(body, 'name', 100) : '',
        persona,
        response_mode: 'basic',
        affection: { stage: 0, rate: 0, obtained_at: [] },
        created_at: timestamp(state),
      };
      // Stored before the messages are added: addMessage is handed the id alone, so the row has to
      // be in the state by then.
      state.conversations[conversation.id] = conversation;
      // Counted for the chat, not for the user. The delete route makes no such call.
      countTalk(state, chat.id, 'conversation_count');
      // A chat without opening messages gives an empty conversation. The order of the chat's
      // messages is the order in which they are added.
      for (const { role, content } of chat.messages ?? []) {
        // Role and content alone are handed on, with a status of the conversation's own. As they
        // start out as "active", the active-messages route finds nothing to change in them.
        addMessage(state, conversation.id, { role, content, status: 'active' });
      }
      // Put together last, so that conversationFor works on a state that already holds the opening
      // messages.
      return sendItem(c, conversationFor(state, conversation));
    })
    .get('/conversations/:id', (c) =>
      sendItem(c, conversationFor(state, requireConversation(state, c))),
    )
    .put('/conversations/:id', async (c) => {
      // Looked up before the body is read, so an unknown conversation is answered as such whatever
      // was sent along.
      const conversation = requireConversation(state, c);
      const { response_mode } = await bodyOf(c);
      // Taking the mode from the list instead of from the body turns an unknown value into a typed
      // one. The comparison is strict, so a missing field, a number or a different spelling finds
      // nothing and gives undefined.
      const mode = RESPONSE_MODES.find((each) => each.mode === response_mode)?.mode;
      // The assignment below relies on badRequest not returning; otherwise an undefined mode would
      // reach the row.
      if (!mode) badRequest('There is no such response mode.');
      // The row is changed in place and needs no storing. Other fields of the body are ignored, so
      // this route cannot rename a conversation or change its persona.
      conversation.response_mode = mode;
      return sendItem(c, conversationFor(state, conversation));
    })
    .delete('/conversations/:id', (c) => {
      const { id } = requireConversation(state, c);
      // The messages go first, while the conversation that they are found by still exists.
      // Deleting the row alone would leave them in the state with nothing that leads to them.
      for (const message of messagesOf(state, id)) removeMessage(state, message.id);
      delete state.conversations[id];
      return sendSuccess(c);
    })
    .put('/conversations/:id/active-messages', (c) => {
      for (const message of messagesOf(state, requireConversation(state, c).id)) {
        // Messages of any other status stay as they are. A second call finds nothing left to
        // change, so repeating the request does no harm.
        if (message.status === 'completed') message.status = 'active';
      }
      return sendSuccess(c);
    })
    .get('/conversations/:id/affection-histories', (c) =>
      sendItems(
        c,
        affectionHistoryOf(requireConversation(state, c).affection, requireUser(c).language_code),
      ),
    );
}
