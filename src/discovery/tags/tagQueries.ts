/*
 * Wraps the hashtag requests in queries and one mutation. The reading queries share one filter, so
 * tags that isShownTag refuses don't reach a screen.
 */
import { type QueryClient, queryOptions, useMutation, useQuery } from '@tanstack/react-query';

import type { ItemsAnswer } from '@/core/records';
import { isShownTag } from '@/discovery/hashtags';

import { type Hashtag, TagApi } from './TagApi';

const FIVE_MINUTES = 300_000;

/**
 * Runs on what is read from the cache, which itself keeps the unfiltered answer.
 */
const select = ({ items }: ItemsAnswer<Hashtag>) => ({
  items: items.filter(({ name }) => isShownTag(name)),
});

/**
 * Shared by the hook and the prefetch: with the same key, a list prefetched less than five minutes
 * ago is shown without another request.
 */
const topHashtags = queryOptions({
  queryKey: ['top-hashtags'],
  queryFn: () => TagApi.getTopHashtags(),
  select,
  staleTime: FIVE_MINUTES,
  gcTime: 2 * FIVE_MINUTES,
});

export function useGetTags(params: { name: string }) {
  return useQuery({
    queryKey: ['tags', params],
    queryFn: () => TagApi.getTags(params),
    select,
    enabled: params.name !== '',
  });
}

export function usePostTag() {
  return useMutation({ mutationFn: (body: { name: string }) => TagApi.postTag(body) });
}

export function useGetRecommendTags() {
  return useQuery({
    queryKey: ['recommend-tags'],
    queryFn: () => TagApi.getRecommendTags(),
    select,
    staleTime: FIVE_MINUTES,
    meta: { isTranslated: true },
  });
}

export const useGetTopHashtags = () => useQuery(topHashtags);

export const prefetchTopHashtags = (cache: QueryClient) => cache.prefetchQuery(topHashtags);

/** The tags that begin like a name; for an empty one, those that we recommend. */
export function useGetHashtag(name: string) {
  // Hooks can't be called conditionally, so both run; for an empty name the search stays disabled.
  const found = useGetTags({ name });
  const recommended = useGetRecommendTags();
  return name === '' ? recommended : found;
}
