import { useSyncExternalStore } from 'react';

import { onSignOut } from '@/core/auth/session';
import { Emitter } from '@/emitter';

let isOpen = false;
/** A screen has sent the user to a tab, which no later decision may undo. */
let isSent = false;
onSignOut(() => (isSent = false));
const changes = new Emitter<{ change: [] }>();

/** Whether it is still open which tab a user who comes in will see. */
export const landing = {
  isSent: () => isSent,
  send(): void {
    isSent = true;
  },
  setOpen(next: boolean): void {
    if (next === isOpen) return;
    isOpen = next;
    changes.emit('change');
  },
};

const subscribe = (listener: () => void) => changes.on('change', listener);

export const useIsLanding = () => useSyncExternalStore(subscribe, () => isOpen);
