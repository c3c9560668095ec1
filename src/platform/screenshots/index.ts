import { onLocalEvent } from '@/platform/localPlatform';

import type { Screenshots } from './types';

export const screenshots: Screenshots = {
  onTaken: (listener) => onLocalEvent('screenshots', 'taken', listener),
};
