/*
 * Holds the cache keys, queries and mutations through which screens read and change chats. A query
 * stores its answer under a key from chatKeys, and after a successful change the mutation
 * refreshes the keys that change touches, so a new query needs a look at the mutations too.
 * Changes that reach further also remove the records of a chat or mark everything stale. Queries
 * with subjects in their meta say which chat or creator their records concern.
 */
import { useIsMutating, useMutation, useQuery } from '@tanstack/react-query';

import type { PickedFile } from '@/core/network/fileForm';
import { logFailure } from '@/core/network/logFailure';
import { queryClient } from '@/core/network/queryClient';
import { refresh } from '@/core/network/refresh';
import { markAllStale } from '@/core/network/markAllStale';
import { removeRecordsOf } from '@/core/network/removeRecordsOf';
import { useInfiniteCursor } from '@/core/network/useInfiniteCursor';
import { useInfiniteCursorV2 } from '@/core/network/useInfiniteCursorV2';
import { creatorSubjects } from '@/profiles/creators/creatorRecords';

import { ChatApi, type ChatCharacterBody, type PendingChatBody } from './ChatApi';
import { chatSubjects, type ChatWriteBody } from './chatRecords';
import { conversationKeys } from './conversationQueries';
import { saveChatFavorite } from './favorites/chatFavorites';

interface PublicChatFilters {
  sort_by?: string;
}

interface UserChatFilters {
  sort?: string;
}

/** Called without an argument, the ones with filters name every list of their kind. */
export const chatKeys = {
  // TanStack Query matches keys by prefix: ['userChats'] takes in ['userChats', { sort: 'x' }], so
  // one short key reaches the lists of every filter.
  userChats: (filters?: UserChatFilters) => ['userChats', ...(filters ? [filters] : [])],
  userChat: (chatId: string) => ['userChat', chatId],
  characters: (chatId: string) => ['chatCharacters', chatId],
  character: (chatId: string, characterId: string) => ['chatCharacter', chatId, characterId],
  publicChats: (filters?: PublicChatFilters) => ['publicChats', ...(filters ? [filters] : [])],
  publicChat: (chatId: string) => ['publicChat', chatId],
  permissions: (chatId: string) => ['chatPermissions', chatId],
  favoriteCreators: (chatId: string) => ['favoriteChatCreators', chatId],
  explorationTypes: () => ['explorationTypes'],
  /** The chats that the user likes. */
  userFavorites: () => ['userChatFavorites'],
  /** The chats that the user has blocked. */
  userBlocks: () => ['userChatBlocks'],
};

export function useGetUserChats({
  limit = 20,
  ...filters
}: { limit?: number } & UserChatFilters = {}) {
  // Without arguments the filters are an empty object, not undefined, so the key given here is
  // ['userChats', {}], which the short key still matches.
  return useInfiniteCursorV2({
    queryKey: chatKeys.userChats(filters),
    queryFn: (params) => ChatApi.getUserChats(params),
    params: { limit, ...filters },
    meta: { subjects: chatSubjects },
  });
}

/**
 * An empty id keeps the query idle, so a screen can call the hook before it knows its chat.
 * Passing enabled as true does not lift that rule.
 */
export function useGetUserChat(chatId: string, enabled = true) {
  return useQuery({
    queryKey: chatKeys.userChat(chatId),
    queryFn: () => ChatApi.getUserChat(chatId),
    meta: { subjects: chatSubjects },
    enabled: enabled && chatId !== '',
  });
}

/** The chat as it is now, for a change that builds on it. */
export const fetchUserChat = (chatId: string) =>
  queryClient.fetchQuery({
    queryKey: chatKeys.userChat(chatId),
    // The key is the one of useGetUserChat, so the answer also reaches the screens that watch that
    // record. With a stale time of 0 a cached record is not simply handed back, and the promise
    // rejects when the request fails.
    queryFn: () => ChatApi.getUserChat(chatId),
    meta: { subjects: chatSubjects },
    staleTime: 0,
  });

export function useGetChatCharacters(chatId: string) {
  return useQuery({
    queryKey: chatKeys.characters(chatId),
    queryFn: () => ChatApi.getChatCharacters(chatId),
    enabled: chatId !== '',
  });
}

/**
 * Both ids must be known before the request goes out.
 */
