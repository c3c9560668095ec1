import type { Leaving } from './types';

const page = (globalThis as { window?: Partial<Window> }).window;

/** The page is closed, reloaded or left for another address. */
export const leaving: Leaving = {
  onLeave(listener) {
    page?.addEventListener?.('pagehide', listener);
    return () => page?.removeEventListener?.('pagehide', listener);
  },
  lastRequest: { adapter: 'fetch', fetchOptions: { keepalive: true } },
};
