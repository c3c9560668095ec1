/*
 * Renders nothing and reports a conversation as seen at up to three moments: when it mounts, a
 * second after a pending reply has settled, and when it unmounts. The ref that remembers a pending
 * reply ties the last two together: whichever comes first does the confirming.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { ConversationApi } from '@/chat/ConversationApi';
import { conversationKeys, usePutConversationsActiveMessages } from '@/chat/conversationQueries';
import { isPending } from '@/chat/messageHistory';
import { useGetConversationMessages } from '@/chat/messageQueries';
import { isStreaming, whenQuiet } from '@/chat/stream/streamingState';
import { authKeys } from '@/core/auth/authQueries';
import { queryClient } from '@/core/network/queryClient';

/** How long a finished reply must be there to count as seen. */
const SEEN_DELAY = 1000;

/** Tells the server what the user has seen. */
export function SeenMarks({ conversationId }: { conversationId: string }) {
  const { mutate: confirmSeen } = usePutConversationsActiveMessages();
  const { messages } = useGetConversationMessages(conversationId);
  const isWriting = messages?.some(isPending) ?? false;
  const hasWritten = useRef(false);

  useEffect(() => confirmSeen({ conversation_id: conversationId }), [confirmSeen, conversationId]);
  useEffect(() => {
    if (isWriting) hasWritten.current = true;
    if (isWriting || !hasWritten.current) return;
    const timer = setTimeout(() => {
      // Reset so that leaving afterwards does not confirm the same reply again.
      hasWritten.current = false;
      confirmSeen({ conversation_id: conversationId });
    }, SEEN_DELAY);
    // A reply that turns pending within the second cancels the timer. The ref stays true, so the
    // wait starts anew once that reply is done.
    return () => clearTimeout(timer);
  }, [confirmSeen, conversationId, isWriting]);

  /** The user may leave right after the last word, or before the reply has come. */
  const leave = useEffectEvent(async () => {
    const isSeen = hasWritten.current && !isWriting;
    const isLate = !isSeen && isStreaming(conversationId);
    // Awaited before the invalidations below, so that the refetched marks already count this reply
    // as seen.
    if (isSeen) await ConversationApi.putConversationsActiveMessages(conversationId);
    if (isLate) await whenQuiet(conversationId);
    void queryClient.invalidateQueries({ queryKey: authKeys.userInfo });
    if (isSeen || isLate) void queryClient.invalidateQueries({ queryKey: conversationKeys.lists });
  });
  useEffect(() => () => void leave().catch(() => undefined), []);
  return null;
}
