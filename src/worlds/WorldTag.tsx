/*
 * Draws a tag as a chip, with a dimmed prefix before it and room for the caller's children after
 * it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';
import { TAG_PREFIX } from '@/discovery/hashtags';

interface WorldTagProps {
  /**
   * Given without the prefix, which the chip adds itself.
   */
  tag: string;
  /** Stands behind the tag. */
  children?: ReactNode;
}

/** A hashtag's chip. */
export function WorldTag({ tag, children }: WorldTagProps) {
  // The prefix is nested in the tag's text so that both flow as one line.
  return (
    <View style={styles.chip}>
      <Typography variant="button2" style={styles.text}>
        <Typography variant="button2" color={colors.white[60]}>
          {TAG_PREFIX}
        </Typography>
        {tag}
      </Typography>
      {children}
    </View>
  );
}

/**
 * `flexShrink` with `minWidth: 0` lets a long tag give way, which keeps the children inside the
 * chip.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: colors.white[10],
  },
  text: { flexShrink: 1, minWidth: 0 },
});
