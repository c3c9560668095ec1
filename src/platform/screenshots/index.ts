import { onLocalEvent } from '@/platform/localPlatform';

import type { Screenshots } from './types';

const page = (globalThis as { document?: Partial<Document> }).document;

/** A browser tells of the key alone, and not on every system. */
export const screenshots: Screenshots = {
  onTaken(listener) {
    const stop = onLocalEvent('screenshots', 'taken', listener);
    const hear = ({ key }: KeyboardEvent) => {
      if (key === 'PrintScreen') listener();
    };
    page?.addEventListener?.('keyup', hear);
    return () => {
      stop();
      page?.removeEventListener?.('keyup', hear);
    };
  },
};
