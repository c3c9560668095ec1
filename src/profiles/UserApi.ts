/*
 * Wraps the endpoints of the signed-in user in thin calls that hand back the response body alone.
 * Lists come page by page: the parameters pass through cursorParams, and the answer is typed as a
 * page with a cursor. The writes answer unknown, so a caller has to check such a body before
 * reading fields from it. Nothing is caught here; a failed request rejects towards the caller.
 */
import type { Chat } from '@/chat/chatRecords';
import { apiClient } from '@/core/network/apiClient';
import { path } from '@/core/network/path';
import { type Cursor, cursorParams } from '@/core/network/useInfiniteCursor';
import type { CursorPage, ItemAnswer } from '@/core/records';

import type { ConsentChange, UserConsent } from './consentRecords';
import type { CreatorListItem } from './creators/creatorRecords';

interface PageParams {
  page_size: number;
  cursor?: Cursor;
}

/** A chat that the user likes; the app calls it a friend. */
export interface FavoriteChat extends Chat {
  favorite_at?: string;
}

/** The signed-in user's lists and choices. */
export const UserApi = {
  /** Takes the id of a chat. */
  async postCharactersSetFavorite({
    characterId,
    ...body
  }: {
    characterId: string;
    favorite: boolean;
  }): Promise<unknown> {
    // The id goes into the path and the rest into the body, so one call both likes, with {
    // favorite: true }, and takes the like back, with { favorite: false }.
    const { data } = await apiClient.post<unknown>(
      path`/user/characters/${characterId}/favorite`,
      body,
    );
    return data;
  },

  async getChatFavorites(params: PageParams): Promise<CursorPage<FavoriteChat>> {
    const { data } = await apiClient.get<CursorPage<FavoriteChat>>('/user/favorite-chats', {
      params: cursorParams(params),
    });
    return data;
  },

  async getChatFavoriteStatistics(): Promise<unknown> {
    const { data } = await apiClient.get<unknown>('/user/favorite-chats/statistics');
    return data;
  },

  async getChatBlocks(params: PageParams): Promise<CursorPage<Chat>> {
    const { data } = await apiClient.get<CursorPage<Chat>>('/user/blocked-chats', {
      params: cursorParams(params),
    });
    return data;
  },

  async patchUserProfile(body: { language_code: string }): Promise<unknown> {
    // The next change waits for this one, so it must end.
    const { data } = await apiClient.patch<unknown>('/user/profile', body, { timeout: 30_000 });
    return data;
  },

  // Reading and writing differ in shape: here a channel holds { consent: true }, while
  // postUserConsent takes the bare true.
  async getUserConsent(): Promise<ItemAnswer<UserConsent>> {
    const { data } = await apiClient.get<ItemAnswer<UserConsent>>('/user/consent');
    return data;
  },

  async postUserConsent(body: ConsentChange): Promise<unknown> {
    const { data } = await apiClient.post<unknown>('/user/consent', body);
    return data;
  },

  // with_chats goes through cursorParams together with the page parameters.
  async getUserFollowingCreators(
    params: PageParams & { with_chats?: boolean },
  ): Promise<CursorPage<CreatorListItem>> {
    const { data } = await apiClient.get<CursorPage<CreatorListItem>>('/user/following-creators', {
      params: cursorParams(params),
    });
    return data;
  },

  async getUserBlockedCreators(params: PageParams): Promise<CursorPage<CreatorListItem>> {
    const { data } = await apiClient.get<CursorPage<CreatorListItem>>('/user/blocked-creators', {
      params: cursorParams(params),
    });
    return data;
  },
};
