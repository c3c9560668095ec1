/*
 * Wraps the chat endpoints of the server in typed calls on the shared `apiClient`. Each method
 * sends one request, waits for it and hands back the response body, so status and headers are gone
 * by the time the caller has the result. Answers typed `ItemAnswer` or `ItemsAnswer` are returned
 * with their envelope on, and the caller unwraps them. The type arguments are promises to the
 * compiler and check nothing at run time. No state is kept and no error is caught here: a rejected
 * request goes straight to the caller.
 */
import { apiClient, inBackground } from '@/core/network/apiClient';
import { fileForm, multipart, type PickedFile } from '@/core/network/fileForm';
import { path } from '@/core/network/path';
import { type Cursor, cursorParams } from '@/core/network/useInfiniteCursor';
import type {
  CursorPage,
  CursorPageV2,
  ItemAnswer,
  ItemsAnswer,
  MediaProfile,
} from '@/core/records';
import { leaving } from '@/platform/leaving';
import type { CreatorListItem } from '@/profiles/creators/creatorRecords';

import type {
  Chat,
  ChatCharacter,
  ChatComment,
  ChatCommentCreateBody,
  ChatCommentUpdateBody,
  ChatDraft,
  ChatMedia,
  ChatPermissions,
  ChatType,
  ChatWriteBody,
  ExplorationType,
} from './chatRecords';

/**
 * Marks where the next page starts in the lists that page by `limit` and `after`. The public list
 * uses `Cursor` instead.
 */
type After = string | number;

/**
 * Serves both creating and replacing a character. The id is left out because a new character has
 * none yet, and an existing one is named in the address.
 */
export type ChatCharacterBody = Omit<ChatCharacter, 'id'>;

/**
 * What a chat can start with: the type alone is required, so a chat may be created before it has a
 * name or a picture.
 */
export interface PendingChatBody {
  type: ChatType;
  name?: string;
  biography?: string;
  sub_title?: string;
  chat_media?: Pick<ChatMedia, 'profiles'>;
}

/**
 * These go through `cursorParams` before they are sent, unlike `UserChatsParams` and
 * `CommentsParams`, which become the query as they stand.
 */
export interface PublicChatsParams {
  page_size: number;
  sort_by?: string;
  cursor?: Cursor;
}

interface UserChatsParams {
  limit: number;
  sort?: string;
  after?: After;
}

interface CommentsParams {
  limit: number;
  after?: After;
}

