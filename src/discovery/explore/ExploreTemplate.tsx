/*
 * Loads the list of feed types and turns each into a tab page with a vertical list of cards. The
 * chosen sort key lives here and is shared by the header and the swiper, so a tap on a tab and a
 * sideways swipe end in the same state. A single swipe log is passed to all feeds. Losing focus
 * flushes the suggestion events.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useGetExplorationTypes } from '@/chat/chatQueries';
import { SuggestEventLogger } from '@/core/analytics/SuggestEventLogger';
import { colors } from '@/design/colors';
import { SearchTabSwiper } from '@/design/tabs/SearchTabSwiper';
import type { TabPage } from '@/design/tabs/tabRecords';

import { ChatVerticalList } from './ChatVerticalList';
import { ExploreLoading } from './ExploreLoading';
import { ExploreOnboarding } from './ExploreOnboarding';
import { ExploreTab } from './ExploreTab';
import { TAG_PREFIX } from '@/discovery/hashtags';
import { createSwipeLog } from './swipeLog';

const shade = ['rgba(15, 15, 15, 0.6)', 'rgba(15, 15, 15, 0)'] as const;

/** Feeds of full-screen cards side by side, one for each hashtag. */
export function ExploreTemplate() {
  const { data } = useGetExplorationTypes();
  const { top } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  // `createSwipeLog` is passed uncalled, so React runs it once per mount and the log outlives
  // every change of feed.
  const [swipeLog] = useState(createSwipeLog);
  const [types, setTypes] = useState(data?.items);
  const [sortKey, setSortKey] = useState(types?.[0]?.sort_by ?? '');

  // Other feeds than before: the first one is in front again.
  if (data && data.items !== types) {
    // Setting state while rendering makes React start over at once, before the children see the
    // old feeds. `types` has to be set too, or the condition would stay true and the rendering
    // would loop. The comparison is by reference, so a new array resets the tab even if its
    // contents are equal.
    setTypes(data.items);
    setSortKey(data.items[0]?.sort_by ?? '');
  }

  useEffect(() => {
    if (isFocused) return;
    // Leaving the screen must not raise an unhandled rejection, so a failed flush is swallowed.
    SuggestEventLogger.getInstance()
      .flush()
      .catch(() => undefined);
  }, [isFocused]);

  // Also while the server cannot be reached: it is asked again and again.
  if (!data) return <ExploreLoading isShowTabs />;

  const pages = (types ?? []).map(({ label, sort_by }): TabPage => ({
    label: TAG_PREFIX + label,
    value: sort_by,
    // The swiper says which page is active; the list uses that to enable its query and to mount
    // its sheets.
    render: ({ isActive }) => (
      <ChatVerticalList tag={sort_by} isActive={isActive} swipeLog={swipeLog} />
    ),
  }));

  return (
    <View style={styles.screen}>
      <ExploreOnboarding />
      <SearchTabSwiper
        header={({ tabs, handleTabPress }) => (
          <LinearGradient
            colors={shade}
            pointerEvents="box-none"
            style={[styles.header, { paddingTop: top }]}
          >
            <ExploreTab tabs={tabs} value={sortKey} onChangeTab={handleTabPress} />
          </LinearGradient>
        )}
        sortKey={sortKey}
        sortKeys={pages}
        onSortKeyChange={setSortKey}
        onSwipe={swipeLog.swipeFeed}
        placeholder={<ExploreLoading />}
      />
    </View>
  );
}

/**
 * The header floats over the cards, so they can fill the whole screen up to the top edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black[100] },
  header: { position: 'absolute', top: 0, start: 0, end: 0, zIndex: 1, paddingBottom: 16 },
});
