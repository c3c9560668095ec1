/*
 * Wraps the requests for products, store purchases and orders, and returns the body of each answer
 * without the HTTP envelope. Failed requests reject to the caller, as nothing is caught here.
 */
import { apiClient } from '@/core/network/apiClient';
import { path } from '@/core/network/path';
import type { ItemAnswer, ItemsAnswer } from '@/core/records';
import type { CardOrder, StorePurchaseRequest } from '@/wallet/purchases/purchaseRecords';

import { PurchaseChannel, type ServerProduct } from './productRecords';

export const ProductApi = {
  async getProducts({ channel, isWeb }: { channel: PurchaseChannel; isWeb: boolean }) {
    // On the web the server gets two channels in one parameter, joined by a comma; elsewhere just
    // the given one.
    const channels = isWeb ? `${channel},${PurchaseChannel.WEB}` : channel;
    const { data } = await apiClient.get<ItemsAnswer<ServerProduct>>('/v1/products', {
      params: { channels },
    });
    return data;
  },

  async requestPurchase(body: StorePurchaseRequest) {
    const { data } = await apiClient.post<{
      success: boolean;
      item: { product_point_amount: number };
    }>('/store/purchase', body);
    return data;
  },

  async getPurchase(orderNumber: string) {
    const { data } = await apiClient.get<ItemAnswer<CardOrder>>(path`/purchases/${orderNumber}`);
    return data;
  },
};
