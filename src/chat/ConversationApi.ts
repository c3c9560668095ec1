/*
 * Wraps the conversation endpoints: the rooms, their messages, scores, guides and replies. A reply
 * takes two steps: sending or regenerating answers with the id of the reply to come, and the
 * stream call then opens a message's text by its id. All but the stream go through `apiClient`;
 * the stream uses Expo's `fetch`, imported over the global one, because its body must be readable
 * while it arrives. Some methods unwrap `item` and others return the whole body, so look at the
 * return before using a result.
 */
import { fetch } from 'expo/fetch';

import { getAccessToken } from '@/core/auth/session';
import { apiClient } from '@/core/network/apiClient';
import { ServerError } from '@/core/network/failure';
import { path } from '@/core/network/path';
import { type Cursor, cursorParams } from '@/core/network/useInfiniteCursor';
import type { CursorPage, ItemAnswer, ItemsAnswer } from '@/core/records';
import { settings } from '@/settings';

import type {
  AffectionHistory,
  Conversation,
  ConversationGuideStyleV1,
  ConversationMessage,
  ConversationRegenerateReason,
  MessageContentType,
  MessageRole,
  ResponseMode,
} from './conversationRecords';

/** Else a dead network would lock the room. Whether the message has arrived is then looked up. */
const SEND_TIMEOUT = 30_000;

interface PageParams {
  page_size: number;
  cursor?: Cursor;
}

/**
 * Mixes two spellings: `postConversation` renames `chatId` and `personaId` for the server, while
 * the other fields are sent under the names they have here.
 */
export interface ConversationCreateBody {
  name?: string;
  chatId: string;
  personaId: string;
  sync_character: boolean;
  sync_persona: boolean;
}

export interface MessageSendBody {
  is_extended_content: boolean;
  parent_message_id: string;
  message: { role: MessageRole; content: string; content_type: MessageContentType };
}

export interface RegenerateBody {
  reason: ConversationRegenerateReason;
  retry_message_id: string;
}

/** The posted message under its own id, and the reply that will answer it. */
export interface MessageSendAnswer {
  id: string;
  response_message: { id: string };
}

/**
 * `messages` may be absent or null, so it has to be checked before it is read; `style` tells which
 * of the requested styles the entry belongs to.
 */
export interface ConversationGuide {
  style: ConversationGuideStyleV1;
  messages?: { content: string }[] | null;
  error_code?: string | null;
}

