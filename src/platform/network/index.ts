/*
 * Reads the connection from the browser and sends its `online` event through `localPlatform`, so a
 * `return` emitted by hand reaches the same listeners.
 */
import { onLocalEvent } from '@/platform/localPlatform';

import type { Network } from './types';

const browser = globalThis as Partial<Pick<Window, 'navigator' | 'addEventListener'>>;

browser.addEventListener?.('online', () => globalThis.localPlatform?.emit('network', 'return'));

export const network: Network = {
  // Without a `navigator` the value is undefined, which counts as connected.
  isConnected: () => browser.navigator?.onLine !== false,
  onReturn: (listener) => onLocalEvent('network', 'return', listener),
};
