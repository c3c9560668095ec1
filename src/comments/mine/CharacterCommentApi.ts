import type { ChatComment } from '@/chat/chatRecords';
import { apiClient } from '@/core/network/apiClient';
import type { CursorPageV2 } from '@/core/records';

export const CharacterCommentApi = {
  /** What the signed-in user has written below any chat. */
  async getMyComments(params: { limit: number; after?: string | number }) {
    const { data } = await apiClient.get<CursorPageV2<ChatComment>>('/user/chat-comments', {
      params,
    });
    return data;
  },
};
