import { useSyncExternalStore } from 'react';

import { onSignOut } from '@/core/auth/session';
import { Emitter } from '@/emitter';

/**
 * Values by id that outlive the components that show them. Whoever reads an entry redraws only
 * when that one changes; signing out forgets them all.
 */
export interface EntryStore<T> {
  get(id: string): T | undefined;
  /** Without a value the entry goes. */
  set(id: string, value: T | undefined): void;
  subscribe(id: string, listener: () => void): () => void;
}

export function entryStore<T>(): EntryStore<T> {
  const { clear, ...store } = createEntries<T>();
  onSignOut(clear);
  return store;
}

/** The same for what belongs to one component: it goes with it. */
export function createEntries<T>(): EntryStore<T> & { clear: () => void } {
  const values = new Map<string, T>();
  const changes = new Emitter<Record<string, []>>();

  return {
    clear() {
      const ids = [...values.keys()];
      values.clear();
      ids.forEach((id) => changes.emit(id));
    },
    get: (id) => values.get(id),
    set(id, value) {
      if (Object.is(values.get(id), value)) return;
      if (value === undefined) values.delete(id);
      else values.set(id, value);
      changes.emit(id);
    },
    subscribe: (id, listener) => changes.on(id, listener),
  };
}

export function useEntry<T>(store: EntryStore<T>, id: string): T | undefined {
  return useSyncExternalStore(
    (listener) => store.subscribe(id, listener),
    () => store.get(id),
  );
}
