/*
 * Logs an impression when a list gets longer between renders. The effect compares the new length
 * with the remembered one, and the effect event then reads the latest options to describe the last
 * page. The same chats go out twice in one event: in full as properties, and as ids, tags and
 * positions in suggestEvent.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import type { Chat } from '@/chat/chatRecords';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { SCREENS } from '@/core/navigation/screens';

interface SearchSuggestOptions {
  sortKey: string;
  query?: string;
  selectedTag?: string;
  /** Nobody looks at the list yet. */
  disable: boolean;
  flatData: readonly Chat[];
  pageSize: number;
}

/** Tells of each page that a list grows by while it is in view. */
export function useSearchSuggestEvent(options: SearchSuggestOptions) {
  const { length } = options.flatData;
  // Starts at the length found on mounting, so chats that are there already are not logged.
  const seen = useRef(length);

  const log = useEffectEvent(() => {
    const { sortKey, query, selectedTag, disable, flatData, pageSize } = options;
    if (disable) return;
    // The index is added before slicing, so positions count from the start of the list: with 40
    // chats and a pageSize of 20 they run from 20 to 39.
    const chats = flatData.map((chat, index) => ({ ...chat, index })).slice(-pageSize);
    const isFiltered = !!query || !!selectedTag;
    StatisticsFactory.getInstance().logEvent({
      event: isFiltered
        ? STATISTICS_EVENTS.SEARCH_FILTER_IMPRESSION
        : STATISTICS_EVENTS.SEARCH_IMPRESSION,
      properties: { chats, data_last_index: length },
      suggestEvent: {
        page_name: SCREENS.SEARCH_TAB,
        event: {
          chats: chats.map(({ id, tags, index }) => ({ chat_id: id, tags, position: index })),
          params: {
            ...(query && { keyword: query }),
            ...(selectedTag && { tag: selectedTag }),
            sort_by: sortKey,
          },
        },
      },
    });
  });
  useEffect(() => {
    // The length is remembered even when the list shrinks or is disabled. After a drop from 40 to
    // 20, growing to 40 logs again; growth while disabled is not made up for later.
    const hasGrown = length > seen.current;
    seen.current = length;
    if (hasGrown) log();
  }, [length]);
}
