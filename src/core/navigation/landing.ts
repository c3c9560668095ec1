import { useSyncExternalStore } from 'react';

import { Emitter } from '@/emitter';

let isOpen = false;
const changes = new Emitter<{ change: [] }>();

/** Whether it is still open which tab a user who comes in will see. */
export const landing = {
  setOpen(next: boolean): void {
    if (next === isOpen) return;
    isOpen = next;
    changes.emit('change');
  },
};

const subscribe = (listener: () => void) => changes.on('change', listener);

export const useIsLanding = () => useSyncExternalStore(subscribe, () => isOpen);
