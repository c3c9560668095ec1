/*
 * Reads and changes stories through the shared HTTP client. The three lists of stories go through
 * one helper and share its page type, while the favourites have a cursor of another shape. Calls
 * that fetch or publish return the response body; the other changes resolve to nothing. No error
 * is caught here, so a failed request rejects at the caller.
 */
import { apiClient } from '@/core/network/apiClient';
import { path } from '@/core/network/path';
import type { CursorPageV2, ItemAnswer } from '@/core/records';

import type {
  ConversationStory,
  StoryMessagePage,
  StoryPublishRequest,
  StoryPurchaseRequest,
  StoryUpdateRequest,
} from './storyRecords';

interface PageParams {
  limit: number;
  after?: string | number;
}

/** In this list `id` is what `next` is elsewhere. */
interface FavoritesAnswer {
  items: ConversationStory[];
  /**
   * The id can be null, which `after` in PageParams does not accept, so a caller must rule that
   * out before asking for the next page.
   */
  cursor: { id?: string | number | null; has_next: boolean };
}

async function getStories(address: string, params: PageParams) {
  const { data } = await apiClient.get<CursorPageV2<ConversationStory>>(address, { params });
  return data;
}

export const StoryApi = {
  // The answer's type promises no more than the story's id; the other fields have to come from
  // getStoryDetail.
  async publishStory(conversationId: string, body: StoryPublishRequest) {
    const { data } = await apiClient.post<ItemAnswer<Pick<ConversationStory, 'id'>>>(
      path`/conversations/${conversationId}/stories`,
      body,
    );
    return data;
  },

  getStoryFeed: (params: PageParams) => getStories('/conversation-stories', params),

  getCreatorStories: (handle: string, params: PageParams) =>
    getStories(path`/creators/${handle}/conversation-stories`, params),

  getChatStories: (chatId: string, params: PageParams) =>
    getStories(path`/chats/${chatId}/conversation-stories`, params),

  async getStoryDetail(storyId: string) {
    const { data } = await apiClient.get<ItemAnswer<ConversationStory>>(
      path`/conversation-stories/${storyId}`,
    );
    return data;
  },

  // Resolves without the changed story, so a caller that shows it has to refresh its own copy.
  async updateStory(storyId: string, body: StoryUpdateRequest) {
    await apiClient.patch(path`/conversation-stories/${storyId}`, body);
  },

  async deleteStory(storyId: string) {
    await apiClient.delete(path`/conversation-stories/${storyId}`);
  },

  async getStoryMessages(storyId: string, params: PageParams) {
    const { data } = await apiClient.get<StoryMessagePage>(
      path`/conversation-stories/${storyId}/messages`,
      { params },
    );
    return data;
  },

  async purchaseStorySegment(storyId: string, body: StoryPurchaseRequest) {
    await apiClient.post(path`/conversation-stories/${storyId}/purchase`, body);
  },

  async getStoryFavorites(params: PageParams) {
    const { data } = await apiClient.get<FavoritesAnswer>('/user/favorite-conversation-stories', {
      params,
    });
    return data;
  },

  // Adding names the story in the body, under the server's snake_case key, while removing puts the
  // id into the path.
  async addStoryFavorite(body: { conversation_story_id: string }) {
    await apiClient.post('/user/favorite-conversation-stories', body);
  },

  async removeStoryFavorite(storyId: string) {
    await apiClient.delete(path`/user/favorite-conversation-stories/${storyId}`);
  },
};
