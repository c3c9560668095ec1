import { onLocalEvent } from '@/platform/localPlatform';

import type { BackButton } from './types';

const listeners: (() => void)[] = [];
const press = () => listeners.at(-1)?.();

onLocalEvent('backButton', 'press', press);

const page = (globalThis as { document?: Document }).document;
page?.addEventListener('keydown', (event) => {
  if (event.key === 'Escape' && !event.isComposing) press();
});

export const backButton: BackButton = {
  onPress(listener) {
    const entry = () => listener();
    listeners.push(entry);
    return () => {
      const index = listeners.indexOf(entry);
      if (index >= 0) listeners.splice(index, 1);
    };
  },
};
