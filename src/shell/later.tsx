import { type ComponentType, createElement, useEffect, useSyncExternalStore } from 'react';

import { logFailure } from '@/core/network/logFailure';
import { Emitter } from '@/emitter';

type Pages = typeof import('./laterPages');

const RETRY_DELAY = 1000;

let pages: Pages | undefined;
let isLoading = false;
const loading = new Emitter<{ end: [] }>();

/** Called once the first screen stands, so that nobody waits for the next one. */
export function loadPages(): void {
  if (pages || isLoading) return;
  isLoading = true;
  import('./laterPages')
    .then((loaded) => {
      pages = loaded;
      loading.emit('end');
    })
    .catch((error: unknown) => {
      logFailure('Failed to load the pages', error);
      setTimeout(loadPages, RETRY_DELAY);
    })
    .finally(() => (isLoading = false));
}

const subscribe = (listener: () => void) => loading.on('end', listener);

/**
 * A component that does not delay the first screen: `later((pages) => pages.ChatPage)`.
 * Not `lazy`, which holds back what has loaded for up to 300 ms.
 */
export function later<Props extends object>(pick: (pages: Pages) => ComponentType<Props>) {
  return function Later(props: Props) {
    const loaded = useSyncExternalStore(subscribe, () => pages);
    useEffect(loadPages, []);
    return loaded ? createElement(pick(loaded), props) : null;
  };
}
