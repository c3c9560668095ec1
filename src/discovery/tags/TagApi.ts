/*
 * Sends the requests about hashtags and returns the body of each answer as it came, without
 * filtering or caching; failures reach the caller as rejections.
 */
import { apiClient } from '@/core/network/apiClient';
import type { ItemsAnswer } from '@/core/records';

export interface Hashtag {
  id: string;
  /** Without the "#". */
  name: string;
  /** How many chats carry it. */
  chat_count: number;
}

type Hashtags = ItemsAnswer<Hashtag>;

export const TagApi = {
  async getTags(params: { name: string }): Promise<Hashtags> {
    // The limit comes after the spread, so at most 20 tags are asked for whatever the caller
    // passes.
    const { data } = await apiClient.get<Hashtags>('/hashtags', {
      params: { ...params, limit: 20 },
    });
    return data;
  },

  async postTag(body: { name: string }): Promise<unknown> {
    const { data } = await apiClient.post<unknown>('/hashtags', body);
    return data;
  },

  async getRecommendTags(): Promise<Hashtags> {
    const { data } = await apiClient.get<Hashtags>('/recommended-hashtags');
    return data;
  },

  async getTopHashtags(): Promise<Hashtags> {
    const { data } = await apiClient.get<Hashtags>('/top-hashtags');
    return data;
  },
};
