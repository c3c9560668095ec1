/*
 * Rewinds a conversation, corrects a message or rates one: the server is asked first, then the
 * messages cached on the device are edited to match. Rewinding and correcting go through `change`,
 * which settles a failed request by looking at refreshed messages.
 */
import { setChatInput } from '@/chat/composer/chatInput';
import { ConversationApi } from '@/chat/ConversationApi';
import { type ConversationMessage, MessageRole } from '@/chat/conversationRecords';
import {
  cachedMessages,
  editMessages,
  refreshMessages,
  refreshMessagesLater,
} from '@/chat/messageQueries';
import { logFailure } from '@/core/network/logFailure';

type Messages = readonly ConversationMessage[];

/** A change whose answer got lost can't be asked for again: the messages show whether it was made. */
async function change<T>(
  what: string,
  conversationId: string,
  ask: () => Promise<T>,
  isDone: (messages: Messages) => boolean,
): Promise<T | undefined> {
  try {
    return await ask();
  } catch (error) {
    logFailure(what, error);
    // If the refresh fails too, its own error reaches the caller and the change stays undecided.
    await refreshMessages(conversationId);
    if (!isDone(cachedMessages(conversationId))) throw error;
    return undefined;
  }
}

/** Takes the conversation back to a message: a reply stays, the user's own words can be changed. */
export async function rewindTo(message: ConversationMessage): Promise<void> {
  const { conversation_id: conversationId, id, role, content } = message;
  const isOwn = role === MessageRole.user;
  const messages = cachedMessages(conversationId);
  // The oldest message to be erased. In [c, b, a], newest first, rewinding to a reply b erases c;
  // if b is the user's own, b goes as well.
  const first = isOwn ? message : messages[messages.findIndex((each) => each.id === id) - 1];
  // Nothing is newer than the reply, or it is no longer loaded.
  if (!first) return;

  await change(
    'Rewinding failed',
    conversationId,
    () => ConversationApi.postRewind(conversationId, first.id),
    (now) => !now.some((each) => each.id === first.id),
  );
  // After a refresh `first` may already be gone: −1 + 1 gives 0, and the whole list stays.
  editMessages(conversationId, (now) =>
    now.slice(now.findIndex((each) => each.id === first.id) + 1),
  );
  if (isOwn) setChatInput(conversationId, content);
  refreshMessagesLater(conversationId);
}

/** Corrects the words of one message; it has another id from then on. */
export async function correctMessage(message: ConversationMessage, content: string): Promise<void> {
  const { conversation_id: conversationId, id, role, parent_message_id: parentId } = message;
  const answer = await change(
    'Editing a message failed',
    conversationId,
    () => ConversationApi.putConversationMessage(conversationId, id, content),
    (now) =>
      now.some(
        (each) =>
          each.id !== id &&
          each.role === role &&
          each.parent_message_id === parentId &&
          each.content === content,
      ),
  );
  // The answer was lost but the correction was found, so the refreshed list already holds it.
  if (!answer) return;
  const corrected = { id: answer.item.id, content };
  editMessages(conversationId, (now) =>
    now.map((each) => (each.id === id ? { ...each, ...corrected } : each)),
  );
}

/**
 * A failed request leaves the cached score untouched and rejects, which `MessageRating` relies on
 * to withdraw the choice.
 */
export async function rateMessage(message: ConversationMessage, score: number): Promise<void> {
  const { conversation_id: conversationId, id } = message;
  await ConversationApi.postConversationMessageScore(conversationId, id, score);
  editMessages(conversationId, (now) =>
    now.map((each) => (each.id === id ? { ...each, score } : each)),
  );
}
