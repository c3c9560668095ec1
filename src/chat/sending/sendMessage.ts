import { returnChatInput } from '@/chat/composer/chatInput';
import { ConversationApi } from '@/chat/ConversationApi';
import {
  type ConversationMessage,
  MessageContentType,
  MessageRole,
} from '@/chat/conversationRecords';
import { refreshChatLists } from '@/chat/conversationQueries';
import { cachedMessages, editMessages, refreshMessages } from '@/chat/messageQueries';
import { tellRoom } from '@/chat/roomEvents';
import { followReply } from '@/chat/stream/followReply';
import { endShownReveals } from '@/chat/stream/reveal';
import { whileStreaming } from '@/chat/stream/streamingState';
import { currentSession } from '@/core/auth/session';
import { entryStore } from '@/core/entryStore';
import { refreshBalances } from '@/wallet/pointQueries';

import { newMessage, pendingReply } from './newMessage';
import { findObstacle } from './obstacle';
import { statusOf, tellFailure } from './tellFailure';

/** A longer message costs extra. */
export const LONG_MESSAGE = 1000;

/** By conversation id: the message on its way to the server. */
export const outgoingMessages = entryStore<ConversationMessage>();

/** By conversation id: a message whose post got no answer, so that the server may have it. */
const doubtfulMessages = entryStore<ConversationMessage>();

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

async function post(message: ConversationMessage): Promise<void> {
  const { conversation_id: conversationId, content, parent_message_id } = message;
  const answer = await ConversationApi.postConversationMessage(conversationId, {
    is_extended_content: content.length > LONG_MESSAGE,
    parent_message_id,
    message: { role: MessageRole.user, content, content_type: MessageContentType.text },
  });

  const sent = { ...message, id: answer.id };
  const reply = pendingReply(sent, answer.response_message.id);
  const replaced = [message.id, sent.id, reply.id];
  firstIds.set(sent.id, message.id);
  editMessages(conversationId, (messages) => [
    reply,
    sent,
    ...messages.filter(({ id }) => !replaced.includes(id)),
  ]);
  followReply(conversationId, reply.id);
  refreshBalances();
  refreshChatLists(conversationId);
}

/** Settles whether the doubtful message has arrived; fails while the server cannot be asked. */
async function findArrived(conversationId: string): Promise<ConversationMessage | undefined> {
  const message = doubtfulMessages.get(conversationId);
  if (!message) return undefined;
  await refreshMessages(conversationId);
  doubtfulMessages.set(conversationId, undefined);
  return findDelivered(cachedMessages(conversationId), message);
}

async function postOnce(message: ConversationMessage): Promise<void> {
  const { conversation_id: conversationId, content } = message;
  const arrived = await findArrived(conversationId);
  if (!arrived) await post(message);
  else if (arrived.content !== content) returnChatInput(conversationId, content);
}

async function takeBack(message: ConversationMessage, error: unknown): Promise<void> {
  const { id: messageId, conversation_id: conversationId, content } = message;
  if (statusOf(error) === undefined) {
    doubtfulMessages.set(conversationId, message);
    if (await findArrived(conversationId).catch(() => undefined)) return;
  }
  tellFailure(error, conversationId);
  const isKept = cachedMessages(conversationId).some(({ id }) => id === messageId);
  if (!isKept) returnChatInput(conversationId, content);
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
    try {
      await postOnce(message);
    } catch (error) {
      if (session === currentSession()) await takeBack(message, error);
    }
  });
  outgoingMessages.set(conversationId, undefined);
}

/** False when the text cannot be sent now; it then stays where it is. */
export function sendMessage(conversationId: string, content: string): boolean {
  const obstacle = findObstacle(conversationId);
  if (obstacle === 'failure') tellRoom(conversationId, 'refused');
  if (obstacle) return false;
  const messages = cachedMessages(conversationId);
  endShownReveals(messages);
  void deliver(newMessage(conversationId, messages[0], { content }));
  tellRoom(conversationId, 'sent');
  return true;
}
