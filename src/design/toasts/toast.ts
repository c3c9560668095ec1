import Toast from 'react-native-toast-message';

export type ToastType = 'customSuccessToast' | 'customErrorToast' | 'pushNotificationBanner';

export interface ToastRequest {
  type: ToastType;
  text1?: string;
  text2?: string;
  /** In milliseconds; the host's own when absent. */
  visibilityTime?: number;
  /** Off keeps the toast until it is hidden. */
  autoHide?: boolean;
  props?: { onPress?: () => void };
}

export function showToast(request: ToastRequest): void {
  Toast.show(request);
}

export function hideToast(): void {
  Toast.hide();
}
