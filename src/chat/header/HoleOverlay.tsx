import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';

/** Frames its child in the colour of the sheet, so that it shows through as a rounded window. */
export function HoleOverlay({ children }: { children: ReactNode }) {
  return (
    <View>
      {children}
      <View style={styles.strips} />
      <View style={styles.corners} />
    </View>
  );
}

const overlay = {
  position: 'absolute',
  top: -0.5, // rows overlap by a hair, or the colours shine through between them
  bottom: -0.5,
  start: 0,
  end: 0,
  borderColor: colors.gray[6],
  pointerEvents: 'none',
} as const;

const styles = StyleSheet.create({
  strips: { ...overlay, borderWidth: 5 },
  corners: { ...overlay, borderWidth: 4, borderRadius: 16 },
});
