import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** The size of the view that gets `onLayout`; it stays while another screen covers the view. */
export function useSize() {
  const [size, setSize] = useState({ width: 0, height: 0 });

  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    const { width, height } = layout;
    if (width > 0 && height > 0) setSize({ width, height });
  }

  return { size, onLayout };
}
