import { keepPreviousData, type QueryKey, useInfiniteQuery } from '@tanstack/react-query';

import type { CursorPage } from '@/core/records';

import type { ListMeta } from './queryMeta';
import { endInSilence } from './silence';

/** Where the next page starts; only the server reads it. */
export type Cursor = Record<string, unknown>;

interface InfiniteCursorOptions<Item, Params extends object> {
  queryKey: QueryKey;
  queryFn: (request: Params & { cursor?: Cursor }) => Promise<CursorPage<Item>>;
  params: Params;
  meta: ListMeta<Item>;
  enabled?: boolean;
  /** How long the pages stay fresh, and how long they are kept once nobody reads them. */
  cacheTime?: number;
  refetchOnMount?: boolean | 'always';
  keepPreviousData?: boolean;
}

/** What a page function sends: the cursor travels as JSON text, which it may be already. */
export function cursorParams<Params extends { cursor?: Cursor | string }>({
  cursor,
  ...params
}: Params) {
  const text = typeof cursor === 'string' ? cursor : JSON.stringify(cursor);
  return { ...params, ...(cursor && { cursor: text }) };
}

export function nextCursor({ cursor }: CursorPage<unknown>): Cursor | undefined {
  if (!cursor) return undefined;
  const { url: _url, ...rest } = cursor;
  return rest;
}

/** A list of the first generation. */
export function useInfiniteCursor<Item, Params extends object>({
  queryKey,
  queryFn,
  params,
  meta,
  enabled = true,
  cacheTime,
  refetchOnMount = false,
  keepPreviousData: isPreviousKept = false,
}: InfiniteCursorOptions<Item, Params>) {
  return useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => endInSilence(() => queryFn({ cursor: pageParam, ...params })),
    initialPageParam: undefined as Cursor | undefined,
    getNextPageParam: nextCursor,
    meta,
    enabled,
    // Its pages stay as they are under whoever pages through them, until a change marks them as stale.
    ...(refetchOnMount ? { refetchOnMount } : { staleTime: Infinity }),
    ...(cacheTime !== undefined && { staleTime: cacheTime, gcTime: cacheTime }),
    ...(isPreviousKept && { placeholderData: keepPreviousData }),
  });
}
