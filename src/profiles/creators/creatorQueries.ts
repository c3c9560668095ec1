/*
 * Wraps the creator requests in cached queries and mutations and keeps the cache and the follow
 * store in step with the server. Reads put their answers under creatorKeys; a mutation waits for
 * the server and then patches, removes or invalidates what it made outdated. The follow state
 * lives in two places, the records and the store, and the store wins where it has an entry. So
 * whatever learns of a newer state has to write or clear that entry as well.
 */
import { useMutation, useQuery } from '@tanstack/react-query';

import { chatKeys } from '@/chat/chatQueries';
import { chatSubjects } from '@/chat/chatRecords';
import { conversationKeys } from '@/chat/conversationQueries';
import { authKeys } from '@/core/auth/authQueries';
import type { AuthMeUser } from '@/core/auth/authRecords';
import type { PickedFile } from '@/core/network/fileForm';
import { logFailure } from '@/core/network/logFailure';
import { markAllStale } from '@/core/network/markAllStale';
import { queryClient } from '@/core/network/queryClient';
import { removeRecordsOf } from '@/core/network/removeRecordsOf';
import { useInfiniteCursor } from '@/core/network/useInfiniteCursor';
import { useInfiniteCursorV2 } from '@/core/network/useInfiniteCursorV2';

import { CreatorApi } from './CreatorApi';
import { forgetCreatorFollow, setCreatorFollowStore } from './creatorFollowStore';
import {
  type CreatorProfileItem,
  type CreatorProfileUpdate,
  creatorSubjects,
} from './creatorRecords';

/**
 * Queries are matched by the start of their key: ['creatorChats', 'mira'] would reach that
 * creator's chats in every sort order. Keep the parts in order from general to specific.
 */
export const creatorKeys = {
  profile: (handle: string) => ['creatorProfile', handle],
  chats: (handle: string, sort?: string) => ['creatorChats', handle, sort],
  list: (sortType: string, keyword?: string) => ['creators', sortType, keyword],
  /** The creators that the user follows and blocks. */
  followed: () => ['userFollowingCreators'],
  blocked: () => ['userBlockedCreators'],
};

export interface FollowRequest {
  handle: string;
  body: { follow: boolean };
}

/**
 * Shared by all follow buttons, so that isFollowUnderWay finds a request no matter which of them
 * sent it.
 */
const followMutation = ['creatorFollow'];

/** Lists keep what they have when a screen opens, so the hidden ones are fetched again too. */
const refetch = (queryKey: readonly unknown[]) => void queryClient.refetchQueries({ queryKey });

export function useCreatorProfile(handle: string) {
  return useQuery({
    queryKey: creatorKeys.profile(handle),
    // A follow invalidates this query, which cancels a refetch still running and aborts its
    // signal. Without the check below, the older answer would put the previous follow state back
    // into the store.
    queryFn: async ({ signal }) => {
      const profile = await CreatorApi.getCreatorProfile(handle);
      // A follow that was answered meanwhile is newer than this answer.
      if (!signal.aborted) setCreatorFollowStore(handle, profile.is_following);
      return profile;
    },
    meta: { subjects: { creator: () => handle } },
    enabled: handle !== '',
  });
}

export function usePutCreatorProfile() {
  return useMutation({
    mutationFn: ({ handle, body }: { handle: string; body: CreatorProfileUpdate }) =>
      CreatorApi.putCreatorProfile(handle, body),
    // The media of the update is taken out because it holds a profile_id, while the cached records
    // hold a url. The other fields are spread over the records, so an unchanged field has to be
    // left out of the body: a key set to undefined would overwrite the cached text.
    onSuccess: (_, { handle, body: { media: _media, ...texts } }) => {
      // The user's page goes on under a new handle with what it showed under the old one.
      const profile = queryClient.getQueryData<CreatorProfileItem>(creatorKeys.profile(handle));
      // When mira becomes mira2, her cached profile is copied to the key of mira2, so the page has
      // data at once under the new handle. Without a handle in the update both keys are the same.
      const next = creatorKeys.profile(texts.handle ?? handle);
      if (profile) queryClient.setQueryData(next, { ...profile, ...texts });
      // With no user in the cache the updater returns undefined, and the cache is left as it is.
      queryClient.setQueryData<AuthMeUser>(
        authKeys.userInfo,
        (user) => user && { ...user, ...texts },
      );
      // Records of every kind name their author.
      void queryClient.invalidateQueries();
    },
  });
}

