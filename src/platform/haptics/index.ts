/*
 * Turns each feedback into a `recordCall` under 'haptics'; `vibrate` alone passes an argument, its
 * pattern.
 */
import { recordCall } from '@/platform/localPlatform';

import type { Haptics } from './types';

export const haptics: Haptics = {
  tick: () => recordCall('haptics', 'tick'),
  impact: () => recordCall('haptics', 'impact'),
  success: () => recordCall('haptics', 'success'),
  vibrate: (pattern) => recordCall('haptics', 'vibrate', pattern),
};
