/*
 * Changes a comment or favorite count directly in the cached feed of one explore tab. The feed,
 * its pages and the matching chat are copied rather than mutated, so the query cache can notify
 * whoever shows them. Without a tab, or without a cached feed for it, nothing happens.
 */
import type { InfiniteData } from '@tanstack/react-query';

import { queryClient } from '@/core/network/queryClient';
import type { CursorPage } from '@/core/records';

import { chatKeys } from './chatQueries';
import type { Chat, ChatStatistics } from './chatRecords';

interface StatisticsChange {
  chatId: string;
  /** The explore tab whose cards show the chat; elsewhere there is nothing to change. */
  sortBy?: string;
  action: 'comment' | 'favorite';
  delta?: number;
}

const nothingCounted: ChatStatistics = {
  conversation_message_count: 0,
  favorite_count: 0,
  comment_count: 0,
  conversation_count: 0,
  character_count: 0,
};

/** Moves a counter on an explore card without fetching the feed again. */
function updateChatStatistics({ chatId, sortBy, action, delta = 1 }: StatisticsChange): void {
  if (!sortBy) return;
  // The action picks the field: 'comment' becomes comment_count. With a count of 4 and the default
  // delta, the card then shows 5.
  const counter = `${action}_count` as const;
  const updateChat = (chat: Chat): Chat => {
    if (chat.id !== chatId) return chat;
    const statistics = chat.statistics ?? nothingCounted;
    return {
      ...chat,
      statistics: { ...statistics, [counter]: (statistics[counter] ?? 0) + delta },
    };
  };
  queryClient.setQueryData<InfiniteData<CursorPage<Chat>>>(
    chatKeys.publicChats({ sort_by: sortBy }),
    (feed) =>
      feed && {
        ...feed,
        pages: feed.pages.map((page) => ({ ...page, items: page.items.map(updateChat) })),
      },
  );
}

/**
 * It calls no React hooks and returns the same function each time, so the result is stable as an
 * effect dependency.
 */
export const useUpdateChatStatistics = () => updateChatStatistics;