export const ConversationApi = {
  // `chat_ids` is a single string, not an array, so several ids have to be joined by the caller.
  async getConversations(params: PageParams & { chat_ids?: string }) {
    const { data } = await apiClient.get<CursorPage<Conversation>>('/conversations', {
      params: cursorParams(params),
    });
    return data;
  },

  // The two ids are taken out so that `rest` does not carry them under their old names: `{ chatId:
  // 'a', personaId: 'b', sync_persona: true }` is sent as `{ sync_persona: true, chat_id: 'a',
  // persona_id: 'b' }`.
  async postConversation({ chatId, personaId, ...rest }: ConversationCreateBody) {
    const { data } = await apiClient.post<ItemAnswer<Conversation>>('/conversations', {
      ...rest,
      chat_id: chatId,
      persona_id: personaId,
    });
    return data.item;
  },

  async putConversation(conversationId: string, body: { response_mode: ResponseMode }) {
    const { data } = await apiClient.put<unknown>(path`/conversations/${conversationId}`, body);
    return data;
  },

  async getConversation(conversationId: string) {
    const { data } = await apiClient.get<ItemAnswer<Conversation>>(
      path`/conversations/${conversationId}`,
    );
    return data.item;
  },

  async deleteConversation(conversationId: string) {
    const { data } = await apiClient.delete<unknown>(path`/conversations/${conversationId}`);
    return data;
  },

  /** Newest first; each next page holds older ones. */
  async getConversationMessages(conversationId: string, params: PageParams) {
    const { data } = await apiClient.get<CursorPage<ConversationMessage>>(
      path`/v1/conversations/${conversationId}/messages`,
      { params: cursorParams(params) },
    );
    return data;
  },

  /** Tells the server that the user has seen the messages. */
  async putConversationsActiveMessages(conversationId: string) {
    const { data } = await apiClient.put<unknown>(
      path`/conversations/${conversationId}/active-messages`,
      {},
    );
    return data;
  },

  /** The edited message gets a new id. */
  async putConversationMessage(conversationId: string, messageId: string, content: string) {
    // The new id is in `item.id` of the result. Code that goes on using `messageId` after this
    // would point at the old message.
    const { data } = await apiClient.put<ItemAnswer<{ id: string }>>(
      path`/conversations/${conversationId}/messages/${messageId}`,
      { content_type: 'text', content },
    );
    return data;
  },

  /** Erases the message and everything after it. */
  async postRewind(conversationId: string, messageId: string) {
    const { data } = await apiClient.post<unknown>(
      path`/conversations/${conversationId}/messages/${messageId}/rewind`,
    );
    return data;
  },

  async postConversationMessageScore(conversationId: string, messageId: string, score: number) {
    const { data } = await apiClient.post<unknown>(
      path`/conversations/${conversationId}/messages/${messageId}/score`,
      { score },
    );
    return data;
  },

  async getConversationAffectionHistories(conversationId: string) {
    const { data } = await apiClient.get<ItemsAnswer<AffectionHistory>>(
      path`/conversations/${conversationId}/affection-histories`,
    );
    return data;
  },

  async getConversationGuideV1(conversationId: string, styles: ConversationGuideStyleV1[]) {
    // For the styles `a` and `b` the query reads `style=a&style=b`; the serializer's default would
    // write `style[]=a&style[]=b`.
    const { data } = await apiClient.get<ItemsAnswer<ConversationGuide>>(
      path`/v1/conversations/${conversationId}/guides`,
      // "style" is repeated, without brackets
      { params: { style: styles }, paramsSerializer: { indexes: null } },
    );
    return data;
  },

  async postConversationMessage(conversationId: string, body: MessageSendBody) {
    // After 30 seconds the call rejects. That alone does not mean that the message was refused, so
    // sending it again blindly could post it twice.
    const { data } = await apiClient.post<ItemAnswer<MessageSendAnswer>>(
      path`/v2/conversations/${conversationId}/messages`,
      body,
      { timeout: SEND_TIMEOUT },
    );
    return data.item;
  },

  async postConversationRegenerate(
    conversationId: string,
    parentMessageId: string,
    body: RegenerateBody,
  ) {
    // The address names the message being answered, and `retry_message_id` in the body names
    // another. No new user message is posted, so the answer holds just `response_message`.
    const { data } = await apiClient.post<ItemAnswer<Pick<MessageSendAnswer, 'response_message'>>>(
      path`/v2/conversations/${conversationId}/messages/${parentMessageId}/responses`,
      body,
      { timeout: SEND_TIMEOUT },
    );
    return data.item;
  },

  /** The reply as the server writes it. The answer is open: its body is read as it arrives. */
  async getConversationMessageStreaming(
    conversationId: string,
    messageId: string,
    signal?: AbortSignal,
  ) {
    // This request goes past `apiClient`, so the base address, the `/api` prefix and the token are
    // put together by hand. No timeout is set either: a caller who wants to stop passes `signal`.
    const address = path`/v2/conversations/${conversationId}/messages/${messageId}/stream`;
    const response = await fetch(`${settings.apiUrl}/api${address}`, {
      headers: {
        'Content-Type': 'application/json',
        Authorization: `Bearer ${(await getAccessToken()) ?? ''}`,
      },
      signal,
    });
    // `fetch` resolves for HTTP errors too. Without this check the body of a 404 would be read as
    // if it were the reply.
    if (!response.ok) {
      throw new ServerError(`${response.status} ${response.statusText}`, response);
    }
    return response;
  },
};
