/*
 * Registers the device and reports app events, both with the inBackground options.
 */
import { apiClient, inBackground } from '@/core/network/apiClient';
import { failureOf } from '@/core/network/failure';

import type { AppEventRequest, DeviceRegistration } from './signInRecords';

export const DeviceApi = {
  async postDevice(body: DeviceRegistration): Promise<void> {
    await apiClient.post('/devices', body, inBackground);
  },

  /** An event that the server has no room for is dropped. */
  async postEvent(body: AppEventRequest): Promise<void> {
    try {
      await apiClient.post('/app/events', body, inBackground);
    } catch (error) {
      // A 429 resolves like a success, so the caller cannot tell that the event was dropped. Other
      // failures, a 500 for example, are thrown on.
      if (failureOf(error).status !== 429) throw error;
    }
  },
};
