import { type ReactNode, useEffect, useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/design/colors';
import { useHeldFocus } from '@/design/sheets/useHeldFocus';
import { clock } from '@/platform/clock';

export interface ModalOptions {
  /** Of the dimmed layer, which places the content. */
  style?: StyleProp<ViewStyle>;
  childrenStyle?: StyleProp<ViewStyle>;
  /** Called when a tap beside the content, or the back button, hides the modal. */
  onClose?: () => void;
}

export interface ModalControls {
  setIsModal: (isVisible: boolean) => void;
  renderModal: (content: { children: ReactNode }) => ReactNode;
}

const DOUBLE_TAP = 300;

interface ModalLayerProps extends Omit<ModalOptions, 'onClose'> {
  onDismiss: () => void;
  children: ReactNode;
}

/** A dimmed layer over the view that holds it, its content in the middle. */
export function ModalLayer({ onDismiss, style, childrenStyle, children }: ModalLayerProps) {
  const layer = useRef<View>(null);
  useHeldFocus(layer);

  const openedAt = useRef(0);
  useEffect(() => {
    openedAt.current = clock.now();
  }, []);

  function tapOutside() {
    // The second of two quick taps on what opened the modal lands here.
    if (clock.now() - openedAt.current > DOUBLE_TAP) onDismiss();
  }

  return (
    <View
      ref={layer}
      role="dialog"
      style={[styles.layer, style]}
      // Touches end here, whatever the page behind does with its own.
      onStartShouldSetResponder={() => true}
    >
      <Pressable
        style={StyleSheet.absoluteFill}
        accessible={false}
        tabIndex={-1}
        onPress={tapOutside}
      />
      <View style={[styles.content, childrenStyle]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.black[60],
  },
  content: { maxWidth: '100%' },
});
