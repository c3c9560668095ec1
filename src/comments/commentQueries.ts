import { type QueryKey, useMutation, useQuery } from '@tanstack/react-query';

import { ChatApi } from '@/chat/ChatApi';
import { chatKeys } from '@/chat/chatQueries';
import type { ChatComment, ChatCommentCreateBody, ChatCommentUpdateBody } from '@/chat/chatRecords';
import { refresh } from '@/core/network/refresh';
import type { Subjects } from '@/core/network/queryMeta';
import { useInfiniteCursorV2 } from '@/core/network/useInfiniteCursorV2';
import type { CursorPageV2 } from '@/core/records';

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
  /** To be called at the end of the list. */
  loadMore: () => void;
}

export function useCommentPages(
  queryKey: QueryKey,
  getPage: GetPage,
  limit: number,
  isKnown = true,
): CommentPages {
  const { data, hasNextPage, isFetchingNextPage, isRefetching, refetch, fetchNextPage } =
    useInfiniteCursorV2({
      queryKey,
      queryFn: getPage,
      params: { limit },
      meta: { subjects: commentSubjects },
      enabled: isKnown,
    });

  async function loadMore() {
    if (!hasNextPage || isFetchingNextPage) return;
    // The next page must not end a refresh under way: what has changed would stay out.
    if (isRefetching) await refetch({ cancelRefetch: false });
    await fetchNextPage();
  }
  return { comments: data && joinPages(data.pages), loadMore: () => void loadMore() };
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

export function useCreateChatComment() {
  return useMutation({
    mutationFn: ({ chatId, body }: { chatId: string; body: ChatCommentCreateBody }) =>
      ChatApi.createChatComment(chatId, body),
    onSuccess: (_, { chatId, body: { parent_id } }) => {
      refresh(...listAndChat(chatId));
      if (!parent_id) return;
      refresh(commentKeys.thread(chatId, parent_id), commentKeys.comment(chatId, parent_id));
    },
  });
}

interface CommentRef {
  chatId: string;
  commentId: string;
}

/** The server names the thread of what it changed. */
function refreshChanged({ chatId, commentId }: CommentRef, changed?: ChatComment): void {
  refresh(commentKeys.comment(chatId, commentId), ...listAndChat(chatId));
  if (changed?.parent_id) refresh(commentKeys.thread(chatId, changed.parent_id));
}

/** For a change that the server answers without a record. */
function refreshThreads({ chatId, commentId }: CommentRef): void {
  refresh(
    ...listAndChat(chatId),
    commentKeys.comment(chatId, commentId),
    commentKeys.threads(chatId),
  );
}

export function useUpdateChatComment() {
  return useMutation({
    mutationFn: ({ chatId, commentId, body }: CommentRef & { body: ChatCommentUpdateBody }) =>
      ChatApi.updateChatComment(chatId, commentId, body),
    onSuccess: (answer, comment) => refreshChanged(comment, answer.item),
  });
}

export function useDeleteChatComment() {
  return useMutation({
    mutationFn: ({ chatId, commentId }: CommentRef) => ChatApi.deleteChatComment(chatId, commentId),
    onSuccess: (_, comment) => refreshThreads(comment),
  });
}

export function usePinChatComment() {
  return useMutation({
    mutationFn: ({ chatId, commentId, pin }: CommentRef & { pin: boolean }) =>
      pin
        ? ChatApi.pinChatComment(chatId, commentId)
        : ChatApi.deletePinChatComment(chatId, commentId),
    onSuccess: (answer, comment) => refreshChanged(comment, answer.item),
  });
}

export function useLikeChatComment() {
  return useMutation({
    mutationFn: ({ chatId, commentId, like }: CommentRef & { like: boolean }) =>
      like
        ? ChatApi.postLikeChatComment(chatId, commentId)
        : ChatApi.deleteLikeChatComment(chatId, commentId),
    onSuccess: (_, comment) => refreshThreads(comment),
  });
}

export function useBlockChatComment() {
  return useMutation({
    mutationFn: ({ chatId, commentId, block }: CommentRef & { block: boolean }) =>
      ChatApi.blockChatComment(chatId, commentId, block),
    onSuccess: (answer, comment) => refreshChanged(comment, answer.item),
  });
}
