import type { InfiniteData, QueryKey } from '@tanstack/react-query';

import type { ChatComment } from '@/chat/chatRecords';
import { queryClient } from '@/core/network/queryClient';
import type { CursorPageV2 } from '@/core/records';

/** What has been read of a list; nothing before its first page. */
export const cachedComments = (list: QueryKey): ChatComment[] | undefined =>
  queryClient
    .getQueryData<InfiniteData<CursorPageV2<ChatComment>>>(list)
    ?.pages.flatMap(({ items }) => items);
