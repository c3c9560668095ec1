import { type QueryKey, useInfiniteQuery } from '@tanstack/react-query';

import type { CursorPageV2 } from '@/core/records';

import type { ListMeta } from './queryMeta';
import { endInSilence } from './silence';

type Position = string | number;

interface InfiniteCursorV2Options<Item, Params extends object> {
  queryKey: QueryKey;
  queryFn: (request: Params & { after?: Position }) => Promise<CursorPageV2<Item>>;
  params: Params;
  meta: ListMeta<Item>;
  enabled?: boolean;
  /** How long the pages stay fresh, and how long they are kept once nobody reads them. */
  cacheTime?: number;
}

/** A list of the second generation. */
export function useInfiniteCursorV2<Item, Params extends object>({
  queryKey,
  queryFn,
  params,
  meta,
  enabled = true,
  cacheTime,
}: InfiniteCursorV2Options<Item, Params>) {
  return useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => endInSilence(() => queryFn({ after: pageParam, ...params })),
    initialPageParam: undefined as Position | undefined,
    getNextPageParam: ({ cursor }) => (cursor?.has_next ? (cursor.next ?? undefined) : undefined),
    meta,
    enabled,
    ...(cacheTime !== undefined && { staleTime: cacheTime, gcTime: cacheTime }),
  });
}
