import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** One message, on the character's side or on the user's. */
export function BubbleRow({ side, children }: { side: 'start' | 'end'; children: ReactNode }) {
  return <View style={[styles.row, side === 'end' && styles.end]}>{children}</View>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', paddingHorizontal: 12, marginBottom: 8 },
  end: { justifyContent: 'flex-end' },
});
