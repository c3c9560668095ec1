import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChatProfile } from '@/chat/bubbles/ChatProfile';
import { ChatProfileSkeleton } from '@/chat/bubbles/ChatProfileSkeleton';
import { StreamingError } from '@/chat/bubbles/StreamingError';
import { ChatInput } from '@/chat/composer/ChatInput';
import { useGetConversation } from '@/chat/conversationQueries';
import { type ConversationMessage, MessageRole, MessageStatus } from '@/chat/conversationRecords';
import { isPending } from '@/chat/messageHistory';
import { refreshMessages, useGetConversationMessages } from '@/chat/messageQueries';
import { outgoingMessages } from '@/chat/sending/sendMessage';
import { useRegenerate } from '@/chat/sending/useRegenerate';
import { useStreamingState } from '@/chat/stream/streamingState';
import { Suggestions } from '@/chat/suggestions/Suggestions';
import { useAutoSuggestions } from '@/chat/suggestions/useAutoSuggestions';
import { useSuggestMessage } from '@/chat/suggestions/useSuggestMessage';
import { useEntry } from '@/core/entryStore';
import { useUpDownButton } from '@/design/controls/useUpDownButton';

import { MessageList, type MessageListRef } from './MessageList';
import { MessageRow } from './MessageRow';
import { replyPrice } from './replyPrice';
import { roomRows } from './roomRows';
import { useChatHandler } from './useChatHandler';
import { useInitialLoading } from './useInitialLoading';

const NONE: readonly ConversationMessage[] = [];

interface ChatRoomTemplateProps {
  conversationId: string;
  entryPoint: string;
}

export function ChatRoomTemplate({ conversationId, entryPoint }: ChatRoomTemplateProps) {
  const list = useRef<MessageListRef>(null);
  const { data: conversation } = useGetConversation(conversationId);
  const history = useGetConversationMessages(conversationId, { refetchOnMount: 'always' });
  const { messages = NONE } = history;
  const { initLoading } = useInitialLoading(history);
  const { isLoading: isStreaming } = useStreamingState(conversationId);
  const outgoing = useEntry(outgoingMessages, conversationId);
  const [closedError, setClosedError] = useState<string>();
  const price = replyPrice(conversation);

  const failed = messages.find(({ status }) => status === MessageStatus.FAILED);
  const isWriting = messages.some(isPending);
  const hasSpoken = messages.some(({ role }) => role === MessageRole.user);
  const isFree = !isStreaming && !isWriting && !failed;

  const { onSend, isSend } = useChatHandler({ conversationId, history, chat: conversation?.chat });
  const regenerate = useRegenerate(conversationId, price);
  const suggest = useSuggestMessage({
    conversationId,
    conversation,
    entryPoint,
    mayAnswer: isFree && hasSpoken && messages[0]?.content !== '',
    onSend(text) {
      if (failed) setClosedError(undefined); // says why nothing is sent
      return !failed && onSend(text);
    },
  });
  useAutoSuggestions(
    history.isFresh ? messages : undefined,
    () => void suggest.handlePressSuggestMsg(),
  );
  const scrollButtons = useUpDownButton({ listRef: list, inverted: true, isBottomAnchored: true });

  const rows = roomRows({
    messages,
    outgoing,
    hasSuggestions: suggest.suggestions.length > 0,
    persona: conversation?.persona,
    onRefresh: regenerate.handleRegenerate,
  });
  const lastSpoken = rows.findLastIndex(({ message }) => message.role === MessageRole.user);

  return (
    <View style={styles.room}>
      <View style={styles.messages}>
        {initLoading || !history.messages ? (
          <ChatProfileSkeleton />
        ) : (
          <MessageList
            ref={list}
            rows={rows}
            renderRow={(row) => <MessageRow {...row} />}
            anchorIndex={isSend && !failed && lastSpoken !== -1 ? lastSpoken : undefined}
            header={
              conversation ? <ChatProfile chat={conversation.chat} /> : <ChatProfileSkeleton />
            }
            footer={
              <>
                <Suggestions
                  recommended={lastSpoken === -1 ? (conversation?.suggested_messages ?? []) : []}
                  suggestions={suggest.suggestions}
                  onSendRecommended={suggest.sendRecommended}
                  onSendSuggestion={suggest.sendSuggestion}
                  onEditSuggestion={suggest.editSuggestion}
                />
                {failed && closedError !== failed.id && (
                  <StreamingError
                    key={failed.id}
                    type="retry"
                    onPress={() => void regenerate.handleErrorRegenerate()}
                    onClose={() => {
                      setClosedError(failed.id);
                      refreshMessages(conversationId).catch(() => undefined);
                    }}
                  />
                )}
              </>
            }
            onReachOldest={() => void history.fetchNextPage()}
            onScroll={scrollButtons.onScroll}
          />
        )}
        {scrollButtons.renderScrollButtons()}
      </View>
      <ChatInput
        conversationId={conversationId}
        chatId={conversation?.chat.id ?? ''}
        name={conversation?.chat.name ?? ''}
        price={price}
        isBusy={isStreaming || isWriting}
        canSuggest={suggest.canSuggest}
        onSuggest={() => void suggest.handlePressSuggestMsg()}
        onSend={suggest.send}
      />
      {regenerate.renderRefreshPointBottomSheet()}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1 },
  messages: { flex: 1 },
});