export function useGetChatCharacter(chatId: string, characterId: string) {
  return useQuery({
    queryKey: chatKeys.character(chatId, characterId),
    queryFn: () => ChatApi.getChatCharacter(chatId, characterId),
    refetchOnMount: 'always', // a form must not start from an old record
    enabled: chatId !== '' && characterId !== '',
  });
}

export function useGetPublicChats(
  { page_size = 20, ...filters }: { page_size?: number } & PublicChatFilters,
  enabled = true,
) {
  return useInfiniteCursor({
    queryKey: chatKeys.publicChats(filters),
    queryFn: (params) => ChatApi.getPublicChats(params),
    params: { page_size, ...filters },
    meta: { subjects: chatSubjects },
    enabled,
  });
}

/**
 * The public record has a key of its own beside the user's record of the same chat, so a change
 * that shows in both has to refresh both, as refreshLikes does.
 */
export function useGetPublicChat(chatId: string, enabled = true) {
  return useQuery({
    queryKey: chatKeys.publicChat(chatId),
    queryFn: () => ChatApi.getPublicChat(chatId),
    meta: { subjects: chatSubjects },
    enabled: enabled && chatId !== '',
  });
}

export function useGetChatPermissions(chatId: string) {
  return useQuery({
    queryKey: chatKeys.permissions(chatId),
    queryFn: () => ChatApi.getChatPermissions(chatId),
    enabled: chatId !== '',
  });
}

/**
 * The subjects are those of creators, not of chats, since the rows of this list are creators.
 */
export function useGetFavoriteChatCreators({ chat_id }: { chat_id: string }) {
  return useInfiniteCursorV2({
    queryKey: chatKeys.favoriteCreators(chat_id),
    queryFn: (params) => ChatApi.getFavoriteChatCreators(params),
    params: { chat_id },
    meta: { subjects: creatorSubjects },
    enabled: chat_id !== '',
  });
}

export function useGetExplorationTypes() {
  return useQuery({
    queryKey: chatKeys.explorationTypes(),
    queryFn: () => ChatApi.getExplorationTypes(),
    meta: { isTranslated: true },
  });
}

export function useCreatePendingChat() {
  return useMutation({
    mutationFn: (body: PendingChatBody) => ChatApi.createPendingChat(body),
    // The short key covers the user's lists under every sort order.
    onSuccess: () => refresh(chatKeys.userChats()),
  });
}

interface ChatSave {
  /**
   * It travels in the mutation's variables, where useIsSavingChat looks for it.
   */
  chatId: string;
  body: Partial<ChatWriteBody>;
  isLast?: boolean;
}

/**
 * Ties the saving hook to useIsSavingChat. A mutation under this key must have ChatSave as its
 * variables, because the predicate there casts to it unchecked.
 */
const saveMutation = ['saveChat'];

export function useUpdateChatTemporary() {
  return useMutation({
    mutationKey: saveMutation,
    mutationFn: ({ chatId, body, isLast }: ChatSave) =>
      ChatApi.updateChatTemporary(chatId, body, isLast),
    onSuccess: (_, { chatId }) => refresh(chatKeys.userChat(chatId), chatKeys.userChats()),
    // A failed save refreshes nothing, so the cached record stays as it was.
    onError: (error) => logFailure('Saving a chat failed', error),
  });
}

/** Whether any screen, closed ones included, still saves this chat. */
export function useIsSavingChat(chatId: string): boolean {
  // The count comes from the client's shared mutation cache, not from this component, and a
  // mutation stays in it until it settles even if its screen has gone.
  const saves = useIsMutating({
    mutationKey: saveMutation,
    // Narrows the count to one chat: with one save running for chat A and two for chat B, A counts
    // 1 and B counts 2.
    predicate: ({ state }) => (state.variables as ChatSave).chatId === chatId,
  });
  return saves > 0;
}

export function useActivateChat() {
  return useMutation({
    mutationFn: ({ chatId, body }: { chatId: string; body: ChatWriteBody }) =>
      ChatApi.activateChat(chatId, body),
    // Activation reaches beyond the two keys named below, so everything is marked first and then
    // the chat and the user's lists are refreshed by name.
    onSuccess: (_, { chatId }) => {
      markAllStale(); // any list may show it now, or show it otherwise
      refresh(chatKeys.userChat(chatId), chatKeys.userChats());
    },
  });
}

