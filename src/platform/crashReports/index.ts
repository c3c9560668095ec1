/*
 * Records each call instead of sending a report, and hands the root component back unwrapped; even
 * `crash` ends nothing here.
 */
import { recordCall } from '@/platform/localPlatform';

import type { CrashReports } from './types';

export const crashReports: CrashReports = {
  start: () => recordCall('crashReports', 'start'),
  wrapRoot: (root) => root,
  setUser: (userId) => recordCall('crashReports', 'setUser', userId),
  report: (message) => recordCall('crashReports', 'report', message),
  crash: () => recordCall('crashReports', 'crash'),
};