/** Everything about chats: the user's own, their characters, the public ones, likes, comments. */
export const ChatApi = {
  async createPendingChat(body: PendingChatBody) {
    const { data } = await apiClient.post<ItemAnswer<Chat>>('/user/chats', body);
    return data;
  },

  /** `isLast` for a save with which the app may end. */
  async updateChatTemporary(chatId: string, body: Partial<ChatWriteBody>, isLast = false) {
    // PATCH with a partial body, so a save may carry just the fields at hand. Without `isLast` the
    // third argument is undefined and the client's usual settings apply.
    const { data } = await apiClient.patch<unknown>(
      path`/user/chats/${chatId}`,
      body,
      isLast ? leaving.lastRequest : undefined,
    );
    return data;
  },

  /** Publishes the chat. */
  async activateChat(chatId: string, body: ChatWriteBody) {
    // The address is the same as in `updateChatTemporary`; the verb tells the two apart. PUT takes
    // a full `ChatWriteBody`, so a partial one does not compile here.
    const { data } = await apiClient.put<unknown>(path`/user/chats/${chatId}`, body);
    return data;
  },

  async getUserChats(params: UserChatsParams) {
    // `params` becomes the query string: `{ limit: 20 }` asks for `/user/chats?limit=20`. An
    // undefined `after` is left out, which is how the first page is asked for.
    const { data } = await apiClient.get<CursorPageV2<Chat>>('/user/chats', { params });
    return data;
  },

  async getUserChat(chatId: string) {
    const { data } = await apiClient.get<ItemAnswer<Chat>>(path`/user/chats/${chatId}`);
    return data;
  },

  async deleteChat(chatId: string) {
    const { data } = await apiClient.delete<unknown>(path`/user/chats/${chatId}`);
    return data;
  },

  // The flag in the body gives the direction, so one call serves both. It changes nothing in the
  // lists on the device; `hideChat` does that separately.
  async blockChat(chatId: string, body: { block: boolean }) {
    const { data } = await apiClient.post<unknown>(path`/user/chats/${chatId}/block`, body);
    return data;
  },

  async createChatDraft(body: { content: string }) {
    const { data } = await apiClient.post<ItemAnswer<ChatDraft>>('/user/chat-drafts', body);
    return data;
  },

  async getChatCharacters(chatId: string) {
    const { data } = await apiClient.get<ItemsAnswer<ChatCharacter>>(
      path`/user/chats/${chatId}/characters`,
    );
    return data;
  },

  async getChatCharacter(chatId: string, characterId: string) {
    const { data } = await apiClient.get<ItemAnswer<ChatCharacter>>(
      path`/user/chats/${chatId}/characters/${characterId}`,
    );
    return data;
  },

  async createChatCharacter(chatId: string, body: ChatCharacterBody) {
    const { data } = await apiClient.post<ItemAnswer<ChatCharacter>>(
      path`/user/chats/${chatId}/characters`,
      body,
    );
    return data;
  },

  async updateChatCharacter(chatId: string, characterId: string, body: ChatCharacterBody) {
    // Takes the same full body as creation, not a partial one: a caller who changes one field
    // still passes the others along.
    const { data } = await apiClient.put<unknown>(
      path`/user/chats/${chatId}/characters/${characterId}`,
      body,
    );
    return data;
  },

  async deleteChatCharacter(chatId: string, characterId: string) {
    const { data } = await apiClient.delete<unknown>(
      path`/user/chats/${chatId}/characters/${characterId}`,
    );
    return data;
  },

  // The chat's id travels in the body here but in the address in `deleteChatFavorite`, hence the
  // different parameters of the pair.
  async favoriteChat(body: { chat_id: string }) {
    const { data } = await apiClient.post<unknown>('/user/favorite-chats', body);
    return data;
  },

  async deleteChatFavorite(chatId: string) {
    const { data } = await apiClient.delete<unknown>(path`/user/favorite-chats/${chatId}`);
    return data;
  },

  async getPublicChats(params: PublicChatsParams) {
    // The answer is a `CursorPage`, not the `CursorPageV2` of the user's own chats, so the two
    // lists can't share code that reads a page.
    const { data } = await apiClient.get<CursorPage<Chat>>('/chats', {
      params: cursorParams(params),
    });
    return data;
  },

  async getPublicChat(chatId: string) {
    const { data } = await apiClient.get<ItemAnswer<Chat>>(path`/chats/${chatId}`);
    return data;
  },

  async getChatPermissions(chatId: string) {
    const { data } = await apiClient.get<ItemAnswer<ChatPermissions>>(
      path`/chats/${chatId}/permissions`,
    );
    return data;
  },

  /** Who liked the chat. */
  async getFavoriteChatCreators(params: { chat_id: string; after?: After }) {
    // `chat_id` is used twice: it fills the address, and it is also sent in the query because
    // `params` is passed whole.
    const { data } = await apiClient.get<CursorPageV2<CreatorListItem>>(
      path`/chats/${params.chat_id}/favorited-creators`,
      { params },
    );
    return data;
  },

  async getExplorationTypes() {
    const { data } = await apiClient.get<ItemsAnswer<ExplorationType>>('/exploration-types');
    return data;
  },

  /** Has the user's recommendations computed anew. */
  async postChatRecommendationRefresh() {
    // There is no body, but `undefined` must hold its place: the third argument of `post` is the
    // request's settings, and `inBackground` would otherwise be sent as data.
    const { data } = await apiClient.post<unknown>('/chats/reco', undefined, inBackground);
    return data;
  },

  async getChatComments(chatId: string, params: CommentsParams) {
    const { data } = await apiClient.get<CursorPageV2<ChatComment>>(
      path`/chats/${chatId}/comments`,
      { params },
    );
    return data;
  },

  async getChatCommentReplies(chatId: string, commentId: string, params: CommentsParams) {
    // Replies come in the same page type as the comments themselves, so both can be shown and
    // paged by the same code.
    const { data } = await apiClient.get<CursorPageV2<ChatComment>>(
      path`/chats/${chatId}/comments/${commentId}/full-replies`,
      { params },
    );
    return data;
  },

  async getChatComment(chatId: string, commentId: string) {
    const { data } = await apiClient.get<ItemAnswer<ChatComment>>(
      path`/chats/${chatId}/comments/${commentId}`,
    );
    return data;
  },

  async getMyChatComments(params: CommentsParams) {
    // Not bound to one chat: no chat id is passed, unlike in the other comment calls.
    const { data } = await apiClient.get<CursorPageV2<ChatComment>>('/user/chat-comments', {
      params,
    });
    return data;
  },

  async createChatComment(chatId: string, body: ChatCommentCreateBody) {
    // The answer is typed `unknown`, so a caller can't take the new comment from it without a
    // check. `updateChatComment` does return the comment.
    const { data } = await apiClient.post<unknown>(path`/chats/${chatId}/comments`, body);
    return data;
  },

  async updateChatComment(chatId: string, commentId: string, body: ChatCommentUpdateBody) {
    const { data } = await apiClient.patch<ItemAnswer<ChatComment>>(
      path`/chats/${chatId}/comments/${commentId}`,
      body,
    );
    return data;
  },

  async deleteChatComment(chatId: string, commentId: string) {
    const { data } = await apiClient.delete<unknown>(path`/chats/${chatId}/comments/${commentId}`);
    return data;
  },

  async pinChatComment(chatId: string, commentId: string) {
    // Pinning and unpinning share one address and differ in the verb. Both answer with the
    // comment, which a caller can put in place of the old one.
    const { data } = await apiClient.post<ItemAnswer<ChatComment>>(
      path`/chats/${chatId}/comments/${commentId}/pin`,
    );
    return data;
  },

  async deletePinChatComment(chatId: string, commentId: string) {
    const { data } = await apiClient.delete<ItemAnswer<ChatComment>>(
      path`/chats/${chatId}/comments/${commentId}/pin`,
    );
    return data;
  },

  async blockChatComment(chatId: string, commentId: string, block: boolean) {
    // The bare boolean is wrapped as `{ block }`, the shape that callers of `blockChat` have to
    // build themselves.
    const { data } = await apiClient.post<ItemAnswer<ChatComment>>(
      path`/chats/${chatId}/comments/${commentId}/block`,
      { block },
    );
    return data;
  },

  async postLikeChatComment(chatId: string, commentId: string) {
    const { data } = await apiClient.post<unknown>(
      path`/chats/${chatId}/comments/${commentId}/likes`,
    );
    return data;
  },

  async deleteLikeChatComment(chatId: string, commentId: string) {
    const { data } = await apiClient.delete<unknown>(
      path`/chats/${chatId}/comments/${commentId}/likes`,
    );
    return data;
  },

  async postChatImage(file: PickedFile) {
    // The form is built before the request starts, so a file that can't be read into it rejects
    // here and nothing is uploaded. The answer describes the stored media; attaching it to a chat
    // takes another call.
    const { data } = await apiClient.post<ItemAnswer<MediaProfile>>(
      '/user/chat-medias',
      await fileForm(file),
      multipart,
    );
    return data;
  },

  async postChatCommentMedia(file: PickedFile) {
    // Differs from `postChatImage` in the address alone, so pictures for comments must not be sent
    // through that one.
    const { data } = await apiClient.post<ItemAnswer<MediaProfile>>(
      '/user/chat-comment-medias',
      await fileForm(file),
      multipart,
    );
    return data;
  },
};
