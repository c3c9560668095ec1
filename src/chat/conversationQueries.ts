/*
 * Holds the queries and mutations for conversations, and the functions that edit their cached
 * records directly. The hooks and the cache functions meet in the keys below, so a record written
 * by hand is found by the hook that reads it. Changes either patch the cached detail, refetch
 * lists at once, or only mark lists stale for later.
 */
import { useMutation, useQuery } from '@tanstack/react-query';

import { queryClient } from '@/core/network/queryClient';
import { removeRecordsOf } from '@/core/network/removeRecordsOf';
import { useInfiniteCursor } from '@/core/network/useInfiniteCursor';

import { ConversationApi } from './ConversationApi';
import { type Conversation, conversationSubjects, type ResponseMode } from './conversationRecords';

const FIVE_MINUTES = 300_000;

interface ConversationFilters {
  /** Only the conversations with this chat. */
  chat_ids?: string;
}

/**
 * The plain lists key is a prefix of every filtered one, so invalidating it reaches them all. A
 * detail starts with the singular word and is not touched by that.
 */
export const conversationKeys = {
  lists: ['conversations'] as const,
  list: (filters: ConversationFilters) => ['conversations', filters] as const,
  details: ['conversation'] as const,
  detail: (conversationId: string) => ['conversation', conversationId] as const,
  affectionHistories: (conversationId: string) =>
    ['conversationAffectionHistories', conversationId] as const,
};

export function useGetConversations({
  page_size = 20,
  enabled = true,
  ...filters
}: { page_size?: number; enabled?: boolean } & ConversationFilters = {}) {
  // The page size goes into the request but not into the key, so callers with the same filters
  // share one entry whatever size they ask for.
  return useInfiniteCursor({
    queryKey: conversationKeys.list(filters),
    queryFn: (request) => ConversationApi.getConversations(request),
    params: { page_size, ...filters },
    meta: { subjects: conversationSubjects },
    enabled,
  });
}

export function useGetConversation(conversationId: string) {
  return useQuery({
    queryKey: conversationKeys.detail(conversationId),
    queryFn: () => ConversationApi.getConversation(conversationId),
    meta: { subjects: conversationSubjects, isTranslated: true },
    enabled: conversationId !== '',
    staleTime: FIVE_MINUTES,
    gcTime: FIVE_MINUTES,
  });
}

/**
 * Reads once without subscribing: a component that calls it is not rendered again when the record
 * changes.
 */
export function cachedConversation(conversationId: string): Conversation | undefined {
  return queryClient.getQueryData<Conversation>(conversationKeys.detail(conversationId));
}

export function usePutConversation() {
  return useMutation({
    mutationFn: ({
      conversationId,
      body,
    }: {
      conversationId: string;
      body: { response_mode: ResponseMode };
    }) => ConversationApi.putConversation(conversationId, body),
    // The cached record changes only after the server has accepted the new mode.
    onSuccess: (_, { conversationId, body }) => updateConversation(conversationId, body),
  });
}

export function useGetConversationAffectionHistories(conversationId: string) {
  return useQuery({
    queryKey: conversationKeys.affectionHistories(conversationId),
    queryFn: () => ConversationApi.getConversationAffectionHistories(conversationId),
    meta: { isTranslated: true },
    enabled: conversationId !== '',
    refetchOnMount: 'always',
  });
}

export function useDeleteConversation() {
  return useMutation({
    mutationFn: (conversationId: string) => ConversationApi.deleteConversation(conversationId),
    // The second argument is the id given to the mutation, not a record. Lists on screen are
    // fetched again at once here.
    onSuccess: (_, conversation) => {
      removeRecordsOf({ conversation });
      void queryClient.invalidateQueries({ queryKey: conversationKeys.lists });
    },
  });
}

export function usePutConversationsActiveMessages() {
  return useMutation({
    mutationFn: ({ conversation_id }: { conversation_id: string }) =>
      ConversationApi.putConversationsActiveMessages(conversation_id),
    onSuccess: markListsStale,
  });
}

/** The lists that are shown keep what they have until their screen has the focus again. */
function markListsStale(): void {
  void queryClient.invalidateQueries({ queryKey: conversationKeys.lists, refetchType: 'none' });
}

/** After a message: of several conversations with a chat, the last one spoken in comes first. */
export function refreshChatLists(conversationId: string): void {
  // The chat id is known only through the cached detail; without it nothing is refreshed. Lists
  // under other filters, or under none, stay as they are.
  const chat = cachedConversation(conversationId)?.chat;
  if (!chat) return;
  void queryClient.invalidateQueries({ queryKey: conversationKeys.list({ chat_ids: chat.id }) });
}

/** A new conversation is the last one with its chat before the lists are fetched again. */
export function addConversation(conversation: Conversation): void {
  queryClient.setQueryData(conversationKeys.detail(conversation.id), conversation);
  // Must have the same key and page shape as the infinite query for this chat, which then shows
  // the new conversation without waiting. It replaces any pages already there.
  queryClient.setQueryData(conversationKeys.list({ chat_ids: conversation.chat.id }), {
    pages: [{ items: [conversation] }],
    pageParams: [undefined],
  });
  // Comes last, since writing data marks an entry as fresh and would undo the staleness.
  markListsStale();
}

/** Changes a loaded conversation on this device only. */
export function updateConversation(conversationId: string, change: Partial<Conversation>): void {
  // With no cached record the updater returns undefined, which leaves the cache empty instead of
  // storing a partial conversation.
  queryClient.setQueryData<Conversation>(
    conversationKeys.detail(conversationId),
    (conversation) => conversation && { ...conversation, ...change },
  );
}
