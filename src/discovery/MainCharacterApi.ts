import type { Chat } from '@/chat/chatRecords';
import { apiClient } from '@/core/network/apiClient';
import { path } from '@/core/network/path';
import type { CursorPageV2, ItemAnswer } from '@/core/records';

export interface RankedChatsParams {
  limit: number;
  /** Pairs of a field and a direction, such as "created_at:desc,id:desc". */
  sort: string;
  tag?: string;
  after?: string | number;
}

/** The public chats in order of popularity. */
export const MainCharacterApi = {
  async getRankedChats(params: RankedChatsParams): Promise<CursorPageV2<Chat>> {
    const { data } = await apiClient.get<CursorPageV2<Chat>>('/ranked-chats', { params });
    return data;
  },

  async getRankedChatDetail(chatId: string): Promise<ItemAnswer<Chat>> {
    const { data } = await apiClient.get<ItemAnswer<Chat>>(path`/ranked-chats/${chatId}`);
    return data;
  },
};
