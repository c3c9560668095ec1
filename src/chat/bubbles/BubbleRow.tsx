import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Touchable } from '@/design/controls/Touchable';
import { haptics } from '@/platform/haptics';

interface BubbleRowProps {
  side: 'start' | 'end';
  style: StyleProp<ViewStyle>;
  onLongPress?: () => void;
  /** Stands beside the bubble. */
  aside?: ReactNode;
  children: ReactNode;
}

/** One message, on the character's side or on the user's. */
export function BubbleRow({ side, style, onLongPress, aside, children }: BubbleRowProps) {
  function hold() {
    haptics.impact();
    onLongPress?.();
  }

  return (
    <View style={[styles.row, side === 'end' && styles.end]}>
      {onLongPress ? (
        <Touchable activeOpacity={0.5} onLongPress={hold} style={style}>
          {children}
        </Touchable>
      ) : (
        <View style={style}>{children}</View>
      )}
      {aside}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', paddingHorizontal: 12, marginBottom: 8 },
  end: { justifyContent: 'flex-end' },
});
