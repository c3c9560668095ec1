/*
 * Shows a paged story query as placeholders, as the given empty view or as a list of cards. The
 * pages are flattened into one array on each render, and the query stays with the caller, so the
 * same list serves a chat's stories and the favourites. Pressing a card opens its story, and
 * nearing the end asks for the next page.
 */
import { LegendList, type LegendListRef } from '@legendapp/list/react-native';
import { type ReactElement, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { type FirstAnswer, isAwaited } from '@/core/network/isAwaited';
import { Skeleton } from '@/design/images/Skeleton';
import { StoryItem } from '@/stories/card/StoryItem';
import { openStory } from '@/stories/openStory';
import type { useStoryFeed } from '@/stories/storyQueries';
import type { ConversationStory } from '@/stories/storyRecords';

interface StoryListProps {
  ref?: Ref<LegendListRef>;
  /**
   * Only the fields read here are required, so a query need not be the feed itself to fit.
   */
  stories: FirstAnswer &
    Pick<
      ReturnType<typeof useStoryFeed>,
      'data' | 'hasNextPage' | 'isFetchingNextPage' | 'fetchNextPage'
    >;
  /**
   * Scrolls with the cards, and is absent while the first answer is awaited or when there are no
   * stories.
   */
  header?: ReactElement;
  /** Shown when there are none. */
  empty: ReactNode;
  /** Free space below the last card. */
  bottomPadding?: number;
}

/** A paged list of cards. */
export function StoryList({ ref, stories, header, empty, bottomPadding = 100 }: StoryListProps) {
  const { data, hasNextPage, isFetchingNextPage, fetchNextPage } = stories;
  const items = data?.pages.flatMap((page) => page.items) ?? [];

  // Has to come before the check for length: without data `items` is empty too, and a list still
  // loading would claim to have no stories.
  if (isAwaited(stories)) return <StoriesLoading />;
  if (items.length === 0) return empty;
  return (
    <LegendList
      ref={ref}
      data={items}
      keyExtractor={({ id }) => id}
      estimatedItemSize={240}
      renderItem={({ item }: { item: ConversationStory }) => (
        <StoryItem story={item} onPress={() => openStory(item.id)} style={styles.card} />
      )}
      ListHeaderComponent={
        <>
          {header}
          <View style={styles.top} />
        </>
      }
      onEndReachedThreshold={0.5}
      onEndReached={() => {
        // The end can be reached again while a page is still loading; the check keeps that from
        // requesting it twice.
        if (hasNextPage && !isFetchingNextPage) void fetchNextPage();
      }}
      contentContainerStyle={{ paddingBottom: bottomPadding }}
    />
  );
}

function StoriesLoading() {
  return (
    <View style={styles.loading}>
      {[0, 1, 2].map((row) => (
        <Skeleton key={row} height={220} borderRadius={16} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  top: { height: 16 },
  card: { marginHorizontal: 16, marginBottom: 8 },
  loading: { gap: 8, padding: 16 },
});
