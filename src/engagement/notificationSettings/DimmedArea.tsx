import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/design/colors';

interface DimmedAreaProps {
  isDimmed: boolean;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Darkens what cannot be used now; its switches have to be disabled as well. */
export function DimmedArea({ isDimmed, children, style }: DimmedAreaProps) {
  return (
    <View style={style}>
      {children}
      {isDimmed && <View style={styles.shade} />}
    </View>
  );
}

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, backgroundColor: colors.black[40] },
});
