/*
 * Lays a dark layer with a spinner over its parent. A label puts a small spinner and the text in a
 * box; without one, or with an empty one, a large spinner stands alone.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { colors } from '../colors';
import { Typography } from '../Typography';

/** Dims a page and takes its taps while it waits. */
export function BusyLayer({ label }: { label?: string }) {
  return (
    <View role="progressbar" aria-label={label} style={styles.layer}>
      {label ? (
        <View style={styles.box}>
          <ActivityIndicator size="small" color={colors.white[100]} />
          <Typography variant="caption">{label}</Typography>
        </View>
      ) : (
        <ActivityIndicator size="large" color={colors.white[100]} />
      )}
    </View>
  );
}

/**
 * The layer is positioned absolutely and sets no zIndex, so render it after the content that it
 * has to cover.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.black[60],
  },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 16,
    paddingHorizontal: 20,
    borderRadius: 16,
    backgroundColor: colors.gray[6],
  },
});
