/*
 * Shows a grid of chats that comes either from the public list or from a search, whichever
 * `isSearching` calls for. Both queries are set up on each render and one is picked for loading,
 * emptiness and paging. The grid notes which cards are on the screen in a store of entries, and
 * each cell joins its entry with `InViewContext` to tell its card whether it can be seen. The
 * context is narrowed on the way down, so a tab that is behind another one counts as out of view.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { router, useScrollToTop } from 'expo-router';
import { type ReactElement, use, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useGetPublicChats } from '@/chat/chatQueries';
import type { Chat } from '@/chat/chatRecords';
import { createEntries, type EntryStore, useEntry } from '@/core/entryStore';
import { SCREENS } from '@/core/navigation/screens';
import { isAwaited } from '@/core/network/isAwaited';
import { NotContent } from '@/design/controls/NotContent';
import { BANNER_SLOT } from '@/discovery/banners/BannerApi';
import { useSlotDelivery } from '@/discovery/banners/bannerQueries';
import { SlotBanner } from '@/discovery/banners/SlotBanner';
import { SearchItem } from '@/discovery/cards/SearchItem';
import { SearchLoading } from '@/discovery/cards/SearchLoading';
import { hasMotion } from '@/discovery/media/chatMedia';

import { InViewContext } from './InViewContext';
import { useSearchApi } from './searchQueries';
import { isSearching } from './searchTabRules';
import { useSearchSuggestEvent } from './useSearchSuggestEvent';

/**
 * Used for the public list and for both event hooks, which have to reckon with the same page
 * length.
 */
const PAGE_SIZE = 20;
const CARD_RATIO = 5 / 6;

interface SearchCharacterTabProps {
  query?: string;
  sortKey: string;
  selectedTag?: string;
  /** Another tab is in front. */
  disable: boolean;
  shouldShowBanner?: boolean;
  /**
   * Stands below the banner and scrolls away with the cards.
   */
  ListHeaderComponent?: ReactElement;
}

/** The public chats in one order, or what a search finds among them. */
export function SearchCharacterTab({
  query,
  sortKey,
  selectedTag,
  disable,
  shouldShowBanner = false,
  ListHeaderComponent,
}: SearchCharacterTabProps) {
  const isFound = isSearching({ query, tag: selectedTag });
  // Hooks can't be called conditionally, so both lists are asked for here and `list` chooses
  // between them further down. A tab that is not in front passes `enabled` as false to both.
  const found = useSearchApi({
    keyword: query,
    tag: selectedTag,
    sort_by: sortKey,
    enabled: !disable,
  });
  const all = useGetPublicChats({ sort_by: sortKey, page_size: PAGE_SIZE }, !disable);
  const delivery = useSlotDelivery(BANNER_SLOT.SEARCH_TOP, shouldShowBanner).data?.item;

  const foundChats = found.data?.pages.flatMap(({ items }) => items) ?? [];
  const allChats = all.data?.pages.flatMap(({ items }) => items) ?? [];
  // One call for each list, held back while that list is still loading, when `flatData` would be
  // empty for want of an answer.
  useSearchSuggestEvent({
    sortKey,
    disable: disable || all.isLoading,
    flatData: allChats,
    pageSize: PAGE_SIZE,
  });
  useSearchSuggestEvent({
    sortKey,
    query,
    selectedTag,
    disable: disable || found.isLoading,
    flatData: foundChats,
    pageSize: PAGE_SIZE,
  });

  const list = isFound ? found : all;
  const { data, hasNextPage, isFetchingNextPage, fetchNextPage } = list;
  const chats = isFound ? foundChats : allChats;
  // Both must hold: the search as a whole can be seen, and this tab is the one in front. The
  // result is provided again below, so cells need not know about `disable`.
  const isInView = use(InViewContext) && !disable;

  // Has to come before the check for an empty result, as the chats are an empty array while
  // nothing has arrived.
  if (isAwaited(list)) {
    return (
      <ScrollView scrollEnabled={false} contentContainerStyle={styles.loading}>
        <SearchLoading itemCount={10} aspectRatio={CARD_RATIO} />
      </ScrollView>
    );
  }
  // `data` is required because a search that failed without an answer also leaves `chats` empty,
  // and that is not the same as finding nothing. An empty public list is not caught here and still
  // gets its grid and header.
  if (isFound && data && chats.length === 0) {
    return (
      <NotContent
        title="No results found"
        content="Create your romance"
        btnLabel="Create a Character"
        onPress={() => router.push(SCREENS.CREATE_CHARACTER)}
      />
    );
  }
  // `key={query}` mounts a new grid for another query, which then begins at the top with an empty
  // store of visible cards. The banner is left out of search results and waits until its delivery
  // has loaded.
  return (
    <InViewContext value={isInView}>
      <ChatGrid
        key={query}
        chats={chats}
        header={
          <View style={styles.header}>
            {shouldShowBanner && !isFound && delivery && (
              <SlotBanner delivery={delivery} borderRadius={10} />
            )}
            {ListHeaderComponent}
          </View>
        }
        hasNextPage={hasNextPage}
        onEndReached={() => {
          // The end can be reached again while a page is on its way; the check keeps that from
          // asking for another.
          if (hasNextPage && !isFetchingNextPage) void fetchNextPage();
        }}
      />
    </InViewContext>
  );
}

