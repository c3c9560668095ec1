/*
 * Fetches one page of the chat search: the parameters, cursor included, go through cursorParams
 * into the query string, and the caller gets the body of the response.
 */
import type { Chat } from '@/chat/chatRecords';
import { apiClient } from '@/core/network/apiClient';
import { type Cursor, cursorParams } from '@/core/network/useInfiniteCursor';
import type { CursorPage } from '@/core/records';

export interface SearchChatsParams {
  keyword?: string;
  tag?: string;
  sort_by: string;
  page_size: number;
  cursor?: Cursor | string;
}

export const SearchApi = {
  async searchChats(params: SearchChatsParams): Promise<CursorPage<Chat>> {
    const { data } = await apiClient.get<CursorPage<Chat>>('/search/chats', {
      params: cursorParams(params),
    });
    return data;
  },
};
