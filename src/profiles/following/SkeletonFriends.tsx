/*
 * Draws placeholder rows, five unless told otherwise, each a round shape 40 wide beside a bar that
 * fills the rest of the width.
 */
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/design/images/Skeleton';

/** Stands in for a list of people. */
export function SkeletonFriends({ arrayLength = 5 }: { arrayLength?: number }) {
  // The rows have no identity or state of their own and keep their order, so the index will do as
  // the key.
  return (
    <View style={styles.list}>
      {Array.from({ length: arrayLength }, (_, index) => (
        <View key={index} style={styles.row}>
          <Skeleton width={40} height={40} borderRadius={20} />
          <Skeleton height={60} borderRadius={10} style={styles.bar} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 24, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  bar: { flex: 1 },
});
