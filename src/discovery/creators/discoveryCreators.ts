/*
 * Defines one cached query for the top ten creators, shared by a hook and a prefetch.
 */
import { type QueryClient, queryOptions, useQuery } from '@tanstack/react-query';

import { SearchSortKey } from '@/discovery/search/searchSortKey';
import { CreatorApi } from '@/profiles/creators/CreatorApi';
import { creatorSubjects } from '@/profiles/creators/creatorRecords';

const FIVE_MINUTES = 300_000;

/**
 * Hook and prefetch must use these same options: the common key lets the hook find what was
 * prefetched, for five minutes without a new request.
 */
const discoveryCreators = queryOptions({
  queryKey: ['discoveryCreators'],
  queryFn: () => CreatorApi.getCreators({ sort_type: SearchSortKey.top, page_size: 10 }),
  staleTime: FIVE_MINUTES,
  gcTime: 2 * FIVE_MINUTES,
  meta: { subjects: creatorSubjects },
});

export const useDiscoveryCreators = () => useQuery(discoveryCreators);

export const prefetchDiscoveryCreators = (cache: QueryClient) =>
  cache.prefetchQuery(discoveryCreators);
