import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';

import { toastConfig } from './toastConfig';

export function AppToast() {
  const { top } = useSafeAreaInsets();
  return <Toast config={toastConfig} visibilityTime={2000} topOffset={top + 8} />;
}
