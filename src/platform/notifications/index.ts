/*
 * Plays the permission with one flag, which starts as allowed and changes through an `allowed`
 * event or the switch in `openSystemSettings`. A request is recorded and answers with the flag,
 * but does not change it.
 */
import { onLocalEvent, recordCall } from '@/platform/localPlatform';

import { openSystemSettings } from './systemSettings';
import type { Notifications } from './types';

let isAllowed = true;
onLocalEvent('notifications', 'allowed', (allowed: boolean) => (isAllowed = allowed));

export const notifications: Notifications = {
  createChannel: async (id, name) => recordCall('notifications', 'createChannel', id, name),
  isAllowed: async () => isAllowed,
  async requestPermission() {
    recordCall('notifications', 'requestPermission');
    return isAllowed;
  },
  async openSettings() {
    recordCall('notifications', 'openSettings');
    // Waits until the dialog is closed; until then `isAllowed` still gives the old answer.
    isAllowed = await openSystemSettings(isAllowed);
  },
};
