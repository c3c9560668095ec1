/*
 * Fetches pages of notifications and marks them all as read, through the same address with
 * different methods.
 */
import { apiClient } from '@/core/network/apiClient';
import type { CursorPageV2 } from '@/core/records';

import type { Notification, NotificationTab } from './notificationRecords';

interface PageParams {
  type?: NotificationTab;
  limit?: number;
  after?: string | number;
}

export const NotificationApi = {
  async getNotifications({ type, limit, after }: PageParams = {}): Promise<
    CursorPageV2<Notification>
  > {
    // A parameter without a value is left out of the query. "all" is a tab and no filter: `{ type:
    // 'all', limit: 20 }` sends only the limit, while "like" is sent along.
    const { data } = await apiClient.get<CursorPageV2<Notification>>('/user/notifications', {
      params: {
        ...(type && type !== 'all' && { type }),
        ...(limit && { limit }),
        ...(after && { after }),
      },
    });
    return data;
  },

  async readAllNotifications(): Promise<unknown> {
    const { data } = await apiClient.patch<unknown>('/user/notifications');
    return data;
  },
};
