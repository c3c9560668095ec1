import { useInfiniteCursorV2 } from '@/core/network/useInfiniteCursorV2';

import { MainCharacterApi } from './RankedChatApi';

const MOST_TALKED_TO = 'conversation_message_count:desc,created_at:desc,id:desc';

export const rankedChatKeys = {
  list: (tag?: string) => ['rankedChats', tag],
};

export function useGetRankedChats({
  sort = MOST_TALKED_TO,
  tag,
}: { sort?: string; tag?: string } = {}) {
  return useInfiniteCursorV2({
    queryKey: rankedChatKeys.list(tag),
    queryFn: (params) => MainCharacterApi.getRankedChats(params),
    params: { limit: 10, sort, tag },
  });
}
