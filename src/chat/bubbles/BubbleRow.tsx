/*
 * Lays out one message on its side of the room and handles the long press. The touchable reports
 * the press, while the row around it sees the finger lift; `isHeld` carries the fact from one to
 * the other.
 */
import { type ReactNode, useRef } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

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
  // A ref, because the change must be visible at once and needs no new render.
  const isHeld = useRef(false);

  function hold() {
    isHeld.current = true;
    haptics.impact();
    onLongPress?.();
  }

  /** A browser would click on what has opened below the finger. */
  function release(event: GestureResponderEvent) {
    // A short tap keeps its default action. The flag is cleared after each touch, or the next tap
    // would lose its click as well.
    if (isHeld.current) event.preventDefault();
    isHeld.current = false;
  }

  return (
    <View style={[styles.row, side === 'end' && styles.end]} onTouchEnd={release}>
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
