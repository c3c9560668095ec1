/*
 * Presets `useModalV2` so that its content fills the width at the lower edge, and returns its
 * controls unchanged. The padding below is the safe-area inset, or 16 where that is 0: an inset of
 * 34 gives 34, not 50.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ModalControls } from './ModalLayer';
import { useModalV2 } from './useModalV2';

/** A modal at the foot of the screen; takes a `DrawerBox`. */
export function useMenu({ onClose }: { onClose?: () => void } = {}): ModalControls {
  const { bottom } = useSafeAreaInsets();
  return useModalV2({
    onClose,
    style: styles.backdrop,
    childrenStyle: [styles.menu, { paddingBottom: bottom || 16 }],
  });
}

const styles = StyleSheet.create({
  backdrop: { justifyContent: 'flex-end' },
  menu: { width: '100%', paddingTop: 16, paddingHorizontal: 16 },
});
