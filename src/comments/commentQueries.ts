import { type QueryKey, useMutation, useQuery } from '@tanstack/react-query';

import { ChatApi } from '@/chat/ChatApi';
import { chatKeys } from '@/chat/chatQueries';
import type { ChatComment, ChatCommentCreateBody, ChatCommentUpdateBody } from '@/chat/chatRecords';
import { failureOf } from '@/core/network/failure';
import { queryClient } from '@/core/network/queryClient';
import type { Subjects } from '@/core/network/queryMeta';
import { useInfiniteCursorV2 } from '@/core/network/useInfiniteCursorV2';
import type { CursorPageV2 } from '@/core/records';

import { cachedComments } from './cachedComments';
import { postOnce } from './postOnce';

const commentKeys = {
  list: (chatId: string) => ['chat-comments', chatId],
  comment: (chatId: string, commentId: string) => ['chat-comment', chatId, commentId],
  thread: (chatId: string, commentId: string) => ['chat-comment-thread', chatId, commentId],
  threads: (chatId: string) => ['chat-comment-thread', chatId],
  mine: () => ['my-chat-comments'],
};

export const commentSubjects: Subjects<ChatComment> = {
  chat: ({ chat_id }) => chat_id,
  creator: ({ author }) => author.handle,
};

const PAGE = 50;

type GetPage = (params: {
  limit: number;
  after?: string | number;
}) => Promise<CursorPageV2<ChatComment>>;

interface CommentPages {
  /** Of all loaded pages, in the server's order; nothing before the first page has come. */
  comments: ChatComment[] | undefined;
  /** The first page is on its way. */
  isLoading: boolean;
  /** To be called at the end of the list. */
  loadMore: () => void;
}

export function useCommentPages(
  queryKey: QueryKey,
  getPage: GetPage,
  limit: number,
  isKnown = true,
): CommentPages {
  const pages = useInfiniteCursorV2({
    queryKey,
    queryFn: getPage,
    params: { limit },
    meta: { subjects: commentSubjects },
    enabled: isKnown,
  });
  const { data, hasNextPage, isFetchingNextPage, isRefetching, refetch, fetchNextPage } = pages;

  async function loadMore() {
    if (!hasNextPage || isFetchingNextPage) return;
    // The next page must not end a refresh under way: what has changed would stay out.
    if (isRefetching) await refetch({ cancelRefetch: false });
    await fetchNextPage();
  }
  return {
    comments: data && joinPages(data.pages),
    isLoading: pages.isLoading && pages.errorUpdateCount === 0,
    loadMore: () => void loadMore(),
  };
}

/** One that a page repeats, because others moved it meanwhile, stands where it came first. */
function joinPages(pages: CursorPageV2<ChatComment>[]): ChatComment[] {
  const seen = new Set<string>();
  return pages.flatMap(({ items }) => items).filter(({ id }) => !seen.has(id) && seen.add(id));
}

/** A chat's comments, without the replies to them. */
export function useChatComments(chatId: string, limit = PAGE): CommentPages {
  return useCommentPages(
    commentKeys.list(chatId),
    (params) => ChatApi.getChatComments(chatId, params),
    limit,
    chatId !== '',
  );
}

/** The replies of the thread that a comment began. */
export function useChatCommentReplies(
  chatId: string,
  commentId: string,
  limit = PAGE,
): CommentPages {
  return useCommentPages(
    commentKeys.thread(chatId, commentId),
    (params) => ChatApi.getChatCommentReplies(chatId, commentId, params),
    limit,
    chatId !== '' && commentId !== '',
  );
}

/** What the user has written below any chat. */
export function useMyChatComments(limit = PAGE): CommentPages {
  return useCommentPages(commentKeys.mine(), (params) => ChatApi.getMyChatComments(params), limit);
}

export function useChatComment(chatId: string, commentId: string, enabled = false) {
  return useQuery({
    queryKey: commentKeys.comment(chatId, commentId),
    queryFn: () => ChatApi.getChatComment(chatId, commentId),
    // Whoever comes from the list has it before them.
    placeholderData: () => {
      const item = cachedComments(commentKeys.list(chatId))?.find(({ id }) => id === commentId);
      return item && { item };
    },
    meta: { subjects: commentSubjects },
    enabled,
  });
}

