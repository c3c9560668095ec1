/*
 * Reads a list page by page, passing the `next` position of one answer as `after` of the following
 * request.
 */
import { type QueryKey, useInfiniteQuery } from '@tanstack/react-query';

import type { CursorPageV2 } from '@/core/records';

import type { ListMeta } from './queryMeta';
import { endInSilence } from './silence';

type Position = string | number;
type AnyCursor = CursorPageV2<unknown>['cursor'];

interface InfiniteCursorV2Options<Item, Params extends object, Cursor extends AnyCursor> {
  queryKey: QueryKey;
  queryFn: (request: Params & { after?: Position }) => Promise<{ items: Item[]; cursor?: Cursor }>;
  params: Params;
  meta: ListMeta<Item>;
  enabled?: boolean;
  /** How long the pages stay fresh, and how long they are kept once nobody reads them. */
  cacheTime?: number;
}

/** A list of the second generation. */
export function useInfiniteCursorV2<
  Item,
  Params extends object,
  Cursor extends AnyCursor = AnyCursor,
>({
  queryKey,
  queryFn,
  params,
  meta,
  enabled = true,
  cacheTime,
}: InfiniteCursorV2Options<Item, Params, Cursor>) {
  return useInfiniteQuery({
    queryKey,
    // `params` is spread last, so an `after` inside it would win over the page's position. The
    // client's default `behavior` does not reach infinite queries, hence the wrapper here.
    queryFn: ({ pageParam }) => endInSilence(() => queryFn({ after: pageParam, ...params })),
    initialPageParam: undefined as Position | undefined,
    // `undefined` ends the list: it comes from a missing cursor, from `has_next: false`, and from
    // a null `next` even when `has_next` is true. A `next` of 0 is still asked for, as `??`
    // replaces only null and undefined.
    getNextPageParam: ({ cursor }) => (cursor?.has_next ? (cursor.next ?? undefined) : undefined),
    meta,
    enabled,
    ...(cacheTime !== undefined && { staleTime: cacheTime, gcTime: cacheTime }),
  });
}
