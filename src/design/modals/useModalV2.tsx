import { useState } from 'react';

import { type ModalControls, ModalLayer, type ModalOptions } from './ModalLayer';
import { ModalWindow } from './ModalWindow';

/** A modal over the whole app, tab bar included; it fades, and the back button hides it. */
export function useModalV2({ onClose, style, childrenStyle }: ModalOptions = {}): ModalControls {
  const [isModal, setIsModal] = useState(false);

  function dismiss() {
    onClose?.();
    setIsModal(false);
  }

  return {
    setIsModal,
    renderModal: ({ children }) => (
      <ModalWindow isVisible={isModal} onBack={dismiss}>
        <ModalLayer onDismiss={dismiss} style={style} childrenStyle={childrenStyle}>
          {children}
        </ModalLayer>
      </ModalWindow>
    ),
  };
}
