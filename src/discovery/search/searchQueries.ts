/*
 * Fetches chats page by page for a keyword, a tag or both, and asks for nothing while neither is
 * given, even if the caller enables it.
 */
import { chatSubjects } from '@/chat/chatRecords';
import { useInfiniteCursor } from '@/core/network/useInfiniteCursor';
import { SearchApi } from '@/discovery/SearchApi';

import { SearchSortKey } from './searchSortKey';

interface SearchOptions {
  keyword?: string;
  tag?: string;
  sort_by?: string;
  enabled?: boolean;
}

export function useSearchApi({
  keyword,
  tag,
  sort_by = SearchSortKey.top,
  enabled = true,
}: SearchOptions) {
  // Keyword, tag and order are all part of the key, which keeps the results of different searches
  // apart. An empty keyword or tag is left out of the params.
  return useInfiniteCursor({
    queryKey: ['search', keyword, tag, sort_by],
    queryFn: (params) => SearchApi.searchChats(params),
    params: {
      page_size: 20,
      sort_by,
      ...(keyword && { keyword }),
      ...(tag && { tag }),
    },
    meta: { subjects: chatSubjects, isTranslated: true },
    enabled: enabled && (!!keyword || !!tag),
  });
}
