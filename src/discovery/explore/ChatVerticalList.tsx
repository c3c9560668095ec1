import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useGetPublicChats } from '@/chat/chatQueries';
import { Pager } from '@/design/tabs/Pager';

import { type CardRoads, CardSheets } from './CardSheets';
import { ConversationCard } from './ConversationCard';
import { ExploreLoading } from './ExploreLoading';
import { entryKey, toEntries } from './feed';
import { PreparedCard } from './PreparedCard';
import type { SwipeLog } from './swipeLog';
import { useViewTimes } from './useViewTimes';

/** The next page is asked for so many cards before the end, so that nobody has to wait for it. */
const CARDS_AHEAD = 4;
/** Up to so many cards further on, the pictures are fetched. */
const PREPARED = 3;

interface ChatVerticalListProps {
  /** The feed's sort key. */
  tag: string;
  /** Its tab is in front. */
  isActive: boolean;
  swipeLog: SwipeLog;
}

/** One feed of the explore screen. It starts over when it is through. */
export function ChatVerticalList({ tag, isActive, swipeLog }: ChatVerticalListProps) {
  const { data, hasNextPage, isFetchingNextPage, fetchNextPage } = useGetPublicChats(
    { sort_by: tag },
    isActive,
  );
  const entries = toEntries(data?.pages.flatMap(({ items }) => items) ?? [], hasNextPage);
  const [index, setIndex] = useState(0);
  const current = entries[index];
  const roads = useRef<CardRoads>(null);
  useViewTimes({ sortBy: tag, isActive, swipeLog, current, index });

  const loadMore = useEffectEvent(() => {
    if (isActive && hasNextPage && !isFetchingNextPage) void fetchNextPage();
  });
  const isNearEnd = index >= entries.length - CARDS_AHEAD;
  useEffect(() => {
    if (isNearEnd) loadMore();
  }, [isNearEnd, index, entries.length]);

  if (!data) return <ExploreLoading />;
  return (
    <>
      {isActive && current && (
        <CardSheets
          key={current.id}
          ref={roads}
          chat={current}
          sortBy={tag}
          getSwipeIndex={swipeLog.getSwipeIndex}
        />
      )}
      <Pager
        axis="y"
        keys={entries.map(entryKey)}
        page={index}
        onPageSelected={setIndex}
        placeholder={<ExploreLoading />}
        isLoop={!!entries.at(-1)?._loopId}
        renderPage={(position, size) => {
          const item = entries[position];
          if (!item) return null;
          const distance = position - index;
          // From its copy at the end the feed goes on with the first card.
          if (Math.abs(distance) <= 1 || (current?._loopId && position === 0)) {
            const isRender = isActive && item.id === current?.id;
            return <ConversationCard item={item} size={size} isRender={isRender} roads={roads} />;
          }
          return distance > 0 && distance <= PREPARED && <PreparedCard item={item} size={size} />;
        }}
      />
    </>
  );
}
