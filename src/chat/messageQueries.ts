import { useQuery } from '@tanstack/react-query';

import { isFinal } from '@/core/network/failure';
import { logFailure } from '@/core/network/logFailure';
import { queryClient } from '@/core/network/queryClient';
import { endInSilence } from '@/core/network/silence';

import { ConversationApi } from './ConversationApi';
import { conversationKeys } from './conversationQueries';
import type { ConversationMessage } from './conversationRecords';
import { type MessageHistory, withNewest, withOlder } from './messageHistory';

const PAGE_SIZE = 20;

type Messages = readonly ConversationMessage[];

export const messageKeys = {
  all: ['conversationMessage'] as const,
  /** Holds a `MessageHistory`. A fetch asks for the newest page only, however much is loaded. */
  history: (conversationId: string) => ['conversationMessage', conversationId] as const,
};

// Comparing thousands of messages at each change would cost more than it saves.
queryClient.setQueryDefaults(messageKeys.all, { structuralSharing: false });

const readHistory = (conversationId: string) =>
  queryClient.getQueryData<MessageHistory>(messageKeys.history(conversationId));

/** Nothing before the first fetch. */
export function loadedMessages(conversationId: string): Messages | undefined {
  return readHistory(conversationId)?.items;
}

export function cachedMessages(conversationId: string): Messages {
  return loadedMessages(conversationId) ?? [];
}

/** Changes the loaded messages on this device only. */
export function editMessages(conversationId: string, edit: (messages: Messages) => Messages): void {
  queryClient.setQueryData<MessageHistory>(
    messageKeys.history(conversationId),
    (history) => history && { ...history, items: edit(history.items) },
  );
}

async function fetchNewest(conversationId: string, page_size: number): Promise<MessageHistory> {
  const asked = readHistory(conversationId);
  const page = await ConversationApi.getConversationMessages(conversationId, { page_size });
  return withNewest(asked, readHistory(conversationId), page);
}

/** Brings the loaded messages up to date; fails when the server cannot be asked. */
export async function refreshMessages(conversationId: string): Promise<void> {
  try {
    const history = await endInSilence(() => fetchNewest(conversationId, PAGE_SIZE));
    queryClient.setQueryData(messageKeys.history(conversationId), history);
  } catch (error) {
    // Perhaps it was removed on another device: then the room closes.
    if (isFinal(error))
      void queryClient.invalidateQueries({ queryKey: conversationKeys.detail(conversationId) });
    throw error;
  }
}

/** The same when nobody waits for it: the list asks for as long as a room shows it. */
export function refreshMessagesLater(conversationId: string): void {
  void queryClient.invalidateQueries({ queryKey: messageKeys.history(conversationId) });
}

const loadingOlder = new Set<string>();

async function loadOlderMessages(conversationId: string, page_size: number): Promise<void> {
  const cursor = readHistory(conversationId)?.cursor;
  if (!cursor || loadingOlder.has(conversationId)) return;
  loadingOlder.add(conversationId);
  try {
    const page = await ConversationApi.getConversationMessages(conversationId, {
      page_size,
      cursor,
    });
    queryClient.setQueryData<MessageHistory>(messageKeys.history(conversationId), (history) =>
      history?.cursor === cursor ? withOlder(history, page) : history,
    );
  } catch (error) {
    logFailure('Older messages did not load', error);
  } finally {
    loadingOlder.delete(conversationId);
  }
}

interface MessagesOptions {
  page_size?: number;
  enabled?: boolean;
  refetchOnMount?: boolean | 'always';
}

export function useGetConversationMessages(
  conversationId: string,
  { page_size = PAGE_SIZE, enabled = true, refetchOnMount = false }: MessagesOptions = {},
) {
  const query = useQuery({
    queryKey: messageKeys.history(conversationId),
    queryFn: () => fetchNewest(conversationId, page_size),
    enabled: enabled && conversationId !== '',
    refetchOnMount,
  });
  return {
    messages: query.data?.items,
    isFetching: query.isFetching,
    /** Fetched since this component came. */
    isFresh: query.isFetchedAfterMount && query.isSuccess,
    hasNextPage: query.data?.cursor !== undefined,
    fetchNextPage: () => loadOlderMessages(conversationId, page_size),
  };
}

/** The messages once they have been fetched in this visit; what was cached before is left out. */
export function useFreshMessages(conversationId: string): Messages | undefined {
  const { messages, isFresh } = useGetConversationMessages(conversationId);
  return isFresh ? messages : undefined;
}
