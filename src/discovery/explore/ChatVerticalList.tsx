import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useState } from 'react';

import { useGetPublicChats } from '@/chat/chatQueries';
import { useKnownAbts } from '@/core/sync/syncQueries';

import { CardPager } from './CardPager';
import { cardPictureUrl, chatCardType } from './cardType';
import { ConversationCard } from './ConversationCard';
import { ExploreLoading } from './ExploreLoading';
import { entryKey, toEntries } from './feed';
import type { SwipeLog } from './swipeLog';
import { useViewTimes } from './useViewTimes';

/** The next page is asked for so many cards before the end, so that nobody has to wait for it. */
const CARDS_AHEAD = 4;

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
  const abts = useKnownAbts();
  const entries = toEntries(data?.pages.flatMap(({ items }) => items) ?? [], hasNextPage);
  const [index, setIndex] = useState(0);
  const current = entries[index];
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
    <CardPager
      cards={entries}
      keyOf={entryKey}
      index={index}
      onIndexChange={setIndex}
      isLoop={!!entries.at(-1)?._loopId}
      prepareCard={({ chat_media }, size) => {
        const url = cardPictureUrl(chatCardType(abts, chat_media), chat_media, size);
        if (url) void Image.prefetch(url);
      }}
      renderCard={(item, size) => (
        <ConversationCard
          item={item}
          size={size}
          isRender={isActive && item.id === current?.id}
          getSwipeIndex={swipeLog.getSwipeIndex}
        />
      )}
    />
  );
}
