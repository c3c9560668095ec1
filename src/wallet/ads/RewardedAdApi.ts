/*
 * Opens an attempt at watching an ad on the server and asks later how it went, by the number that
 * the first call returned.
 */
import { apiClient } from '@/core/network/apiClient';
import { path } from '@/core/network/path';
import type { ItemAnswer } from '@/core/records';

import type { AdAttempt } from './adRecords';

export const RewardedAdApi = {
  // The number may come back as a number, while getAttemptStatus takes a string, so callers have
  // to convert it.
  async createAttempt(body: { provider: 'admob'; unit_id: string }) {
    const { data } = await apiClient.post<ItemAnswer<{ attempt_number: string | number }>>(
      '/ads/attempts',
      body,
    );
    return data;
  },

  async getAttemptStatus(attemptNumber: string) {
    const { data } = await apiClient.get<ItemAnswer<AdAttempt>>(
      path`/ads/attempts/${attemptNumber}`,
    );
    return data;
  },
};
