/*
 * Mounts the toast host over the whole screen and tracks whether a toast is showing. The host's
 * show and hide callbacks set that state, which decides if the layer is reachable; `box-none` lets
 * touches beside the toast through.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';

import { ReachableView } from '@/design/frames/ReachableView';

import { toastConfig } from './toastConfig';

export function AppToast() {
  const { top } = useSafeAreaInsets();
  const [isShown, setShown] = useState(false);

  // The host keeps the last toast mounted above the screen.
  return (
    <ReachableView isReachable={isShown} style={StyleSheet.absoluteFill} pointerEvents="box-none">
      <Toast
        config={toastConfig}
        visibilityTime={2000}
        topOffset={top + 8}
        onShow={() => setShown(true)}
        onHide={() => setShown(false)}
      />
    </ReachableView>
  );
}
