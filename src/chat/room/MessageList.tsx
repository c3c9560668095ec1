import { LegendList, type LegendListRef } from '@legendapp/list/react-native';
import type { ReactElement, RefObject } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from 'react-native';

export type MessageListRef = LegendListRef;

interface MessageListProps<Row> {
  ref: RefObject<MessageListRef | null>;
  /** Oldest first. */
  rows: readonly Row[];
  renderRow: (row: Row) => ReactElement;
  header: ReactElement;
  footer: ReactElement | null;
  onReachOldest: () => void;
  anchorIndex?: number;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

/**
 * A chat's messages. It opens at the newest one and stays there while text grows, unless the user
 * has scrolled away; it keeps its place while older messages are added above.
 */
export function MessageList<Row extends { key: string }>({
  ref,
  rows,
  renderRow,
  header,
  footer,
  onReachOldest,
  onScroll,
  anchorIndex,
}: MessageListProps<Row>) {
  return (
    <LegendList
      ref={ref}
      data={rows}
      keyExtractor={keyOf}
      itemsAreEqual={isSameRow}
      renderItem={({ item }: { item: Row }) => renderRow(item)}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      estimatedItemSize={120}
      drawDistance={500}
      anchoredEndSpace={anchorIndex === undefined ? undefined : { anchorIndex, anchorOffset: 12 }}
      alignItemsAtEnd
      initialScrollAtEnd
      maintainScrollAtEnd
      maintainVisibleContentPosition
      onStartReached={onReachOldest}
      onScroll={onScroll}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
    />
  );
}

const keyOf = ({ key }: { key: string }) => key;

/** A row is drawn again only when something in it has changed. */
function isSameRow(before: object, row: object): boolean {
  const old = new Map(Object.entries(before));
  const entries = Object.entries(row);
  return entries.length === old.size && entries.every(([name, value]) => old.get(name) === value);
}

const styles = StyleSheet.create({ list: { flex: 1 } });