/**
 * The key does not contain limit, so callers that differ in nothing else get the same key.
 */
export function useCreatorChats({
  handle,
  limit = 20,
  sort,
}: {
  handle: string;
  limit?: number;
  sort?: string;
}) {
  return useInfiniteCursorV2({
    queryKey: creatorKeys.chats(handle, sort),
    queryFn: (params) => CreatorApi.getCreatorChats(handle, params),
    params: { limit, sort },
    meta: { subjects: chatSubjects },
    enabled: handle !== '',
  });
}

export function usePostCreatorFollow() {
  return useMutation({
    mutationKey: followMutation,
    mutationFn: ({ handle, body }: FollowRequest) => CreatorApi.postCreatorFollow(handle, body),
    // The store takes the state from the answer and not the one asked for, and is written first,
    // so that buttons turn without waiting for the profile and the followed list to load again.
    onSuccess: ({ is_following }, { handle }) => {
      setCreatorFollowStore(handle, is_following);
      void queryClient.invalidateQueries({ queryKey: creatorKeys.profile(handle) });
      refetch(creatorKeys.followed());
    },
  });
}

/** Whether any screen still waits for its follow or unfollow of this creator. */
export function isFollowUnderWay(handle: string): boolean {
  // The cast holds because requests under this mutation key are sent with a FollowRequest as their
  // variables.
  const isSameCreator = (request: unknown) => (request as FollowRequest).handle === handle;
  return (
    queryClient.isMutating({
      mutationKey: followMutation,
      // Counts pending requests at the moment of the call and subscribes to nothing, so ask at the
      // tap rather than during render.
      predicate: ({ state }) => isSameCreator(state.variables),
    }) > 0
  );
}

export function usePostCreatorBlock() {
  return useMutation({
    mutationFn: ({ handle, body }: { handle: string; body: { block: boolean } }) =>
      CreatorApi.postCreatorBlock(handle, body),
    onSuccess: (_, { handle, body }) => {
      // With the entry cleared, useCreatorFollowStore falls back to is_following of the record it
      // is given.
      forgetCreatorFollow(handle); // a block may have ended it
      // A block can name what has to go by the handle. After an unblock, nothing here holds the
      // records that may show up again, so they have to come from the server.
      if (body.block) removeRecordsOf({ creator: handle });
      else markAllStale();
      // Runs for a block and an unblock alike: mounted lists under these keys load again now,
      // others when they are next used.
      for (const queryKey of [chatKeys.publicChats(), conversationKeys.lists]) {
        void queryClient.invalidateQueries({ queryKey });
      }
      refetch(creatorKeys.blocked());
    },
  });
}

export function usePostCreatorMedias() {
  return useMutation({
    mutationFn: (file: PickedFile) => CreatorApi.postCreatorMedias(file),
    // Logging does not swallow the error: the mutation still ends as failed, and whoever uses it
    // can show that.
    onError: (error) => logFailure('Uploading a profile picture failed', error),
  });
}

/**
 * Each pair of sort type and keyword has its own cache entry, so returning to an earlier keyword
 * finds its pages again. Pass enabled as false to hold the request back.
 */
export function useGetCreators(
  { sort_type, keyword }: { sort_type: string; keyword?: string },
  enabled = true,
) {
  return useInfiniteCursor({
    queryKey: creatorKeys.list(sort_type, keyword),
    queryFn: (params) => CreatorApi.getCreators(params),
    params: { page_size: 20, sort_type, keyword },
    meta: { subjects: creatorSubjects },
    enabled,
  });
}
