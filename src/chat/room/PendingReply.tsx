import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect } from 'react';

import { isPending } from '@/chat/messageHistory';
import {
  cachedMessages,
  useFreshMessages,
  useGetConversationMessages,
} from '@/chat/messageQueries';
import { followReply, heedRecords } from '@/chat/stream/followReply';
import { endShownReveals } from '@/chat/stream/reveal';
import { useOnAppActive } from '@/core/device/appState';

/** A reply that was under way when the user came, or came back, is read on until its record has it. */
export function PendingReply({ conversationId }: { conversationId: string }) {
  const { messages } = useGetConversationMessages(conversationId);
  useEffect(() => heedRecords(conversationId), [conversationId, messages]);

  const pendingId = useFreshMessages(conversationId)?.find(isPending)?.id;

  const follow = useCallback(() => {
    if (pendingId !== undefined) followReply(conversationId, pendingId);
  }, [conversationId, pendingId]);
  useFocusEffect(follow);
  useOnAppActive(follow);

  useEffect(() => () => endShownReveals(cachedMessages(conversationId)), [conversationId]);
  return null;
}
