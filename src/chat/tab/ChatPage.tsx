/*
 * Loads the conversations page by page, joins them into one list and passes it to the template
 * together with the loading state. It also decides how long the skeleton stands in for the list,
 * and logs one view event per mount, once the tab is focused and has something to show.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useRef } from 'react';

import { useGetConversations } from '@/chat/conversationQueries';
import type { Conversation } from '@/chat/conversationRecords';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useIsLanding } from '@/core/navigation/landing';
import { SCREENS } from '@/core/navigation/screens';
import { useFreeKepIntroSheet } from '@/wallet/intro/useFreeKepIntroSheet';

import { ChatTemplate } from './ChatTemplate';

/** A conversation that moved up while the pages loaded may stand in two of them. */
const withoutRepeats = (conversations: Conversation[]) => [
  ...new Map(conversations.map((conversation) => [conversation.id, conversation])).values(),
];

function logView(conversations: Conversation[]) {
  StatisticsFactory.getInstance().logEvent({
    event: STATISTICS_EVENTS.VIEW_CONVERSATIONS,
    suggestEvent: {
      page_name: SCREENS.CHAT,
      event: {
        chats: conversations.map(({ chat }, position) => ({
          chat_id: chat.id,
          position,
          tags: chat.tags,
        })),
      },
    },
  });
}

export function ChatPage() {
  const {
    data,
    isLoading,
    errorUpdateCount,
    hasNextPage,
    isFetchingNextPage,
    fetchNextPage,
    refetch,
  } = useGetConversations({ page_size: 30 });
  // A repeated id keeps its first position but takes the later record: a, b, a2 becomes a2, b.
  // Before the first answer the result stays undefined, which the template tells apart from an
  // empty list.
  const conversations = data && withoutRepeats(data.pages.flatMap(({ items }) => items));

  const { renderSheet } = useFreeKepIntroSheet();

  const isLanding = useIsLanding();
  // After a failure the list is asked for again, but nobody looks at a skeleton for ever.
  const isFirstTry = isLoading && errorUpdateCount === 0;
  // While the app is still landing, an empty list counts as waiting too, so the invitation to
  // start a conversation does not flash up.
  const isWaiting = isFirstTry || (isLanding && !conversations?.length);
  const isFocused = useIsFocused();
  const isViewLogged = useRef(false);
  useEffect(() => {
    // conversations is a new array on each render that has data, so the effect runs often; the ref
    // keeps the event to one. An empty or unfocused list leaves the ref unset, and a later render
    // can still log.
    if (isViewLogged.current || !isFocused || !conversations?.length) return;
    isViewLogged.current = true;
    logView(conversations);
  }, [isFocused, conversations]);

  return (
    <>
      <ChatTemplate
        flatData={conversations}
        isLoading={isWaiting}
        hasNextPage={hasNextPage}
        isFetchingNextPage={isFetchingNextPage}
        fetchNextPage={fetchNextPage}
        refetch={refetch}
      />
      {renderSheet()}
    </>
  );
}