/** Every change of a comment shows in the chat's list, and may show in the chat's own record. */
const listAndChat = (chatId: string) => [
  commentKeys.list(chatId),
  chatKeys.userChat(chatId),
  chatKeys.publicChat(chatId),
];

/** Settles when what is on the screen has been read again. */
const reread = (...queryKeys: QueryKey[]) =>
  Promise.all(queryKeys.map((queryKey) => queryClient.invalidateQueries({ queryKey })));

interface NewComment {
  chatId: string;
  body: ChatCommentCreateBody;
}

export function useCreateChatComment() {
  return useMutation({
    mutationFn: ({ chatId, body }: NewComment) => {
      const list = body.parent_id
        ? commentKeys.thread(chatId, body.parent_id)
        : commentKeys.list(chatId);
      return postOnce(list, body.content, () => ChatApi.createChatComment(chatId, body));
    },
    onSuccess: (_, { chatId, body: { parent_id } }) => {
      void reread(...listAndChat(chatId));
      if (!parent_id) return;
      void reread(commentKeys.thread(chatId, parent_id), commentKeys.comment(chatId, parent_id));
    },
    onError: (error, { chatId, body: { parent_id = '' } }) =>
      rereadIfGone(error, { chatId, commentId: parent_id }),
  });
}

interface CommentRef {
  chatId: string;
  commentId: string;
}

/** The server names the thread of what it changed. */
const rereadChanged = ({ chatId, commentId }: CommentRef, changed?: ChatComment) =>
  reread(
    commentKeys.comment(chatId, commentId),
    ...listAndChat(chatId),
    ...(changed?.parent_id ? [commentKeys.thread(chatId, changed.parent_id)] : []),
  );

/** For a change that the server answers without a record. */
const rereadThreads = ({ chatId, commentId }: CommentRef) =>
  reread(
    ...listAndChat(chatId),
    commentKeys.comment(chatId, commentId),
    commentKeys.threads(chatId),
  );

/** After a delete or a block: the comment's own page closes, and has nothing to read again. */
function rereadOthers({ chatId, commentId }: CommentRef) {
  const queryKey = commentKeys.comment(chatId, commentId);
  void queryClient.invalidateQueries({ queryKey, refetchType: 'none' });
  return reread(...listAndChat(chatId), commentKeys.threads(chatId));
}

/** Somebody has deleted it meanwhile: it leaves the lists. */
function rereadIfGone(error: unknown, comment: CommentRef): void {
  if (failureOf(error).status === 404) void rereadThreads(comment);
}

// A change is under way until the lists show it: nobody reads "updated" above the old words.

export function useUpdateChatComment() {
  return useMutation({
    mutationFn: ({ chatId, commentId, body }: CommentRef & { body: ChatCommentUpdateBody }) =>
      ChatApi.updateChatComment(chatId, commentId, body),
    onSuccess: (answer, comment) => rereadChanged(comment, answer.item),
    onError: rereadIfGone,
  });
}

export function useDeleteChatComment() {
  return useMutation({
    mutationFn: ({ chatId, commentId }: CommentRef) => ChatApi.deleteChatComment(chatId, commentId),
    onSuccess: (_, comment) => rereadOthers(comment),
    onError: rereadIfGone,
  });
}

export function usePinChatComment() {
  return useMutation({
    mutationFn: ({ chatId, commentId, pin }: CommentRef & { pin: boolean }) =>
      pin
        ? ChatApi.pinChatComment(chatId, commentId)
        : ChatApi.deletePinChatComment(chatId, commentId),
    onSuccess: (answer, comment) => rereadChanged(comment, answer.item),
    onError: rereadIfGone,
  });
}

export function useLikeChatComment() {
  return useMutation({
    mutationFn: ({ chatId, commentId, like }: CommentRef & { like: boolean }) =>
      like
        ? ChatApi.postLikeChatComment(chatId, commentId)
        : ChatApi.deleteLikeChatComment(chatId, commentId),
    onSuccess: (_, comment) => rereadThreads(comment),
    onError: rereadIfGone,
  });
}

export function useBlockChatComment() {
  return useMutation({
    mutationFn: ({ chatId, commentId, block }: CommentRef & { block: boolean }) =>
      ChatApi.blockChatComment(chatId, commentId, block),
    onSuccess: (_, comment) => rereadOthers(comment),
    onError: rereadIfGone,
  });
}
