import { apiClient } from '@/core/network/apiClient';
import type { CursorPage } from '@/core/records';

import type { CreatorListItem } from './creators/creatorRecords';

export const UserApi = {
  async patchUserProfile(body: { language_code: string }): Promise<unknown> {
    // The next change waits for this one, so it must end.
    const { data } = await apiClient.patch<unknown>('/user/profile', body, { timeout: 30_000 });
    return data;
  },

  async getUserFollowingCreators(params: { page_size: number }) {
    const { data } = await apiClient.get<CursorPage<CreatorListItem>>('/user/following-creators', {
      params,
    });
    return data;
  },
};
