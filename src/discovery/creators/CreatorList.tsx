/*
 * Shows creators two by two in an endless list. The pages of the query are joined into one array
 * and cut into pairs by rowsOf, and reaching the end fetches the next page. Skeletons fill the
 * screen before the first answer and the footer while more pages exist. The list is keyed by the
 * keyword, so a new search mounts a fresh list that starts at the top.
 */
import { LegendList, type LegendListRef } from '@legendapp/list/react-native';
import { useScrollToTop } from 'expo-router';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { isAwaited } from '@/core/network/isAwaited';
import { SearchLoading } from '@/discovery/cards/SearchLoading';
import { SearchSortKey } from '@/discovery/search/searchSortKey';
import { useGetCreators } from '@/profiles/creators/creatorQueries';
import type { CreatorListItem } from '@/profiles/creators/creatorRecords';

import { CreatorHorizontalItem } from './CreatorHorizontalItem';

type Row = [CreatorListItem, CreatorListItem?];

/**
 * Each even index opens a row and takes its neighbour along; odd ones add nothing. Creators a, b,
 * c become [a, b] and [c, undefined].
 */
function rowsOf(creators: readonly CreatorListItem[]): Row[] {
  return creators.flatMap((creator, index) =>
    index % 2 === 0 ? [[creator, creators[index + 1]] satisfies Row] : [],
  );
}

/**
 * A missing second creator joins as an empty string, giving a key such as "7-". Once a further
 * page fills the gap, the key changes with the row.
 */
const keyOf = (row: Row) => row.map((creator) => creator?.id).join('-');

interface CreatorListProps {
  /** Part of a name. */
  keyword?: string;
  /** Another tab is in front. */
  disable: boolean;
}

/** The creators, those with the most followers first. */
export function CreatorList({ keyword, disable }: CreatorListProps) {
  const list = useRef<LegendListRef>(null);
  useScrollToTop(list);
  // An empty keyword is sent as undefined, so clearing the search asks for the same list as having
  // no keyword. The second argument keeps the query from running while another tab is in front.
  const query = useGetCreators(
    { sort_type: SearchSortKey.follower, keyword: keyword || undefined },
    !disable,
  );
  const { data, hasNextPage, isFetchingNextPage, fetchNextPage } = query;

  if (isAwaited(query)) {
    return (
      <ScrollView scrollEnabled={false} contentContainerStyle={styles.sides}>
        <SearchLoading itemCount={3} aspectRatio={1} />
      </ScrollView>
    );
  }
  return (
    <LegendList
      key={keyword}
      ref={list}
      data={rowsOf(data?.pages.flatMap(({ items }) => items) ?? [])}
      keyExtractor={keyOf}
      estimatedItemSize={200}
      renderItem={({ item: [first, second] }: { item: Row }) => (
        <View style={styles.row}>
          {[first, second].map((creator, column) => (
            <View key={column} style={styles.cell}>
              {creator && <CreatorHorizontalItem data={creator} style={styles.cell} />}
            </View>
          ))}
        </View>
      )}
      keyboardDismissMode="on-drag"
      onEndReachedThreshold={0.01}
      onEndReached={() => {
        // The end can be reported again while a page is loading; without this check the same page
        // could be asked for twice.
        if (hasNextPage && !isFetchingNextPage) void fetchNextPage();
      }}
      ListFooterComponent={
        hasNextPage ? (
          <View style={styles.sides}>
            <SearchLoading itemCount={1} aspectRatio={1} />
          </View>
        ) : null
      }
    />
  );
}

/**
 * The cell style is on the wrapper as well as on the card. An empty wrapper keeps its half of the
 * row, so a last creator without a neighbour is not stretched to full width.
 */
const styles = StyleSheet.create({
  sides: { paddingHorizontal: 16 },
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingBottom: 8 },
  cell: { flex: 1 },
});
