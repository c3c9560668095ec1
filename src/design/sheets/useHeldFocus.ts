import { type RefObject, useEffect, useState } from 'react';
import type { View } from 'react-native';

import { focus } from '@/platform/focus';

/** While a layer is mounted, keyboard and screen reader stay in it; then they go back. */
export function useHeldFocus(layer: RefObject<View | null>) {
  const [giveBack] = useState(() => focus.save());

  useEffect(() => {
    const letOut = layer.current ? focus.moveInto(layer.current) : undefined;
    return () => {
      letOut?.();
      giveBack();
    };
  }, [layer, giveBack]);
}
