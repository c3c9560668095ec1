import type { ReactNode } from 'react';
import type { ToastConfigParams } from 'react-native-toast-message';

import type { ToastRequest, ToastType } from './toast';

type ToastProps = ToastConfigParams<ToastRequest['props']>;

export const toastConfig: Record<ToastType, (toast: ToastProps) => ReactNode> = {
  customSuccessToast: () => null,
  customErrorToast: () => null,
  pushNotificationBanner: () => null,
};
