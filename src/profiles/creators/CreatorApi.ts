/*
 * Sends the requests about creators and unwraps their answers for the query hooks, which add
 * caching and shared state on top. Nothing is kept here, and a failed request rejects to the
 * caller. Two answer shapes occur: a single record comes wrapped in an item, which most methods
 * for one creator take out, while pages are returned whole because their cursor is needed to load
 * the next one.
 */
import type { Chat } from '@/chat/chatRecords';
import { apiClient } from '@/core/network/apiClient';
import { fileForm, multipart, type PickedFile } from '@/core/network/fileForm';
import { path } from '@/core/network/path';
import { type Cursor, cursorParams } from '@/core/network/useInfiniteCursor';
import type { CursorPage, CursorPageV2, ItemAnswer, MediaProfile } from '@/core/records';

import type { CreatorListItem, CreatorProfileItem, CreatorProfileUpdate } from './creatorRecords';

/**
 * Goes to the server as it is, unlike CreatorsParams, whose cursor passes through cursorParams
 * first.
 */
export interface CreatorChatsParams {
  limit: number;
  sort?: string;
  after?: string | number;
}

export interface CreatorsParams {
  page_size: number;
  sort_type: string;
  keyword?: string;
  cursor?: Cursor;
}

export const CreatorApi = {
  async getCreatorProfile(handle: string): Promise<CreatorProfileItem> {
    const { data } = await apiClient.get<ItemAnswer<CreatorProfileItem>>(path`/creators/${handle}`);
    return data.item;
  },

  // The body is a partial update whose media names an uploaded picture by profile_id, so the
  // upload through postCreatorMedias has to come first.
  async putCreatorProfile(handle: string, body: CreatorProfileUpdate): Promise<unknown> {
    const { data } = await apiClient.put<unknown>(path`/creators/${handle}`, body);
    return data;
  },

  async getCreatorChats(handle: string, params: CreatorChatsParams): Promise<CursorPageV2<Chat>> {
    const { data } = await apiClient.get<CursorPageV2<Chat>>(path`/creators/${handle}/chats`, {
      params,
    });
    return data;
  },

  /** Answers with the state after the request. */
  async postCreatorFollow(
    handle: string,
    body: { follow: boolean },
  ): Promise<{ is_following: boolean }> {
    const { data } = await apiClient.post<ItemAnswer<{ is_following: boolean }>>(
      path`/creators/${handle}/follow`,
      body,
    );
    return data.item;
  },

  // One endpoint serves both directions: block: true blocks and block: false lifts it again, just
  // as follow does above.
  async postCreatorBlock(handle: string, body: { block: boolean }): Promise<unknown> {
    const { data } = await apiClient.post<ItemAnswer<unknown>>(
      path`/creators/${handle}/block`,
      body,
    );
    return data.item;
  },

  // Returns the wrapper and not the item inside it, so callers read the uploaded picture from
  // item. The form is awaited before the request starts; if building it fails, nothing is sent.
  async postCreatorMedias(file: PickedFile): Promise<ItemAnswer<MediaProfile>> {
    const { data } = await apiClient.post<ItemAnswer<MediaProfile>>(
      '/creator/medias',
      await fileForm(file),
      multipart,
    );
    return data;
  },

  async getCreators(params: CreatorsParams): Promise<CursorPage<CreatorListItem>> {
    const { data } = await apiClient.get<CursorPage<CreatorListItem>>('/creators', {
      params: cursorParams(params),
    });
    return data;
  },
};
