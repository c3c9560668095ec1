import { LegendList, type LegendListRef } from '@legendapp/list/react-native';
import { useIsFocused } from 'expo-router';
import { type ReactNode, type RefObject, useEffect, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from 'react-native';

import { isShallowEqual } from '@/core/isShallowEqual';

import { SideTimes, sidewaysPull, TimedRow } from './SideTimes';

export type MessageListRef = LegendListRef;

/** Clear of the shade under the room's header. */
const ANCHOR_OFFSET = 20;
/** By then the list has laid out what came while it was hidden. */
const RETURN_TIME = 1000;

interface Row {
  key: string;
  createdAt: string;
}

interface MessageListProps<T extends Row> {
  ref: RefObject<MessageListRef | null>;
  /** Oldest first. */
  rows: readonly T[];
  renderRow: (row: T) => ReactNode;
  /** This row stays at the top of the view while what follows it is short. */
  anchorIndex: number | undefined;
  header: ReactNode;
  footer: ReactNode;
  onReachOldest: () => void;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

/**
 * A chat's messages. It opens at the newest one and stays there while text grows, unless the user
 * has scrolled away; it keeps its place while older messages are added above.
 */
export function MessageList<T extends Row>({
  ref,
  rows,
  renderRow,
  anchorIndex,
  header,
  footer,
  onReachOldest,
  onScroll,
}: MessageListProps<T>) {
  const isWatched = useIsWatched();
  return (
    <SideTimes>
      <LegendList
        ref={ref}
        data={rows}
        keyExtractor={keyOf}
        itemsAreEqual={isShallowEqual} // a row is drawn again only when something in it has changed
        renderItem={({ item }: { item: T }) => (
          <TimedRow createdAt={item.createdAt}>{renderRow(item)}</TimedRow>
        )}
        ListHeaderComponent={<TimedRow>{header}</TimedRow>}
        ListFooterComponent={<TimedRow>{footer}</TimedRow>}
        estimatedItemSize={120}
        drawDistance={500}
        alignItemsAtEnd
        initialScrollAtEnd
        maintainScrollAtEnd={{ animated: isWatched }}
        maintainVisibleContentPosition
        anchoredEndSpace={
          anchorIndex === undefined ? undefined : { anchorIndex, anchorOffset: ANCHOR_OFFSET }
        }
        onStartReached={onReachOldest}
        onScroll={onScroll}
        keyboardShouldPersistTaps="handled"
        style={styles.list}
      />
    </SideTimes>
  );
}

/** Whoever comes back finds the newest message in place; only what comes before their eyes moves. */
function useIsWatched(): boolean {
  const isFocused = useIsFocused();
  const [isWatched, setWatched] = useState(false);
  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => setWatched(true), RETURN_TIME);
    return () => {
      clearTimeout(timer);
      setWatched(false);
    };
  }, [isFocused]);
  return isWatched;
}

const keyOf = ({ key }: Row) => key;

const styles = StyleSheet.create({ list: { flex: 1, ...sidewaysPull } });
