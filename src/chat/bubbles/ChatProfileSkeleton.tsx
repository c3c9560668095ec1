/*
 * Draws grey blocks where the author and the card of `ChatProfile` will stand. The sizes are fixed
 * numbers, so they have to be kept in step by hand.
 */
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/design/images/Skeleton';

/**
 * The widths double as React keys, so no two lines may share one. What is left after width and
 * height is passed on as style, which for the last line is empty.
 */
const LINES = [
  { width: 120, height: 24, marginBottom: 8 },
  { width: 180, height: 16, marginBottom: 16 },
  { width: 200, height: 16, marginBottom: 16 },
  { width: 240, height: 16 },
] as const;

/** Has the shape of `ChatProfile` while that loads. */
export function ChatProfileSkeleton() {
  return (
    <View style={styles.profile}>
      <View style={styles.author}>
        <Skeleton width={220} height={14} borderRadius={4} />
        <Skeleton width={100} height={14} borderRadius={4} />
      </View>
      <View style={styles.card}>
        {LINES.map(({ width, height, ...margin }) => (
          <Skeleton key={width} width={width} height={height} borderRadius={4} style={margin} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  profile: { marginVertical: 24 },
  author: { alignItems: 'center', gap: 8, marginBottom: 24 },
  card: {
    width: '70%',
    marginStart: 12,
    padding: 16,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: '#ffffff08',
  },
});
