import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import type { View } from 'react-native';

import { focus } from '@/platform/focus';

/** While a layer is mounted, keyboard and screen reader stay in it; then they go back. */
export function useHeldFocus(layer: RefObject<View | null>, onEscape?: () => void) {
  const [giveBack] = useState(() => focus.save());
  const hasEscape = onEscape !== undefined;
  const escape = useEffectEvent(() => onEscape?.());

  useEffect(() => {
    const letOut = layer.current
      ? focus.moveInto(layer.current, hasEscape ? () => escape() : undefined)
      : undefined;
    return () => {
      letOut?.();
      giveBack();
    };
  }, [layer, giveBack, hasEscape]);
}
