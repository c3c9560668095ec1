import { ConversationApi } from '@/chat/ConversationApi';
import {
  type ConversationRegenerateReason,
  MessageRole,
  MessageType,
} from '@/chat/conversationRecords';
import { isPending } from '@/chat/messageHistory';
import { cachedMessages, editMessages, refreshMessages } from '@/chat/messageQueries';
import { followReply } from '@/chat/stream/followReply';
import { endReveal } from '@/chat/stream/reveal';
import { isStreaming, whileStreaming } from '@/chat/stream/streamingState';
import { currentSession } from '@/core/auth/session';
import { refreshBalances } from '@/wallet/pointQueries';

import { pendingReply } from './newMessage';
import { statusOf, tellFailure } from './tellFailure';

/** The newest reply and the message it answers, unless something is under way. */
export function findRegenerable(conversationId: string) {
  const messages = cachedMessages(conversationId);
  if (isStreaming(conversationId) || messages.some(isPending)) return undefined;
  const [reply, parent] = messages.filter(({ type }) => type === MessageType.CONVERSATION);
  const isReply = reply?.role === MessageRole.assistant && parent?.role === MessageRole.user;
  return isReply ? { reply, parent } : undefined;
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

  await whileStreaming(conversationId, async () => {
    try {
      const answer = await ConversationApi.postConversationRegenerate(conversationId, parent.id, {
        reason,
        retry_message_id: reply.id,
      });
      const next = pendingReply(parent, answer.response_message.id);
      endReveal(reply.id);
      editMessages(conversationId, (now) =>
        now.filter(({ id }) => id !== next.id).map((old) => (old.id === reply.id ? next : old)),
      );
      followReply(conversationId, next.id);
      refreshBalances();
    } catch (error) {
      if (session !== currentSession()) return;
      tellFailure(error, conversationId);
      // Without an answer the server may have begun all the same.
      if (statusOf(error) === undefined)
        await refreshMessages(conversationId).catch(() => undefined);
    }
  });
}
