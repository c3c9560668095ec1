/*
 * Decides how a toast of each type looks. The success and error types share StatusToast and use
 * only text1, while the push banner also shows text2 and takes its press handler from props.
 */
import type { ReactNode } from 'react';
import type { ToastConfigParams } from 'react-native-toast-message';

import { colors } from '@/design/colors';
import { IcCompleted2Fill20 } from '@/design/icons/check';
import { IcResetFill20 } from '@/design/icons/reset';

import { PushBanner } from './PushBanner';
import { StatusToast } from './StatusToast';
import type { ToastRequest, ToastType } from './toast';

type ToastProps = ToastConfigParams<ToastRequest['props']>;

/**
 * Record demands a renderer for each ToastType, so a new type without one doesn't compile.
 */
export const toastConfig: Record<ToastType, (toast: ToastProps) => ReactNode> = {
  customSuccessToast: ({ text1 }) => (
    <StatusToast
      icon={<IcCompleted2Fill20 />}
      color={`${colors.additional.positiveNoti}E5`}
      text={text1}
    />
  ),
  customErrorToast: ({ text1 }) => (
    <StatusToast
      icon={<IcResetFill20 />}
      color={`${colors.additional.negativeNoti}E5`}
      text={text1}
    />
  ),
  pushNotificationBanner: ({ text1, text2, props }) => (
    <PushBanner title={text1} body={text2} onPress={props?.onPress} />
  ),
};
