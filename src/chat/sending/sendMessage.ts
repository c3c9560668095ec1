import { returnChatInput } from '@/chat/composer/chatInput';
import { ConversationApi } from '@/chat/ConversationApi';
import {
  type ConversationMessage,
  MessageContentType,
  MessageRole,
} from '@/chat/conversationRecords';
import { refreshChatLists } from '@/chat/conversationQueries';
import { isPending } from '@/chat/messageHistory';
import { cachedMessages, editMessages, refreshMessages } from '@/chat/messageQueries';
import { tellRoom } from '@/chat/roomEvents';
import { followReply } from '@/chat/stream/followReply';
import { endShownReveals } from '@/chat/stream/reveal';
import { whileStreaming } from '@/chat/stream/streamingState';
import { currentSession } from '@/core/auth/session';
import { entryStore } from '@/core/entryStore';
import { failureOf } from '@/core/network/failure';
import { refreshBalances } from '@/wallet/pointQueries';

import { askOnce } from './doubt';
import { newMessage, pendingReply } from './newMessage';
import { findObstacle } from './obstacle';
import { tellFailure } from './tellFailure';

/** A longer message costs extra. */
export const LONG_MESSAGE = 1000;

/** By conversation id: the message on its way to the server. */
export const outgoingMessages = entryStore<ConversationMessage>();

/** By the server's id: the id under which a message was first shown. */
const firstIds = entryStore<string>();

/** Stays the same while a message gets its id from the server. */
export function rowKey({ id }: ConversationMessage): string {
  return firstIds.get(id) ?? id;
}

/** Finds a sent message that the server has taken, under whatever id. */
export function findDelivered(messages: readonly ConversationMessage[], sent: ConversationMessage) {
  return messages.find(
    ({ role, content, parent_message_id }) =>
      role === MessageRole.user &&
      content === sent.content &&
      parent_message_id === sent.parent_message_id,
  );
}

/** Posts the message; without a result it has arrived all the same. */
function post(message: ConversationMessage) {
  const { conversation_id, content, parent_message_id } = message;
  const ask = async () => {
    const { id, response_message } = await ConversationApi.postConversationMessage(
      conversation_id,
      {
        is_extended_content: content.length > LONG_MESSAGE,
        parent_message_id,
        message: { role: MessageRole.user, content, content_type: MessageContentType.text },
      },
    );
    return { id, replyId: response_message.id };
  };
  const isAnswered = (messages: readonly ConversationMessage[]) => {
    const sent = findDelivered(messages, message);
    return sent !== undefined && sent !== messages[0];
  };
  return askOnce(conversation_id, ask, isAnswered);
}

/** Puts the message under its new id, with a place for its reply. */
function settle(message: ConversationMessage, id: string, replyId: string): void {
  const sent = { ...message, id };
  const reply = pendingReply(sent, replyId);
  const replaced = [message.id, id, replyId];
  firstIds.set(id, message.id);
  editMessages(message.conversation_id, (messages) => [
    reply,
    sent,
    ...messages.filter((each) => !replaced.includes(each.id)),
  ]);
}

/** By conversation id: the list is being read again, because the server has refused a message. */
const rereads = new Map<string, Promise<void>>();

function reread(conversationId: string): void {
  const reading = refreshMessages(conversationId)
    .catch(() => undefined)
    .finally(() => rereads.get(conversationId) === reading && rereads.delete(conversationId));
  rereads.set(conversationId, reading);
}

/** The newest message may have gone on another device: no other one can follow it then. */
async function withParent(message: ConversationMessage): Promise<ConversationMessage> {
  const { id, conversation_id, content } = message;
  const reading = rereads.get(conversation_id);
  if (!reading) return message;
  await reading;
  return newMessage(conversation_id, cachedMessages(conversation_id)[0], { id, content });
}

function giveBack(message: ConversationMessage, error: unknown): void {
  const { conversation_id: conversationId, content } = message;
  tellFailure(error, conversationId);
  if (failureOf(error).kind === 'refused') reread(conversationId);
  if (!findDelivered(cachedMessages(conversationId), message))
    returnChatInput(conversationId, content);
}

/**
 * Posts a message once, whatever happens to the room meanwhile. One that does not arrive goes back
 * to the composer.
 */
export async function deliver(message: ConversationMessage): Promise<void> {
  const conversationId = message.conversation_id;
  if (outgoingMessages.get(conversationId)) return;
  const session = currentSession();
  outgoingMessages.set(conversationId, message);
  await whileStreaming(conversationId, async () => {
    let current = message;
    try {
      current = await withParent(message);
      if (session !== currentSession()) return;
      outgoingMessages.set(conversationId, current);
      const answer = await post(current);
      if (answer) settle(current, answer.id, answer.replyId);
      const reply = cachedMessages(conversationId).find(isPending);
      if (reply) followReply(conversationId, reply.id);
      refreshBalances();
      refreshChatLists(conversationId);
    } catch (error) {
      if (session === currentSession()) giveBack(current, error);
    }
  });
  if (session === currentSession()) outgoingMessages.set(conversationId, undefined);
}

/** False when the text cannot be sent now; it then stays where it is. */
export function sendMessage(conversationId: string, content: string): boolean {
  if (findObstacle(conversationId)) {
    tellRoom(conversationId, 'refused');
    return false;
  }
  const messages = cachedMessages(conversationId);
  endShownReveals(messages);
  void deliver(newMessage(conversationId, messages[0], { content }));
  tellRoom(conversationId, 'sent');
  return true;
}
