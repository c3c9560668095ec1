/*
 * Reads the free offers, optionally those of one code, and claims one by its id. Reading gives the
 * whole answer, not just its list.
 */
import { apiClient } from '@/core/network/apiClient';
import { path } from '@/core/network/path';
import type { ItemsAnswer } from '@/core/records';

import type { Promotion } from './promotionRecords';

export const PromotionApi = {
  async getPromotion(params?: { code?: string }) {
    const { data } = await apiClient.get<ItemsAnswer<Promotion>>('/v1/promotions', { params });
    return data;
  },

  async postPromotion({ id }: { id: string }): Promise<void> {
    await apiClient.post(path`/promotions/${id}/grant`);
  },
};
