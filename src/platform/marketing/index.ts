/*
 * Sends nothing: each method only adds an entry under `braze`, with its arguments, to the calls
 * that `localPlatform` holds. The configured flag is fixed, so no key or endpoint is needed.
 */
import { recordCall } from '@/platform/localPlatform';

import type { Marketing } from './types';

export const marketing: Marketing = {
  isConfigured: true,
  start: () => recordCall('braze', 'start'),
  logEvent: (name, properties) => recordCall('braze', 'logEvent', name, properties),
  changeUser: (userId) => recordCall('braze', 'changeUser', userId),
  wipe: () => recordCall('braze', 'wipe'),
  registerPushToken: (token) => recordCall('braze', 'registerPushToken', token),
  flush: () => recordCall('braze', 'flush'),
};
