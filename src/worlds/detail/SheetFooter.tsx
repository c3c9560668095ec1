import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/design/colors';

interface SheetFooterProps {
  /** What the page keeps free below its texts. */
  onMeasureHeight: (height: number) => void;
  children: ReactNode;
}

/** The bar at the foot of a world's page. */
export function SheetFooter({ onMeasureHeight, children }: SheetFooterProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      onLayout={(event) => onMeasureHeight(event.nativeEvent.layout.height)}
      style={[styles.bar, { paddingBottom: bottom || 16 }]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingTop: 16,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: colors.white[10],
    backgroundColor: colors.black[100],
  },
});
