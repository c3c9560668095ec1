/*
 * Pads its bottom by as much as the keyboard covers of it. Layout events measure the space below
 * the view, and the animated style sets that against the keyboard's height.
 */
import { useRef } from 'react';
import { type LayoutChangeEvent, useWindowDimensions, type View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { useHeight } from './localKeyboard';
import type { KeyboardAvoidingProps } from './types';

export function AvoidingView({
  behavior: _,
  keyboardVerticalOffset = 0,
  enabled = true,
  style,
  onLayout,
  ...rest
}: KeyboardAvoidingProps) {
  const window = useWindowDimensions();
  const view = useRef<View>(null);
  const keyboardHeight = useHeight();
  /** What stands between this view and the bottom of the screen. */
  const below = useSharedValue(0);

  const room = useAnimatedStyle(() => {
    const height = enabled ? keyboardHeight.get() : 0;
    // A keyboard of 300 over a view that ends 80 above the bottom covers 220; a view that ends
    // higher than the keyboard gets a negative number, cut to 0 below.
    const covered = height > 0 ? height + keyboardVerticalOffset - below.get() : 0;
    return { paddingBottom: Math.max(0, covered) };
  });

  function measure(event: LayoutChangeEvent) {
    onLayout?.(event);
    const { height } = event.nativeEvent.layout;
    view.current?.measureInWindow((_x, top) => below.set(window.height - top - height));
  }

  // `style` and `onLayout` come after `rest`, and `room` comes last so that its padding wins.
  return <Animated.View ref={view} {...rest} style={[style, room]} onLayout={measure} />;
}
