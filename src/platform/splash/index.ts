/*
 * Hands both splash calls, by name, to the local platform's recorder.
 */
import { recordCall } from '@/platform/localPlatform';

import type { Splash } from './types';

export const splash: Splash = {
  keep: () => recordCall('splash', 'keep'),
  hide: () => recordCall('splash', 'hide'),
};
