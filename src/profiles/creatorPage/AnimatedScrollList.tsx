import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ReactNode, useCallback } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { type FirstAnswer, isAwaited } from '@/core/network/isAwaited';
import { HeldWhileHidden } from '@/design/frames/HeldWhileHidden';

import type { TabScroll } from './useCreatorCollapseHeader';

/** What the hooks of paged lists answer, as far as a list on screen needs it. */
export interface ListPages extends FirstAnswer {
  hasNextPage: boolean;
  isFetchingNextPage: boolean;
  fetchNextPage: () => Promise<unknown>;
}

interface AnimatedScrollListProps<T> extends Pick<
  FlashListProps<T>,
  'renderItem' | 'extraData' | 'numColumns'
> {
  data: readonly T[];
  pages: ListPages;
  scroll: TabScroll;
  header?: ReactNode;
  /** Shown in place of the rows until the first page is there. */
  loading?: ReactNode;
  empty: ReactNode;
  /** Shown under the rows while there are more. */
  more?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
}

const keyOf = ({ id }: { id: string }) => id;

/** The list of one tab, which moves the page's header along. It keeps its place while it is empty. */
export function AnimatedScrollList<T extends { id: string }>({
  data,
  pages,
  scroll,
  header,
  loading = null,
  empty,
  more = null,
  contentStyle,
  numColumns = 1,
  ...list
}: AnimatedScrollListProps<T>) {
  const { hasNextPage, isFetchingNextPage, fetchNextPage } = pages;
  const { bottom } = useSafeAreaInsets();
  const view = useAnimatedRef<ScrollView>();
  useScrollOffset(view, scroll.offset);
  const { register } = scroll;

  const attach = useCallback(
    (next: FlashListRef<T> | null) => {
      const native = next?.getNativeScrollRef() ?? null;
      if (native) view(native);
      register(native);
    },
    [view, register],
  );

  return (
    <HeldWhileHidden>
      <FlashList
        {...list}
        ref={attach}
        data={data}
        keyExtractor={keyOf}
        masonry={numColumns > 1}
        numColumns={numColumns}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={data.length > 0 ? <View>{header}</View> : null}
        ListEmptyComponent={<View>{isAwaited(pages) ? loading : empty}</View>}
        ListFooterComponent={
          hasNextPage ? <View>{more}</View> : <View style={{ height: bottom }} />
        }
        onEndReachedThreshold={0.5}
        onEndReached={() => {
          if (hasNextPage && !isFetchingNextPage) void fetchNextPage();
        }}
        contentContainerStyle={StyleSheet.flatten([
          contentStyle,
          { paddingTop: scroll.inset, minHeight: scroll.minHeight },
        ])}
      />
    </HeldWhileHidden>
  );
}
