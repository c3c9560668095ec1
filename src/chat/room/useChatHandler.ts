import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { conversationKeys, usePutConversationsActiveMessages } from '@/chat/conversationQueries';
import {
  type ConversationChat,
  type ConversationMessage,
  MessageRole,
} from '@/chat/conversationRecords';
import { takeFirstMessage } from '@/chat/entering/firstMessage';
import { isPending } from '@/chat/messageHistory';
import { cachedMessages } from '@/chat/messageQueries';
import { deliver, sendMessage } from '@/chat/sending/sendMessage';
import { followReply } from '@/chat/stream/followReply';
import { endShownReveals } from '@/chat/stream/reveal';
import { isStreaming, whenQuiet } from '@/chat/stream/streamingState';
import { mixpanelStatistics } from '@/core/analytics/providers/mixpanelStatistics';
import { authKeys } from '@/core/auth/authQueries';
import { useOnAppActive } from '@/core/device/appState';
import { queryClient } from '@/core/network/queryClient';

import { useLastMessageHandler } from './useLastMessageHandler';

/** How long a message must stand in the list to count as seen. */
const SEEN_DELAY = 500;
const NONE: readonly ConversationMessage[] = [];

/** Brings the unread marks up to date for a user who leaves, perhaps before the reply has come. */
async function refreshMarks(conversationId: string): Promise<void> {
  void queryClient.invalidateQueries({ queryKey: authKeys.userInfo });
  if (!isStreaming(conversationId)) return;
  await whenQuiet(conversationId);
  void queryClient.invalidateQueries({ queryKey: authKeys.userInfo });
  void queryClient.invalidateQueries({ queryKey: conversationKeys.lists });
}

interface ChatHandlerOptions {
  conversationId: string;
  history: { messages?: readonly ConversationMessage[]; isFresh: boolean };
  chat: Pick<ConversationChat, 'id' | 'tags'> | undefined;
}

/** Sending, and what the open room does for its messages. */
export function useChatHandler({ conversationId, history, chat }: ChatHandlerOptions) {
  const { messages = NONE, isFresh } = history;
  const { onMessageSent } = useLastMessageHandler({ messages, chat });
  const [isSend, setIsSend] = useState(false);
  const { mutate: confirmSeen } = usePutConversationsActiveMessages();
  const newest = isFresh ? messages[0] : undefined;
  const pendingId = isFresh ? messages.find(isPending)?.id : undefined;
  const seenId = pendingId === undefined ? newest?.id : undefined;

  // A reply that was under way when the user came, or came back, is read on.
  const follow = useCallback(() => {
    if (pendingId !== undefined) followReply(conversationId, pendingId);
  }, [conversationId, pendingId]);
  useFocusEffect(follow);
  useOnAppActive(follow);

  const hasBegun = useRef(false);
  const begin = useEffectEvent(() => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    const first = takeFirstMessage(conversationId);
    if (first !== undefined) onSend(first);
    // The server may have lost a message's reply: then it is asked for once more.
    else if (newest?.role === MessageRole.user) void deliver(newest);
  });
  useEffect(() => {
    if (isFresh) begin();
  }, [isFresh]);

  useEffect(() => confirmSeen({ conversation_id: conversationId }), [confirmSeen, conversationId]);
  useEffect(() => {
    if (seenId === undefined) return;
    const timer = setTimeout(() => confirmSeen({ conversation_id: conversationId }), SEEN_DELAY);
    return () => clearTimeout(timer);
  }, [confirmSeen, conversationId, seenId]);

  useEffect(
    () => () => {
      endShownReveals(cachedMessages(conversationId));
      void refreshMarks(conversationId);
    },
    [conversationId],
  );

  /** False when the text cannot be sent now; it then stays where it is. */
  function onSend(text: string): boolean {
    const isBusy = isStreaming(conversationId) || cachedMessages(conversationId).some(isPending);
    if (!history.messages || isBusy) return false;
    endShownReveals(cachedMessages(conversationId));
    onMessageSent();
    setIsSend(true);
    sendMessage(conversationId, text);
    void mixpanelStatistics.increment('total_chat_count', 1);
    return true;
  }

  return { onSend, isSend };
}
