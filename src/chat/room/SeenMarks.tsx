import { useEffect, useRef } from 'react';

import { conversationKeys, usePutConversationsActiveMessages } from '@/chat/conversationQueries';
import { isPending } from '@/chat/messageHistory';
import { useGetConversationMessages } from '@/chat/messageQueries';
import { isStreaming, whenQuiet } from '@/chat/stream/streamingState';
import { authKeys } from '@/core/auth/authQueries';
import { queryClient } from '@/core/network/queryClient';

/** How long a finished reply must be there to count as seen. */
const SEEN_DELAY = 1000;

/** Brings the unread marks up to date for a user who leaves, perhaps before the reply has come. */
async function refreshMarks(conversationId: string): Promise<void> {
  void queryClient.invalidateQueries({ queryKey: authKeys.userInfo });
  if (!isStreaming(conversationId)) return;
  await whenQuiet(conversationId);
  void queryClient.invalidateQueries({ queryKey: authKeys.userInfo });
  void queryClient.invalidateQueries({ queryKey: conversationKeys.lists });
}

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
      hasWritten.current = false;
      confirmSeen({ conversation_id: conversationId });
    }, SEEN_DELAY);
    return () => clearTimeout(timer);
  }, [confirmSeen, conversationId, isWriting]);

  useEffect(() => () => void refreshMarks(conversationId), [conversationId]);
  return null;
}
