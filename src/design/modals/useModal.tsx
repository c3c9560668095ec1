import { useState } from 'react';

import { type ModalControls, ModalLayer, type ModalOptions } from './ModalLayer';

/** A modal over the view that holds it. */
export function useModal({ onClose, style, childrenStyle }: ModalOptions = {}): ModalControls {
  const [isModal, setIsModal] = useState(false);

  function dismiss() {
    onClose?.();
    setIsModal(false);
  }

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
