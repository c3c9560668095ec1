import { AccessibilityInfo } from 'react-native';

import type { Focus } from './types';

export const focus: Focus = {
  setReachable: () => undefined,
  // The system finds its way back by itself.
  save: () => () => undefined,
  moveInto(layer) {
    AccessibilityInfo.sendAccessibilityEvent(layer, 'focus');
    return () => undefined;
  },
};
