/*
 * Keeps whether a modal is shown and hands out the setter together with a function that draws the
 * modal in place, inside the calling view.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { backButton } from '@/platform/backButton';

import { type ModalControls, ModalLayer, type ModalOptions } from './ModalLayer';

/** A modal over the view that holds it. */
export function useModal({ onClose, style, childrenStyle }: ModalOptions = {}): ModalControls {
  const [isModal, setIsModal] = useState(false);

  // Calls `onClose` before the modal goes. An owner that calls `setIsModal(false)` itself gets no
  // `onClose`.
  function dismiss() {
    onClose?.();
    setIsModal(false);
  }

  const escape = useEffectEvent(dismiss);
  // Subscribed only while the modal is shown, so a hidden one does not answer.
  useEffect(() => (isModal ? backButton.onEscape(() => escape()) : undefined), [isModal]);

  return {
    setIsModal,
    renderModal: ({ children }) =>
      isModal ? (
        <ModalLayer onDismiss={dismiss} style={style} childrenStyle={childrenStyle}>
          {children}
        </ModalLayer>
      ) : null,
  };
}
