/*
 * Draws five placeholder rows, each with a 20-point circle and three bars, which follow the
 * avatar, name, time and text of a real row.
 */
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/design/images/Skeleton';

/** Stand in for comments on their way. */
export function CommentSkeletons() {
  // The index will do as a key, because the rows are fixed in number and order.
  return Array.from({ length: 5 }, (_, index) => (
    <View key={index} style={styles.comment}>
      <Skeleton width={20} height={20} borderRadius={10} />
      <View style={styles.column}>
        <Skeleton width={90} height={14} borderRadius={4} />
        <Skeleton width={50} height={10} borderRadius={4} />
        <Skeleton width="90%" height={40} borderRadius={4} />
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  comment: { flexDirection: 'row', gap: 8, padding: 16 },
  column: { flex: 1, gap: 8 },
});
