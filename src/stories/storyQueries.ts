/*
 * Names the cache keys of stories and wraps StoryApi in React Query hooks. Lists and messages are
 * read page by page through useInfiniteCursorV2, a single story through useQuery. The mutations
 * touch the cache only once the server has agreed: publishing, editing and deleting refresh the
 * lists, an edit also refreshes the story's detail, and a deletion removes the story's records
 * first.
 */
import { useMutation, useQuery } from '@tanstack/react-query';

import { refresh } from '@/core/network/refresh';
import { removeRecordsOf } from '@/core/network/removeRecordsOf';
import { useInfiniteCursorV2 } from '@/core/network/useInfiniteCursorV2';

import { StoryApi } from './StoryApi';
import {
  STORY_SEGMENT,
  type StoryPublishRequest,
  storySubjects,
  type StoryUpdateRequest,
} from './storyRecords';

export const storyKeys = {
  feed: ['storyFeed'],
  /** Every creator's. */
  creatorLists: ['creatorStories'],
  // Begins with the element that creatorLists consists of, so a filter on that prefix matches this
  // list too. The chat keys are built the same way.
  creator: (handle: string) => ['creatorStories', handle],
  /** Every chat's. */
  chatLists: ['characterStories'],
  chat: (chatId: string) => ['characterStories', chatId],
  /** What the user likes. */
  favorites: ['storyFavorites'],
  detail: (storyId: string) => ['storyDetail', storyId],
  messages: (storyId: string) => ['storyMessages', storyId],
};

const meta = { subjects: storySubjects };

/**
 * A story can stand in each of these four kinds of list. The creator and chat lists go by their
 * prefix, so a mutation needn't know the story's handle or chat id.
 */
const refreshLists = () =>
  refresh(storyKeys.feed, storyKeys.creatorLists, storyKeys.chatLists, storyKeys.favorites);

export function useStoryFeed({ limit = 20, enabled = true } = {}) {
  return useInfiniteCursorV2({
    queryKey: storyKeys.feed,
    queryFn: (params) => StoryApi.getStoryFeed(params),
    params: { limit },
    meta,
    enabled,
  });
}

export function useCreatorStories(handle: string, limit = 20) {
  return useInfiniteCursorV2({
    queryKey: storyKeys.creator(handle),
    queryFn: (params) => StoryApi.getCreatorStories(handle, params),
    params: { limit },
    meta,
    enabled: handle !== '',
  });
}

export function useChatStories(chatId: string, limit = 20) {
  return useInfiniteCursorV2({
    queryKey: storyKeys.chat(chatId),
    queryFn: (params) => StoryApi.getChatStories(chatId, params),
    params: { limit },
    meta,
    enabled: chatId !== '',
  });
}

export function useStoryFavorites(limit = 20) {
  return useInfiniteCursorV2({
    queryKey: storyKeys.favorites,
    // This answer names its cursor `id` where the paging expects `next`: { id: 7, has_next: true }
    // becomes { next: 7, has_next: true }.
    queryFn: async (params) => {
      const { items, cursor } = await StoryApi.getStoryFavorites(params);
      return { items, cursor: { next: cursor.id, has_next: cursor.has_next } };
    },
    params: { limit },
    meta,
  });
}

/** Viewer and editor share the pages, whatever the size of those that each asks for. */
export function useStoryMessages(storyId: string, limit = STORY_SEGMENT) {
  return useInfiniteCursorV2({
    queryKey: storyKeys.messages(storyId),
    queryFn: (params) => StoryApi.getStoryMessages(storyId, params),
    params: { limit },
    meta: { subjects: null },
    enabled: storyId !== '',
  });
}

/**
 * With an empty id nothing is fetched, and isLoading stays false, so a caller has to tell that
 * case from a loaded story itself.
 */
export function useStoryDetail(storyId: string) {
  return useQuery({
    queryKey: storyKeys.detail(storyId),
    queryFn: () => StoryApi.getStoryDetail(storyId),
    meta,
    enabled: storyId !== '',
  });
}

export function usePublishStory() {
  return useMutation({
    mutationFn: ({ conversationId, body }: { conversationId: string; body: StoryPublishRequest }) =>
      StoryApi.publishStory(conversationId, body),
    onSuccess: refreshLists,
  });
}

export function useUpdateStory() {
  return useMutation({
    mutationFn: ({ storyId, body }: { storyId: string; body: StoryUpdateRequest }) =>
      StoryApi.updateStory(storyId, body),
    // The detail has a key that refreshLists leaves out. Nothing is returned here, so the mutation
    // settles without waiting for the refreshes.
    onSuccess(_, { storyId }) {
      refresh(storyKeys.detail(storyId));
      refreshLists();
    },
  });
}

export function useDeleteStory() {
  return useMutation({
    mutationFn: ({ storyId }: { storyId: string }) => StoryApi.deleteStory(storyId),
    onSuccess(_, { storyId }) {
      // The detail isn't refreshed as after an update, for the story is gone. `story` is the
      // subject under which storySubjects gives a record's id.
      removeRecordsOf({ story: storyId });
      refreshLists();
    },
  });
}
