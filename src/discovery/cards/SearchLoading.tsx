/*
 * Draws itemCount rows of two skeletons each, so an itemCount of 3 gives six placeholders.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Skeleton } from '@/design/images/Skeleton';

interface SearchLoadingProps {
  /** Rows of two. */
  itemCount: number;
  containerStyle?: StyleProp<ViewStyle>;
  aspectRatio?: number;
}

/** Stands in for cards that are on their way. */
export function SearchLoading(props: SearchLoadingProps) {
  // The ratio is width to height: at 43 / 72 a placeholder 172 wide is 288 high. The
  // containerStyle goes on each row, not around them all.
  const { itemCount, containerStyle, aspectRatio = 43 / 72 } = props;
  return Array.from({ length: itemCount }, (_, row) => (
    <View key={row} style={[styles.row, containerStyle]}>
      {[0, 1].map((column) => (
        <Skeleton key={column} borderRadius={10} style={[styles.card, { aspectRatio }]} />
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingVertical: 4 },
  card: { flex: 1 },
});
