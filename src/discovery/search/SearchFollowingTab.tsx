/*
 * Pages through the creators that the user follows and draws each with `SearchFollowingItem`. The
 * query is enabled only while the tab is in front, and coming to the front asks for fresh data.
 * What shows is settled in order: placeholders while the first answer is awaited, a way to the
 * creators tab if nobody is followed, and otherwise the list.
 */
import { LegendList, type LegendListRef } from '@legendapp/list/react-native';
import { useScrollToTop } from 'expo-router';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import type { Screen } from '@/core/navigation/screens';
import { isAwaited } from '@/core/network/isAwaited';
import { colors } from '@/design/colors';
import { NotContent } from '@/design/controls/NotContent';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { Skeleton } from '@/design/images/Skeleton';
import type { CreatorListItem } from '@/profiles/creators/creatorRecords';
import { useUserFollowingCreators } from '@/profiles/userQueries';

import { SearchFollowingItem } from './SearchFollowingItem';
import { SearchSortKey } from './searchSortKey';

interface SearchFollowingTabProps {
  /** Another tab is in front. */
  disable: boolean;
  /** Asked for the creators by whoever follows nobody. */
  onChangeTab?: (tab: string) => void;
  /** Shows what each creator has made. */
  with_chats?: boolean;
  /**
   * Left undefined, it falls to the default of `SearchFollowingItem`.
   */
  from?: Screen;
}

/** The creators whom the user follows. */
export function SearchFollowingTab(props: SearchFollowingTabProps) {
  const { disable, onChangeTab, with_chats = true, from } = props;
  const { t } = useTranslation();
  const list = useRef<LegendListRef>(null);
  useScrollToTop(list);
  const query = useUserFollowingCreators({ page_size: 30, with_chats, enabled: !disable });
  const { data, hasNextPage, isFetchingNextPage, fetchNextPage, refetch } = query;
  // Stays undefined until there is data, so the check for a length of 0 below can't take a failed
  // load for a user who follows nobody.
  const creators = data?.pages.flatMap(({ items }) => items);

  // Follows may have changed while another tab was in front. `refetch` runs even on a disabled
  // query, so `disable` has to be checked here too. With `cancelRefetch: false` it joins a request
  // that is already running, which keeps the first load from being started twice.
  useEffect(() => {
    if (!disable) void refetch({ cancelRefetch: false });
  }, [disable, refetch]);

  if (isAwaited(query)) return <FollowingSkeleton count={3} />;
  if (creators?.length === 0) {
    return (
      <NotContent
        title={t('search.followingTab.emptyTitle')}
        btnLabel={
          <Radius20Button
            textVariant="button2"
            backgroundColor={colors.primary.pink}
            onPress={() => onChangeTab?.(SearchSortKey.creator)}
            style={styles.find}
          >
            {t('search.followingTab.findCreators')}
          </Radius20Button>
        }
      />
    );
  }
  // The estimate is 12 + 44 + 12 = 68 for the row with its paddings, and a strip adds its margin
  // and height: 68 + 12 + 180 = 260. A creator without chats is shorter than that.
  return (
    <LegendList
      ref={list}
      data={creators ?? []}
      keyExtractor={({ id }) => id}
      estimatedItemSize={with_chats ? 260 : 68}
      renderItem={({ item }: { item: CreatorListItem }) => (
        <SearchFollowingItem data={item} from={from} />
      )}
      onEndReached={() => {
        // Keeps a second arrival at the end from asking again while a page is loading.
        if (hasNextPage && !isFetchingNextPage) void fetchNextPage();
      }}
      ListFooterComponent={hasNextPage ? <FollowingSkeleton count={1} /> : null}
    />
  );
}

function FollowingSkeleton({ count }: { count: number }) {
  // Mirrors the paddings, gap and picture size of the real row, so that little moves when the
  // creators arrive. It also serves as the footer while more pages are to come.
  return Array.from({ length: count }, (_, index) => (
    <View key={index} style={styles.placeholder}>
      <Skeleton width={44} height={44} borderRadius={22} />
      <View style={styles.bars}>
        <Skeleton width={100} height={21} borderRadius={4} />
        <Skeleton width={150} height={16} borderRadius={4} />
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  find: { marginTop: 12 },
  placeholder: { flexDirection: 'row', gap: 12, paddingVertical: 12, paddingHorizontal: 16 },
  bars: { gap: 2 },
});