interface ChatGridProps {
  chats: Chat[];
  header: ReactElement;
  hasNextPage: boolean;
  onEndReached: () => void;
}

/**
 * A card counts as visible from one per cent of it. The object and `keyOf` live outside the
 * component so that they stay the same between renders.
 */
const viewability = { itemVisiblePercentThreshold: 1 };
const keyOf = ({ id }: Chat) => id;

/** Two columns of cards, each as tall as its texts. */
function ChatGrid({ chats, header, hasNextPage, onEndReached }: ChatGridProps) {
  const list = useRef<FlashListRef<Chat>>(null);
  useScrollToTop(list);
  // The initializer runs once, so the store lasts as long as the grid. Its setter is dropped
  // because the grid itself never redraws for a change in it; the cells listen instead.
  const [visible] = useState(() => createEntries<boolean>());

  return (
    <FlashList
      ref={list}
      testID="chat-grid"
      masonry
      numColumns={2}
      data={chats}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => <GridCell chat={item} index={index} visible={visible} />}
      viewabilityConfig={viewability}
      onViewableItemsChanged={({ changed }) => {
        // Only cards whose state changed are written. A card that leaves gets `undefined` rather
        // than false, and the cell's comparison with `true` reads both as not on the screen.
        for (const { item, isViewable } of changed) visible.set(item.id, isViewable || undefined);
      }}
      ListHeaderComponent={header}
      ListFooterComponent={
        hasNextPage ? (
          <View style={styles.footer}>
            <SearchLoading itemCount={1} aspectRatio={CARD_RATIO} containerStyle={styles.more} />
          </View>
        ) : null
      }
      onEndReached={onEndReached}
      onEndReachedThreshold={0.01}
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.list}
    />
  );
}

interface GridCellProps {
  chat: Chat;
  index: number;
  /** By chat, so that scrolling redraws only the cards that come or go. */
  visible: EntryStore<boolean>;
}

/**
 * A cell redraws for its own entry or for the context, not for each card that scrolls by. A chat
 * without motion doesn't listen under its own id, so its card is told that it is not viewable even
 * while it is on the screen.
 */
function GridCell({ chat, index, visible }: GridCellProps) {
  // A still card has no need to know.
  const isOnScreen = useEntry(visible, hasMotion(chat.chat_media) ? chat.id : '') === true;
  // The nearest provider is the one in `SearchCharacterTab`, so this already takes the tab in
  // front into account.
  const isInView = use(InViewContext);
  return (
    <SearchItem
      data={chat}
      index={index}
      screen={SCREENS.SEARCH_TAB}
      isViewable={isOnScreen && isInView}
      style={styles.cell}
    />
  );
}

const styles = StyleSheet.create({
  loading: { paddingHorizontal: 16, paddingBottom: 16 },
  list: { paddingHorizontal: 12, paddingBottom: 16 },
  header: { paddingHorizontal: 4 },
  cell: { paddingTop: 0, paddingHorizontal: 4, paddingBottom: 20 },
  footer: { paddingHorizontal: 4 },
  more: { paddingHorizontal: 0 },
});
