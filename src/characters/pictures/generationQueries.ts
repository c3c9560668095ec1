/*
 * Wraps the calls of CharacterMediaApi that order, remake and fetch pictures in query and mutation
 * hooks, and names the cache entries that go with them. The keys also serve values that no request
 * fills, such as the user's input and picks, which other hooks read and write in the same cache.
 */
import { useMutation, useQuery, type UseQueryOptions } from '@tanstack/react-query';

import { useInfiniteCursorV2 } from '@/core/network/useInfiniteCursorV2';
import type { ItemAnswer } from '@/core/records';

import { CharacterMediaApi } from './CharacterMediaApi';
import type {
  GenerationRequest,
  ImageUsageType,
  MediaGeneration,
  MediaGenerationItem,
} from './generationRecords';

export const generationKeys = {
  transaction: (id: string) => ['transaction', id],
  allImages: ['transactionImages'],
  // From here on each key includes the usage, so a draft for a chat and one for a character never
  // mix.
  input: (usage: ImageUsageType) => ['media-generation-input', usage],
  style: (usage: ImageUsageType) => ['media-generation-style', usage],
  results: (usage: ImageUsageType) => ['media-generation-results', usage],
  selected: (usage: ImageUsageType) => ['media-generation-selected', usage],
  // Ids of ordered generations: useGenerate appends to them, and the store's reset empties them.
  followed: (usage: ImageUsageType) => ['media-generation-followed', usage],
};

export function useCreateTransaction() {
  return useMutation({
    mutationFn: (request: GenerationRequest) => CharacterMediaApi.createTransaction(request),
  });
}

export function usePostRegenerateImage() {
  return useMutation({
    mutationFn: (image: { mediaGenerationId: string; imageId: string }) =>
      CharacterMediaApi.postRegenerateImage(image),
  });
}

/**
 * The hook sets these three itself, so callers can't pass them.
 */
type TransactionOptions = Omit<
  UseQueryOptions<ItemAnswer<MediaGeneration>>,
  'queryKey' | 'queryFn' | 'enabled'
>;

/**
 * An empty id means that there is no generation to ask for yet, and keeps the query idle.
 * useGenerate fills the same key with a new order's answer, so its data is there before the first
 * fetch.
 */
export function useGetTransaction(id: string, options?: TransactionOptions) {
  return useQuery({
    ...options,
    queryKey: generationKeys.transaction(id),
    queryFn: () => CharacterMediaApi.getTransaction(id),
    enabled: id !== '',
  });
}

/** Every picture that the user has had made. */
export function useGetTransactionImages({ limit = 10 }: { limit?: number } = {}) {
  return useInfiniteCursorV2<MediaGenerationItem, { limit: number }>({
    queryKey: generationKeys.allImages,
    queryFn: (params) => CharacterMediaApi.getTransactionImages(params),
    params: { limit },
    meta: { subjects: null },
  });
}
