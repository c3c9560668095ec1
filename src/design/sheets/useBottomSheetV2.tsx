import { useNavigation, usePathname } from 'expo-router';
import { useEffect, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomSheet, type BottomSheetOptions } from './BottomSheet';
import { Overlay } from './Overlays';
import type { SheetLife } from './sheetLife';
import { type BottomSheetControls, useSheetLife } from './useBottomSheet';

/**
 * A sheet over the whole app, tab bar included. It opens only while its page is in front, and closes
 * when the route changes.
 */
export function useBottomSheetV2(options: BottomSheetOptions = {}): BottomSheetControls {
  const navigation = useNavigation();
  const { life, isOpen, opening, closeSheet } = useSheetLife(options.onClose, navigation.isFocused);
  const { bottom } = useSafeAreaInsets();

  return {
    openSheet: life.open,
    closeSheet,
    setIsOpen: life.setOpen,
    isOpen,
    renderBottomSheet: ({ children }) =>
      isOpen ? (
        <Overlay>
          <BottomSheet
            key={opening}
            {...options}
            life={life}
            isKeyboardAvoidingView
            isEdgeOutside
            style={[{ paddingBottom: bottom || 16 }, options.style]}
          >
            {children}
          </BottomSheet>
          <CloseOnRouteChange life={life} />
        </Overlay>
      ) : null,
  };
}

/** Stands apart, so that only an open sheet follows the route. */
function CloseOnRouteChange({ life }: { life: SheetLife }) {
  const path = usePathname();
  const openedAt = useRef(path);
  useEffect(() => {
    if (path !== openedAt.current) void life.close();
  }, [life, path]);
  return null;
}
