/*
 * Ties the user's own data on the server to React Query: the profile, consents, favorites,
 * followed creators and blocks. Queries and lists read through `UserApi` under cache keys, partly
 * shared with the chat and creator modules, so that a change made elsewhere can reach them.
 * Mutations log their failures, and those for favorites and consents also bring cached data up to
 * date once the server has agreed.
 */
import { type QueryKey, useMutation, useQuery } from '@tanstack/react-query';

import { chatKeys, refreshLikes } from '@/chat/chatQueries';
import { chatSubjects } from '@/chat/chatRecords';
import { conversationKeys } from '@/chat/conversationQueries';
import { chatFavorites } from '@/chat/favorites/chatFavorites';
import { logFailure } from '@/core/network/logFailure';
import { queryClient } from '@/core/network/queryClient';
import { useInfiniteCursor } from '@/core/network/useInfiniteCursor';

import type { ConsentChange } from './consentRecords';
import { creatorKeys } from './creators/creatorQueries';
import { creatorSubjects } from './creators/creatorRecords';
import { type FavoriteChat, UserApi } from './UserApi';

/**
 * The consent key serves both the query and the refetch after saving; if the two differed, a saved
 * consent would not show.
 */
const userKeys = {
  consent: ['userConsent'] as const,
  favoriteStatistics: ['userChatFavoriteStatistics'] as const,
};

/**
 * Matches by the beginning of the key. Unlike an invalidation, which by default reloads only
 * queries in use, this also reloads loaded ones that no screen is using.
 */
const refetch = (queryKey: QueryKey) => void queryClient.refetchQueries({ queryKey });

/** Changes go out one after the other, so that the last one stays. */
export function usePatchUserProfile() {
  // The queue belongs to the scope id and not to the component, so changes from two screens wait
  // for each other as well.
  return useMutation({
    scope: { id: 'userProfile' },
    mutationFn: (body: Parameters<typeof UserApi.patchUserProfile>[0]) =>
      UserApi.patchUserProfile(body),
    onError: (error) => logFailure('Saving the profile failed', error),
  });
}

/** Makes a chat a friend, or takes it out of the friends; every heart of the chat follows. */
export function useSetCharacterFavorite() {
  return useMutation({
    mutationFn: (choice: { characterId: string; favorite: boolean }) =>
      UserApi.postCharactersSetFavorite(choice),
    // Runs only after the server has accepted the choice, so a failed request leaves the hearts as
    // they were and nothing has to be rolled back. The reloads are not waited for.
    onSuccess: (_, { characterId, favorite }) => {
      chatFavorites.set(characterId, favorite);
      refreshLikes(characterId);
      refetch(conversationKeys.detail(characterId));
    },
    onError: (error) => logFailure('Changing a friend failed', error),
  });
}

export function useUserConsent() {
  return useQuery({ queryKey: userKeys.consent, queryFn: () => UserApi.getUserConsent() });
}

export function usePostUserConsent() {
  // A second change waits until the first one and its refetch are over. A refetch that fails does
  // not count as a failed save, because `refetchQueries` keeps such errors to itself by default.
  return useMutation({
    scope: { id: 'userConsent' },
    mutationFn: (body: ConsentChange) => UserApi.postUserConsent(body),
    // Under way until the record shows it.
    onSuccess: () => queryClient.refetchQueries({ queryKey: userKeys.consent }),
    onError: (error) => logFailure('Saving a consent failed', error),
  });
}

export function useUserFollowingCreators({
  with_chats = false,
  page_size = 20,
  enabled = true,
}: { with_chats?: boolean; page_size?: number; enabled?: boolean } = {}) {
  // Lists with and without chats are cached apart. The flag stands last in the key, so a refetch
  // by `creatorKeys.followed()` alone still matches both.
  return useInfiniteCursor({
    queryKey: [...creatorKeys.followed(), with_chats],
    queryFn: (params) => UserApi.getUserFollowingCreators(params),
    params: { page_size, with_chats },
    meta: { subjects: creatorSubjects },
    enabled,
  });
}

/** Nobody leaves this list by being blocked. */
export function useUserBlockedCreators(page_size = 20) {
  return useInfiniteCursor({
    queryKey: creatorKeys.blocked(),
    queryFn: (params) => UserApi.getUserBlockedCreators(params),
    params: { page_size },
    meta: { subjects: null },
  });
}

export function useUserChatFavorites(page_size = 20) {
  return useInfiniteCursor<FavoriteChat, { page_size: number }>({
    queryKey: chatKeys.userFavorites(),
    queryFn: (params) => UserApi.getChatFavorites(params),
    params: { page_size },
    meta: { subjects: chatSubjects },
  });
}

export function useUserChatFavoriteStatistics() {
  return useQuery({
    queryKey: userKeys.favoriteStatistics,
    queryFn: () => UserApi.getChatFavoriteStatistics(),
  });
}

/** No chat leaves this list by being blocked. */
export function useUserChatBlocks(page_size = 20) {
  return useInfiniteCursor({
    queryKey: chatKeys.userBlocks(),
    queryFn: (params) => UserApi.getChatBlocks(params),
    params: { page_size },
    meta: { subjects: null },
  });
}
