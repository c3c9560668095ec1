/*
 * Wraps the ranked chat calls of `MainCharacterApi` in query hooks: a list that loads page by
 * page, and one chat by its id.
 */
import { useQuery } from '@tanstack/react-query';

import { chatSubjects } from '@/chat/chatRecords';
import { useInfiniteCursorV2 } from '@/core/network/useInfiniteCursorV2';

import { MainCharacterApi } from './MainCharacterApi';

/**
 * Equal counts fall back to the creation time and then to the id, so that ties have a fixed order.
 */
const MOST_TALKED_TO = 'conversation_message_count:desc,created_at:desc,id:desc';

const rankedChatKeys = {
  list: (tag?: string) => ['rankedChats', tag] as const,
  detail: (chatId: string) => ['rankedChatDetail', chatId] as const,
};

export function useGetRankedChats({ sort, tag }: { sort?: string; tag?: string } = {}) {
  return useInfiniteCursorV2({
    queryKey: rankedChatKeys.list(tag),
    queryFn: (params) => MainCharacterApi.getRankedChats(params),
    params: { limit: 10, sort: sort ?? MOST_TALKED_TO, tag },
    meta: { subjects: chatSubjects },
  });
}

export function useRankedChatDetail(chatId: string) {
  // Stays idle until there is an id; the id is part of the key, so each chat has its own cache
  // entry.
  return useQuery({
    queryKey: rankedChatKeys.detail(chatId),
    queryFn: () => MainCharacterApi.getRankedChatDetail(chatId),
    meta: { subjects: chatSubjects },
    enabled: chatId !== '',
  });
}
