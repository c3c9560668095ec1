import { onLocalEvent } from '@/platform/localPlatform';

import type { BackButton } from './types';

interface Entry {
  listener: () => void;
  isForButton: boolean;
}

/** Oldest first. */
const entries = new Set<Entry>();

function add(listener: () => void, isForButton: boolean) {
  const entry = { listener, isForButton };
  entries.add(entry);
  return () => {
    entries.delete(entry);
  };
}

onLocalEvent('backButton', 'press', () => {
  [...entries].findLast((entry) => entry.isForButton)?.listener();
});

const page = (globalThis as { document?: Document }).document;
// On the way down: a text field keeps its keys to itself on the way up.
page?.addEventListener(
  'keydown',
  (event) => {
    if (event.key === 'Escape' && !event.isComposing) [...entries].at(-1)?.listener();
  },
  true,
);

export const backButton: BackButton = {
  onPress: (listener) => add(listener, true),
  onEscape: (listener) => add(listener, false),
};
