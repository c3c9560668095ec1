import type { InfiniteData } from '@tanstack/react-query';

import { queryClient } from './queryClient';

type Pages = InfiniteData<{ items: object[] }>;

function isPages(data: unknown): data is Pages {
  const pages = (data as Partial<Pages> | undefined)?.pages;
  return Array.isArray(pages) && pages.every(({ items }) => Array.isArray(items));
}

/** Takes items out of every loaded list, also of those whose screens are not in front. */
export function removeFromLists(isGone: (item: object) => boolean): void {
  queryClient.setQueriesData<Pages>(
    {
      predicate: ({ state: { data } }) =>
        isPages(data) && data.pages.some(({ items }) => items.some(isGone)),
    },
    (data) =>
      data && {
        ...data,
        pages: data.pages.map((page) => ({
          ...page,
          items: page.items.filter((item) => !isGone(item)),
        })),
      },
  );
}
