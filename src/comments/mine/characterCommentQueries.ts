/*
 * Connects the comment calls to TanStack Query: hooks that read lists, threads and single
 * comments, and hooks that change them. Reads and changes meet in the shared key table. A change
 * does not write its answer into the cache; on success it refreshes the keys it may have touched,
 * and the reads then fetch again. A failed change refreshes nothing.
 */
import { useMutation, useQuery } from '@tanstack/react-query';

import type { ChatCommentCreateBody, ChatCommentUpdateBody } from '@/chat/chatRecords';
import { commentSubjects, useCommentPages } from '@/comments/commentQueries';
import { refresh } from '@/core/network/refresh';

import { CharacterCommentApi } from './CharacterCommentApi';
import { MY_COMMENTS } from './useMyComments';

const PAGE = 50;

/**
 * Reads and refreshes must build their keys here, or a refresh would miss its query. TanStack
 * matches keys by their beginning, so threads('7') covers thread('7', '31') and each other thread
 * of that character.
 */
const keys = {
  list: (characterId: string) => ['character-comments', characterId],
  comment: (characterId: string, commentId: string) => [
    'character-comment',
    characterId,
    commentId,
  ],
  thread: (characterId: string, commentId: string) => [
    'character-comment-thread',
    characterId,
    commentId,
  ],
  threads: (characterId: string) => ['character-comment-thread', characterId],
  mine: (commentId: string) => ['my-comment-thread', commentId],
  character: (characterId: string) => ['mainCharacter', characterId],
};

interface CommentRef {
  characterId: string;
  commentId: string;
}

/**
 * An empty id keeps the query off, so a screen may call the hook before it knows the character.
 */
export function useCharacterComments(characterId: string, limit = PAGE) {
  return useCommentPages(
    keys.list(characterId),
    (params) => CharacterCommentApi.getComments(characterId, params),
    limit,
    characterId !== '',
  );
}

/**
 * Waits for both ids; a single empty one holds the request back.
 */
export function useCharacterCommentReplies(characterId: string, commentId: string, limit = PAGE) {
  return useCommentPages(
    keys.thread(characterId, commentId),
    (params) => CharacterCommentApi.getReplies(characterId, commentId, params),
    limit,
    characterId !== '' && commentId !== '',
  );
}

/** The thread of one of the user's own comments. */
export function useMyCommentThread(commentId: string, limit = PAGE) {
  return useCommentPages(
    keys.mine(commentId),
    (params) => CharacterCommentApi.getMyCommentThread(commentId, params),
    limit,
    commentId !== '',
  );
}

/**
 * Off unless the caller enables it. The ids are not checked here, so enabled should turn true only
 * once both are known.
 */
export function useCharacterComment({ characterId, commentId }: CommentRef, enabled = false) {
  return useQuery({
    queryKey: keys.comment(characterId, commentId),
    queryFn: () => CharacterCommentApi.getComment(characterId, commentId),
    meta: { subjects: commentSubjects },
    enabled,
  });
}

/** A change shows in the list, in its thread, wherever that is open, and in the character's record. */
function refreshComment({ characterId, commentId }: CommentRef): void {
  refresh(
    keys.list(characterId),
    keys.comment(characterId, commentId),
    keys.threads(characterId),
    keys.character(characterId),
  );
}

export function useCreateCharacterComment() {
  return useMutation({
    mutationFn: ({ characterId, body }: { characterId: string; body: ChatCommentCreateBody }) =>
      CharacterCommentApi.createComment(characterId, body),
    // A comment without parent_id stands at the top level, and the first refresh is enough. A
    // reply also alters its parent's thread and the parent's own record, so those two follow.
    onSuccess: (_, { characterId, body: { parent_id } }) => {
      refresh(keys.list(characterId), keys.character(characterId), MY_COMMENTS);
      if (!parent_id) return;
      refresh(keys.thread(characterId, parent_id), keys.comment(characterId, parent_id));
    },
  });
}

export function useUpdateCharacterComment() {
  return useMutation({
    mutationFn: ({ characterId, commentId, body }: CommentRef & { body: ChatCommentUpdateBody }) =>
      CharacterCommentApi.updateComment(characterId, commentId, body),
    // The second argument holds the variables of the mutation, from which refreshComment takes the
    // two ids and ignores the rest.
    onSuccess: (_, comment) => refreshComment(comment),
  });
}

export function useDeleteCharacterComment() {
  return useMutation({
    mutationFn: ({ characterId, commentId }: CommentRef) =>
      CharacterCommentApi.deleteComment(characterId, commentId),
    // The user's own list is refreshed too, since the deleted comment may be standing in it.
    onSuccess: (_, comment) => {
      refreshComment(comment);
      refresh(MY_COMMENTS);
    },
  });
}

/**
 * One hook for both directions: pin true sets the pin, false removes it.
 */
export function usePinCharacterComment() {
  return useMutation({
    mutationFn: ({ characterId, commentId, pin }: CommentRef & { pin: boolean }) =>
      CharacterCommentApi.pinComment(characterId, commentId, pin),
    onSuccess: (_, comment) => refreshComment(comment),
  });
}

export function useBlockCharacterComment() {
  return useMutation({
    mutationFn: ({ characterId, commentId }: CommentRef) =>
      CharacterCommentApi.blockComment(characterId, commentId),
    onSuccess: (_, comment) => refreshComment(comment),
  });
}

/**
 * The request itself needs only commentId; characterId is asked for because the refresh afterwards
 * builds its keys from it.
 */
export function useLikeCharacterComment() {
  return useMutation({
    mutationFn: ({ commentId, like }: CommentRef & { like: boolean }) =>
      like
        ? CharacterCommentApi.likeComment(commentId)
        : CharacterCommentApi.unlikeComment(commentId),
    onSuccess: (_, comment) => refreshComment(comment),
  });
}
