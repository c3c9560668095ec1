import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

/** A hashtag's chip. */
export function WorldTag({ children }: { children: ReactNode }) {
  return (
    <View style={styles.chip}>
      <Typography variant="button2">{children}</Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: colors.white[10],
  },
});
