/*
 * Draws a coloured bar from the icon, colour and text it is given, 16 narrower than the window.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Typography } from '@/design/Typography';

interface StatusToastProps {
  icon: ReactNode;
  color: string;
  text?: string;
}

/** A bar with an icon; a long text makes it higher. */
export function StatusToast({ icon, color, text = '' }: StatusToastProps) {
  const { width } = useWindowDimensions();

  return (
    <View role="alert" style={[styles.bar, { width: width - 16, backgroundColor: color }]}>
      {icon}
      <Typography variant="body1" style={styles.text}>
        {text}
      </Typography>
    </View>
  );
}

/**
 * The text may shrink below its natural width, so a long one wraps beside the icon instead of
 * running out of the bar.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 4,
    paddingVertical: 4,
    paddingStart: 12,
    paddingEnd: 10,
  },
  text: { flexShrink: 1, minWidth: 0, marginStart: 6 },
});
