/*
 * Replaces the newest reply with another version. The reply and the user's message are picked from
 * the cached list, the request goes through askOnce, and the old reply gives way to a pending one
 * that is followed until it is written. A request that broke off is judged by the list itself, and
 * a real failure is told to the user.
 */
import { ConversationApi } from '@/chat/ConversationApi';
import {
  type ConversationMessage,
  type ConversationRegenerateReason,
  MessageRole,
} from '@/chat/conversationRecords';
import { isPending, isReply } from '@/chat/messageHistory';
import { cachedMessages, editMessages, refreshMessagesLater } from '@/chat/messageQueries';
import { followReply } from '@/chat/stream/followReply';
import { endReveal } from '@/chat/stream/reveal';
import { isStreaming, whileStreaming } from '@/chat/stream/streamingState';
import { currentSession } from '@/core/auth/session';
import { failureOf } from '@/core/network/failure';
import { refreshBalances } from '@/wallet/pointQueries';

import { askOnce } from './doubt';
import { pendingReply } from './newMessage';
import { tellFailure } from './tellFailure';

/** The newest reply and the newest message of the user, unless something is under way. */
export function findRegenerable(conversationId: string) {
  const messages = cachedMessages(conversationId);
  if (isStreaming(conversationId) || messages.some(isPending)) return undefined;
  const reply = messages.find(isReply);
  const parent = messages.find(({ role }) => role === MessageRole.user);
  // Both are needed: a greeting with no message of the user gives undefined.
  return reply && parent && { reply, parent };
}

/** Asks for another version of the newest reply. */
export async function regenerateReply(
  conversationId: string,
  reason: ConversationRegenerateReason,
): Promise<void> {
  const found = findRegenerable(conversationId);
  if (!found) return;
  const { reply, parent } = found;
  const session = currentSession();
  const ask = async () => {
    const { response_message } = await ConversationApi.postConversationRegenerate(
      conversationId,
      parent.id,
      { reason, retry_message_id: reply.id },
    );
    return response_message.id;
  };
  // Tells askOnce after a broken request whether it worked: once the old reply's id has left the
  // list, the new version is under way.
  const isBegun = (messages: readonly ConversationMessage[]) =>
    !messages.some(({ id }) => id === reply.id);

  await whileStreaming(conversationId, async () => {
    try {
      const nextId = await askOnce(conversationId, ask, isBegun);
      endReveal(reply.id);
      // Undefined means that the answer was lost but the list proved the request done; the list
      // was just read again and needs no edit.
      if (nextId !== undefined) {
        // A refresh may have brought the new id in already, so it is filtered out before the swap.
        // With b new and a old, [b, a, question] becomes [a, question] and then [b, question], not
        // b twice.
        const next = pendingReply(parent, nextId);
        editMessages(conversationId, (now) =>
          now.filter(({ id }) => id !== nextId).map((old) => (old.id === reply.id ? next : old)),
        );
      }
      // Looked up in the list rather than taken from nextId, so that it also works when the answer
      // was lost. A reply that is already complete needs no following.
      const pending = cachedMessages(conversationId).find(isPending);
      if (pending) followReply(conversationId, pending.id);
      refreshBalances();
    } catch (error) {
      // After a change of session the failure belongs to the earlier one, and the current user is
      // not told of it.
      if (session !== currentSession()) return;
      tellFailure(error, conversationId);
      // It may have been replaced or removed on another device.
      if (failureOf(error).kind === 'refused') refreshMessagesLater(conversationId);
    }
  });
}
