/*
 * Measures the view that holds a sheet and derives two limits from it: a height cap for layout,
 * and an animated lift that follows the keyboard. The cap goes through React state, the lift
 * through shared values, so the lift can move without a redraw.
 */
import { type RefObject, useState, useSyncExternalStore } from 'react';
import { type LayoutChangeEvent, useWindowDimensions, type View } from 'react-native';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { keyboard } from '@/platform/keyboard';

/** The part of the screen that a sheet can use, and how far the keyboard pushes it up. */
export function useSheetArea(view: RefObject<View | null>, avoidsKeyboard: boolean) {
  const window = useWindowDimensions();
  const { top: topInset } = useSafeAreaInsets();
  // Until the first layout is measured, the view is taken to fill the window.
  const [area, setArea] = useState({ top: 0, height: window.height });
  const keyboardHeight = useSyncExternalStore(
    keyboard.onChange,
    keyboard.getHeight,
    keyboard.getHeight,
  );

  const covered = keyboard.useHeight();
  const below = useSharedValue(0);
  // Only the part of the keyboard that reaches above the view's bottom edge counts. With 80 below
  // the view and a keyboard of 300, the lift is 220.
  const lift = useDerivedValue(() =>
    avoidsKeyboard ? Math.max(0, covered.get() - below.get()) : 0,
  );

  function onLayout(event: LayoutChangeEvent) {
    const { height } = event.nativeEvent.layout;
    view.current?.measureInWindow((_x, top) => {
      below.set(Math.max(0, window.height - top - height));
      setArea({ top, height });
    });
  }

  // In a window of 800, a view from 0 to 720 and a keyboard of 300 give min(720, 500) = 500; a top
  // inset of 40 leaves a `maxHeight` of 460.
  const bottom = Math.min(
    area.top + area.height,
    avoidsKeyboard ? window.height - keyboardHeight : window.height,
  );
  return {
    onLayout,
    lift,
    height: area.height,
    maxHeight: bottom - Math.max(area.top, topInset),
  };
}
