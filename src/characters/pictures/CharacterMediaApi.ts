/*
 * Sends the requests for generated pictures and unwraps the answers, so callers get the body
 * without the response around it. A generation is created first; its id then serves to read its
 * progress, and together with an image id to order that one picture again. Nothing is caught here:
 * a failed request rejects the caller's promise.
 */
import { apiClient } from '@/core/network/apiClient';
import { path } from '@/core/network/path';
import type { ItemAnswer } from '@/core/records';

import type { GeneratedPage, GenerationRequest, MediaGeneration } from './generationRecords';

export const CharacterMediaApi = {
  async createTransaction(request: GenerationRequest): Promise<ItemAnswer<MediaGeneration>> {
    const { data } = await apiClient.post<ItemAnswer<MediaGeneration>>(
      '/user/media-generations',
      request,
    );
    return data;
  },

  async getTransaction(id: string): Promise<ItemAnswer<MediaGeneration>> {
    const { data } = await apiClient.get<ItemAnswer<MediaGeneration>>(
      path`/user/media-generations/${id}`,
    );
    return data;
  },

  // Resolves without a value, so the caller learns that the request went through but not how the
  // picture is doing.
  async postRegenerateImage(image: { mediaGenerationId: string; imageId: string }): Promise<void> {
    await apiClient.post(
      path`/user/media-generations/${image.mediaGenerationId}/items/${image.imageId}`,
      { enhanced_mode: false },
    );
  },

  async getTransactionImages(params: {
    after?: string | number;
    limit: number;
  }): Promise<GeneratedPage> {
    const { data } = await apiClient.get<GeneratedPage>('/user/media-generations/items', {
      params,
    });
    return data;
  },
};
