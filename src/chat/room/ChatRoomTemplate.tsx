/*
 * Puts a chat room together: message list, composer, and a row of components that each look after
 * one concern. Stored messages, the message on its way out and the presence of suggestions are
 * merged into rows, which the list draws. Sending works through shared state: the outgoing entry
 * scrolls the list to its end, and the "sent" event lets the latest user message be anchored. The
 * components beside the list share no props but the ids, and learn the rest from queries and room
 * events.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChatMidnightCallModal } from '@/call/entry/ChatMidnightCallModal';
import { ChatProfile } from '@/chat/bubbles/ChatProfile';
import { ChatProfileSkeleton } from '@/chat/bubbles/ChatProfileSkeleton';
import { ChatInput } from '@/chat/composer/ChatInput';
import { MessageRole } from '@/chat/conversationRecords';
import { LevelUps } from '@/chat/levelUp/LevelUpCard';
import { MessageMenu } from '@/chat/menu/MessageMenu';
import { useGetConversationMessages } from '@/chat/messageQueries';
import { MessageCount } from '@/chat/prompts/MessageCount';
import { useRoomEvent } from '@/chat/roomEvents';
import { FailedReply } from '@/chat/sending/FailedReply';
import { findFailed } from '@/chat/sending/obstacle';
import { Regenerate } from '@/chat/sending/Regenerate';
import { outgoingMessages } from '@/chat/sending/sendMessage';
import { AutoSuggestions } from '@/chat/suggestions/AutoSuggestions';
import { Suggestions } from '@/chat/suggestions/Suggestions';
import { useSuggestions } from '@/chat/suggestions/suggestReplies';
import { useEntry } from '@/core/entryStore';
import { useUpDownButton } from '@/design/controls/useUpDownButton';

import { ChattingLog } from './ChattingLog';
import { MessageList, type MessageListRef } from './MessageList';
import { MessageRow } from './MessageRow';
import { PendingReply } from './PendingReply';
import { roomRows } from './roomRows';
import { SeenMarks } from './SeenMarks';
import { useInFront } from './useInFront';
import { UnsentMessage } from './UnsentMessage';
import { useInitialLoading } from './useInitialLoading';

interface ChatRoomTemplateProps {
  conversationId: string;
  entryPoint: string;
}

/** The list and the composer; each other concern of a room is a component that takes ids. */
export function ChatRoomTemplate({ conversationId, entryPoint }: ChatRoomTemplateProps) {
  const list = useRef<MessageListRef>(null);
  const history = useGetConversationMessages(conversationId, { refetchOnMount: 'always' });
  const { initLoading } = useInitialLoading(history);
  const outgoing = useEntry(outgoingMessages, conversationId);
  const hasSuggestions = useSuggestions(conversationId).length > 0;
  const scrollButtons = useUpDownButton({ listRef: list, inverted: true, isBottomAnchored: true });
  // Says whether something was sent since this room was mounted, not whether the chat holds user
  // messages. It never goes back to false; a new conversation gets a new instance through its key.
  const [hasSent, setHasSent] = useState(false);
  useRoomEvent(conversationId, 'sent', () => setHasSent(true));

  // A list that can't be seen loses its place when older messages come.
  const messages = useInFront(history.messages) ?? [];
  // Before the first messages arrive this works on an empty list, and the skeleton is shown
  // instead of the rows.
  const rows = roomRows({ messages, outgoing, hasSuggestions });
  // The new row has to be there first.
  const outgoingId = outgoing?.id;
  // Follows the id alone, so the list scrolls once per outgoing message and not when something
  // else in that entry changes. When the entry is gone, the id is undefined and the list stays
  // where it is.
  useEffect(() => {
    if (outgoingId !== undefined) void list.current?.scrollToEnd({ animated: true });
  }, [outgoingId]);

  // An index into rows, not into messages, because the list anchors by row. With rows from user,
  // character, user, character it is 2; without a user row it is -1.
  const lastSpoken = rows.findLastIndex(({ message }) => message.role === MessageRole.user);
  // Whoever has said something wants to see it, however long the first fetch takes.
  const isLoading = (initLoading && !hasSent) || !history.messages;
  // A room that was just opened isn't anchored, so it starts at its newest message. After a send,
  // the user's message is held near the top while the reply grows below it. A failed message lifts
  // the anchor, as does the lack of a user row.
  const isAnchored = hasSent && lastSpoken !== -1 && !findFailed(messages);

  // The components after the composer stand outside the loading branch, so those listening for
  // "sent" don't miss a message written while the skeleton is up. In renderRow the key is taken
  // out of the row and passed by itself, since React wants it given directly and not within spread
  // props. The history's next page holds older messages, hence its use on reaching the oldest.
  return (
    <View style={styles.room}>
      <View style={styles.messages}>
        {isLoading ? (
          <ChatProfileSkeleton />
        ) : (
          <MessageList
            ref={list}
            rows={rows}
            renderRow={({ key, ...row }) => <MessageRow key={key} {...row} />}
            anchorIndex={isAnchored ? lastSpoken : undefined}
            header={<ChatProfile conversationId={conversationId} />}
            footer={
              <>
                <Suggestions conversationId={conversationId} entryPoint={entryPoint} />
                <FailedReply conversationId={conversationId} />
              </>
            }
            onReachOldest={() => void history.fetchNextPage()}
            onScroll={scrollButtons.onScroll}
          />
        )}
        {scrollButtons.renderScrollButtons()}
      </View>
      <ChatInput conversationId={conversationId} />

      <UnsentMessage conversationId={conversationId} />
      <PendingReply conversationId={conversationId} />
      <SeenMarks conversationId={conversationId} />
      <AutoSuggestions conversationId={conversationId} />
      <Regenerate conversationId={conversationId} />
      <MessageMenu conversationId={conversationId} />
      <LevelUps conversationId={conversationId} />
      <MessageCount conversationId={conversationId} entryPoint={entryPoint} />
      <ChattingLog conversationId={conversationId} />
      <ChatMidnightCallModal conversationId={conversationId} />
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1 },
  messages: { flex: 1, overflow: 'hidden' }, // the scroll buttons wait below
});