export function useCreateChatDraft() {
  return useMutation({
    // No refresh follows, because no key here holds a draft; the caller takes it from the
    // mutation's result.
    mutationFn: ({ body }: { body: { content: string } }) => ChatApi.createChatDraft(body),
  });
}

export function useDeleteChat() {
  return useMutation({
    mutationFn: (chatId: string) => ChatApi.deleteChat(chatId),
    onSuccess: (_, chat) => {
      // The variable is the chat's id, and its name gives this object the key `chat`, the same
      // name the subject has in chatSubjects. The records go before the lists are refreshed.
      removeRecordsOf({ chat });
      refresh(chatKeys.userChats());
    },
  });
}

/** After a like or its end. */
export const refreshLikes = (chatId: string) =>
  refresh(
    chatKeys.userChat(chatId),
    chatKeys.userChats(),
    chatKeys.publicChat(chatId),
    chatKeys.userFavorites(),
    chatKeys.favoriteCreators(chatId),
  );

/** Whether the heart waits for the server's answer. */
interface LikeOptions {
  isPatient?: boolean;
}

/**
 * A like and its end share saveChatFavorite, with true here and false in useDeleteChatFavorite,
 * and both finish in refreshLikes. Their variables differ: this one takes the id inside a body,
 * the other takes it bare.
 */
export function useFavoriteChat(options?: LikeOptions) {
  return useMutation({
    mutationFn: ({ body }: { body: { chat_id: string } }) =>
      saveChatFavorite(body.chat_id, true, options),
    onSuccess: (_, { body }) => refreshLikes(body.chat_id),
  });
}

export function useDeleteChatFavorite(options?: LikeOptions) {
  return useMutation({
    mutationFn: (chatId: string) => saveChatFavorite(chatId, false, options),
    onSuccess: (_, chatId) => refreshLikes(chatId),
  });
}

export function useBlockChat() {
  return useMutation({
    mutationFn: ({ chatId, body }: { chatId: string; body: { block: boolean } }) =>
      ChatApi.blockChat(chatId, body),
    onSuccess: (_, { chatId, body }) => {
      // A block takes the chat's records away. After an unblock the chat may belong in lists that
      // cannot be named here, so all of them are marked stale.
      if (body.block) removeRecordsOf({ chat: chatId });
      else markAllStale();
      refresh(
        chatKeys.userChat(chatId),
        chatKeys.userChats(),
        chatKeys.publicChats(),
        conversationKeys.lists,
      );
      // The way back must be there, whether or not the list is on screen.
      void queryClient.refetchQueries({ queryKey: chatKeys.userBlocks() });
    },
  });
}

/**
 * A character appears in the list of characters and inside the chat's own record, so both are
 * refreshed. The record of a single character is not named, as useGetChatCharacter reads it anew
 * on each mount.
 */
const refreshCharacters = (chatId: string) =>
  refresh(chatKeys.characters(chatId), chatKeys.userChat(chatId));

export function useCreateChatCharacter() {
  return useMutation({
    mutationFn: ({ chatId, body }: { chatId: string; body: ChatCharacterBody }) =>
      ChatApi.createChatCharacter(chatId, body),
    onSuccess: (_, { chatId }) => refreshCharacters(chatId),
  });
}

export function useUpdateChatCharacter() {
  return useMutation({
    mutationFn: (change: { chatId: string; characterId: string; body: ChatCharacterBody }) =>
      ChatApi.updateChatCharacter(change.chatId, change.characterId, change.body),
    onSuccess: (_, { chatId }) => refreshCharacters(chatId),
  });
}

export function useDeleteChatCharacter() {
  return useMutation({
    mutationFn: ({ chatId, characterId }: { chatId: string; characterId: string }) =>
      ChatApi.deleteChatCharacter(chatId, characterId),
    onSuccess: (_, { chatId }) => refreshCharacters(chatId),
  });
}

/**
 * A plain upload: no cached record changes, and the caller gets the answer to use in a later save.
 */
export function usePostChatImage() {
  return useMutation({ mutationFn: (file: PickedFile) => ChatApi.postChatImage(file) });
}

export function usePostChatCommentMedia() {
  return useMutation({ mutationFn: (file: PickedFile) => ChatApi.postChatCommentMedia(file) });
}
