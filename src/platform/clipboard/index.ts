/*
 * Copies a text through `expo-clipboard`, turning its answer of false into an error.
 */
import { setStringAsync } from 'expo-clipboard';

import { recordCall } from '@/platform/localPlatform';

import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  async copy(text) {
    recordCall('clipboard', 'copy', text);
    if (!(await setStringAsync(text))) throw new Error('Nothing was copied');
  },
};
