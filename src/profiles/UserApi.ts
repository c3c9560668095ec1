import { apiClient } from '@/core/network/apiClient';

export const UserApi = {
  async patchUserProfile(body: { language_code: string }): Promise<unknown> {
    const { data } = await apiClient.patch<unknown>('/user/profile', body);
    return data;
  },
};
