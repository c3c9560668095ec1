/*
 * Wraps the HTTP calls for character comments and for the user's own, one request to a method.
 * Each method returns the response body without the surrounding response. Nothing is caught or
 * cached here, so a rejected request reaches the caller as it is. Ids go into the address through
 * the path tag.
 */
import type { ChatComment, ChatCommentCreateBody, ChatCommentUpdateBody } from '@/chat/chatRecords';
import { apiClient } from '@/core/network/apiClient';
import { path } from '@/core/network/path';
import type { CursorPageV2, ItemAnswer } from '@/core/records';

interface PageParams {
  /**
   * Travels as a query parameter together with the cursor; leaving out after asks for the first
   * page.
   */
  limit: number;
  after?: string | number;
}

/** The user's own comments, and those below a character rather than below a chat. */
export const CharacterCommentApi = {
  /** What the signed-in user has written below any chat. */
  async getMyComments(params: PageParams) {
    const { data } = await apiClient.get<CursorPageV2<ChatComment>>('/user/chat-comments', {
      params,
    });
    return data;
  },

  // Needs no character id, unlike getReplies: the address starts from the user and names only the
  // comment.
  async getMyCommentThread(commentId: string, params: PageParams) {
    const { data } = await apiClient.get<CursorPageV2<ChatComment>>(
      path`/user/character-comments/${commentId}`,
      { params },
    );
    return data;
  },

  async getComments(characterId: string, params: PageParams) {
    const { data } = await apiClient.get<CursorPageV2<ChatComment>>(
      path`/characters/${characterId}/comments`,
      { params },
    );
    return data;
  },

  // Takes both ids, because the replies are addressed below the character and the comment they
  // answer.
  async getReplies(characterId: string, commentId: string, params: PageParams) {
    const { data } = await apiClient.get<CursorPageV2<ChatComment>>(
      path`/characters/${characterId}/comments/${commentId}/full-replies`,
      { params },
    );
    return data;
  },

  async getComment(characterId: string, commentId: string) {
    const { data } = await apiClient.get<ItemAnswer<ChatComment>>(
      path`/characters/${characterId}/comments/${commentId}`,
    );
    return data;
  },

  // The answer is typed unknown, so a caller cannot read the new comment from it and has to fetch
  // the list again.
  async createComment(characterId: string, body: ChatCommentCreateBody) {
    const { data } = await apiClient.post<unknown>(path`/characters/${characterId}/comments`, body);
    return data;
  },

  // Sends a PATCH with the body as given.
  async updateComment(characterId: string, commentId: string, body: ChatCommentUpdateBody) {
    const { data } = await apiClient.patch<ItemAnswer<ChatComment>>(
      path`/characters/${characterId}/comments/${commentId}`,
      body,
    );
    return data;
  },

  async deleteComment(characterId: string, commentId: string) {
    const { data } = await apiClient.delete<unknown>(
      path`/characters/${characterId}/comments/${commentId}`,
    );
    return data;
  },

  // Pins and unpins through the same address; the flag in the body tells which, so false takes the
  // pin away.
  async pinComment(characterId: string, commentId: string, pin: boolean) {
    const { data } = await apiClient.post<ItemAnswer<ChatComment>>(
      path`/characters/${characterId}/comments/${commentId}/pin`,
      { pin },
    );
    return data;
  },

  // The flag is fixed to true, so this method can block but not lift a block.
  async blockComment(characterId: string, commentId: string) {
    const { data } = await apiClient.post<ItemAnswer<ChatComment>>(
      path`/characters/${characterId}/comments/${commentId}/block`,
      { block: true },
    );
    return data;
  },

  // Like and unlike share one address and differ in the verb: POST sets the like, DELETE takes it
  // back. The comment id is enough for both.
  async likeComment(commentId: string) {
    const { data } = await apiClient.post<unknown>(path`/user/chat-comments/${commentId}/like`);
    return data;
  },

  async unlikeComment(commentId: string) {
    const { data } = await apiClient.delete<unknown>(path`/user/chat-comments/${commentId}/like`);
    return data;
  },
};
