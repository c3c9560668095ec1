import { isAxiosError } from 'axios';

import { apiClient, inBackground } from '@/core/network/apiClient';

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
      if (!isAxiosError(error) || error.response?.status !== 429) throw error;
    }
  },
};
