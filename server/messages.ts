/*
 * Lists, sends, edits, rewinds and scores the messages of a conversation, and takes payment for
 * replies. Sending and retrying follow one path: check the request, pay, then start a reply and
 * return its id without waiting for the text. Checks and payment come first because a refusal must
 * leave the conversation unchanged. The order of messages rests on `seq`, and a reply is tied to
 * its question by `parent_message_id`; editing and rewinding have to keep both intact.
 */
import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';

import {
  type ApiContext,
  type ApiEnv,
  badRequest,
  bodyOf,
  requireUser,
  sendItem,
  sendPage,
  sendSuccess,
  textField,
} from './answers';
import {
  addMessage,
  type ConversationRow,
  messagesOf,
  removeMessage,
  requireConversation,
  requireMessage,
  RESPONSE_MODES,
} from './conversationStore';
import { isRecord } from './json';
import { balanceOf, charge, payKeps } from './ledger';
import { startReply } from './replyWriter';
import type { LocalServer } from './server';
import type { State } from './state';
import type { UserRow } from './users';

const MAX_LENGTH = 3000;

/** A longer message costs as much again. */
const LONG_MESSAGE = 1000;

/** A reply costs one free message; without any, the price of the conversation's mode. */
function payReply(
  state: State,
  user: UserRow,
  { response_mode }: ConversationRow,
  { isLong = false } = {},
): void {
  // A mode that is not in the list costs nothing.
  const price = RESPONSE_MODES.find(({ mode }) => mode === response_mode)?.required_point ?? 0;
  const isFree = user.is_free || balanceOf(state, user.id, 'message') > 0;
  // If the mode costs 10, a long message costs 10 keps with a free message left and 20 without; a
  // short one costs 0 or 10. Users with `is_free` still pay the part for length.
  payKeps(state, user, 'Message', (isFree ? 0 : price) + (isLong ? price : 0));
  // Comes after the keps, so a payment that is refused does not use up a free message.
  if (isFree && !user.is_free) {
    charge(state, user.id, { currency: 'message', name: 'Message', amount: 1 });
  }
}

export function messageRoutes(server: LocalServer) {
  const { state } = server;
  // The message is looked up within the conversation of the address, so an id from another
  // conversation does not match.
  const namedMessage = (c: ApiContext) =>
    requireMessage(state, requireConversation(state, c), c.req.param('messageId') ?? '');

  return new Hono<ApiEnv>()
    .get('/v1/conversations/:id/messages', (c) => {
      return sendPage(c, messagesOf(state, requireConversation(state, c).id).reverse());
    })
    .post('/v2/conversations/:id/messages', async (c) => {
      const conversation = requireConversation(state, c);
      const body = await bodyOf(c);
      const { message } = body;
      const parentId = textField(body, 'parent_message_id', 100);
      const content = isRecord(message) ? textField(message, 'content', MAX_LENGTH).trim() : '';
      if (content === '') badRequest('There is nothing to send.');
      const messages = messagesOf(state, conversation.id);
      // An empty parent id skips this check. A wrong one is refused before anything is paid.
      if (parentId) requireMessage(state, conversation, parentId);

      // The same words after the same message are the same message: its first answer got lost.
      const sent = messages.find(
        (each) =>
          each.role === 'user' && each.parent_message_id === parentId && each.content === content,
      );
      // Without `sent` no message matches. With both found, the ids of the first attempt are
      // returned and nothing is paid. If only the question exists, it is paid for and answered
      // below without being stored twice.
      const reply = messages.find((each) => sent && each.parent_message_id === sent.id);
      if (sent && reply) return sendItem(c, { id: sent.id, response_message: { id: reply.id } });

      payReply(state, requireUser(c), conversation, { isLong: content.length > LONG_MESSAGE });
      const { id } =
        sent ??
        addMessage(state, conversation.id, {
          role: 'user',
          status: 'active',
          content,
          parent_message_id: parentId,
        });
      const response = startReply(server, conversation, id);
      return sendItem(c, { id, response_message: { id: response.id } });
    })
    .post('/v2/conversations/:id/messages/:messageId/responses', async (c) => {
      const conversation = requireConversation(state, c);
      const question = namedMessage(c);
      const old = requireMessage(
        state,
        conversation,
        textField(await bodyOf(c), 'retry_message_id', 100),
      );
      // With the question at `seq` 4, an old reply must be the assistant's and have 5 or more.
      if (old.role !== 'assistant' || old.seq <= question.seq) {
        badRequest('This message has no such reply.');
      }
      // Replacing a failed reply is free. Any other retry costs the plain price, even when the
      // question was long, since `isLong` is not passed.
      if (old.status !== 'failed') payReply(state, requireUser(c), conversation);
      const response = startReply(server, conversation, question.id, old);
      return sendItem(c, { response_message: { id: response.id } });
    })
    .put('/conversations/:id/messages/:messageId', async (c) => {
      const message = namedMessage(c);
      const content = textField(await bodyOf(c), 'content', 10_000);
      removeMessage(state, message.id);
      const id = randomUUID();
      // The edited message gets a new id but keeps its `seq`, which rewinding and retrying
      // compare.
      state.messages[id] = { ...message, id, content };
      for (const each of messagesOf(state, message.conversation_id)) {
        // Replies still name the old id. Without this step they would lose their question, and
        // sending the same words again would not find the earlier answer.
        if (each.parent_message_id === message.id) each.parent_message_id = id;
      }
      return sendItem(c, { id });
    })
    .post('/conversations/:id/messages/:messageId/rewind', (c) => {
      const { conversation_id, seq } = namedMessage(c);
      for (const message of messagesOf(state, conversation_id)) {
        // The named message goes too: rewinding to 5 removes 5, 6 and 7 and keeps 4.
        if (message.seq >= seq) removeMessage(state, message.id);
      }
      return sendSuccess(c);
    })
    .post('/conversations/:id/messages/:messageId/score', async (c) => {
      const message = namedMessage(c);
      const { score } = await bodyOf(c);
      // `includes` compares strictly, so 2.5 and NaN are refused along with text.
      if (typeof score !== 'number' || ![0, 1, 2, 3, 4].includes(score)) {
        badRequest('"score" must be a whole number from 0 to 4.');
      }
      message.score = score;
      return sendSuccess(c);
    });
}
