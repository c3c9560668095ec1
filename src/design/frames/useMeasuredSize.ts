import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

export interface Size {
  width: number;
  height: number;
}

/** The size of a view, once it is known. It holds while a browser hides the screen. */
export function useMeasuredSize() {
  const [size, setSize] = useState<Size>();

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    const { width, height } = layout;
    if (width > 0 && height > 0) setSize({ width, height });
  }
  return [size, measure] as const;
}
