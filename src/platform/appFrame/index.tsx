import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Stands once, around all screens: what gestures and the keyboard need. A browser needs nothing. */
export function AppFrame({ children }: PropsWithChildren) {
  return <View style={styles.fill}>{children}</View>;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
