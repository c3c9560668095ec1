import { cachedConversation, useGetConversation } from '@/chat/conversationQueries';
import {
  type Conversation,
  type ConversationMessage,
  MessageRole,
  type SuggestedMessage,
} from '@/chat/conversationRecords';
import { cachedMessages, useGetConversationMessages } from '@/chat/messageQueries';
import { findObstacle, useObstacle } from '@/chat/sending/obstacle';
import { entryStore, useEntry } from '@/core/entryStore';
import { logFailure } from '@/core/network/logFailure';

import { fetchSuggestions, type Suggestion, SUGGESTION_STYLES } from './fetchSuggestions';

const NONE: readonly Suggestion[] = [];

/**
 * By conversation id. The user gets one set until the next message: it stays here, empty, after it
 * has been used.
 */
const sets = entryStore<readonly Suggestion[]>();

export function useSuggestions(conversationId: string): readonly Suggestion[] {
  return useEntry(sets, conversationId) ?? NONE;
}

/** The user has taken one of them. */
export const spendSuggestions = (conversationId: string) => sets.set(conversationId, NONE);

/** The user may ask for new ones. */
export const forgetSuggestions = (conversationId: string) => sets.set(conversationId, undefined);

/** What the author lets the user say first; it stands there until the user has said something. */
export function firstReplies(
  conversation: Conversation | undefined,
  messages: readonly ConversationMessage[] = [],
): readonly SuggestedMessage[] {
  const hasSpoken = messages.some(({ role }) => role === MessageRole.user);
  return hasSpoken ? [] : (conversation?.suggested_messages ?? []);
}

function isAnswerable(
  conversation: Conversation | undefined,
  messages: readonly ConversationMessage[] = [],
): boolean {
  return Boolean(messages[0]?.content) && firstReplies(conversation, messages).length === 0;
}

export function useCanSuggest(conversationId: string): boolean {
  const { data: conversation } = useGetConversation(conversationId);
  const { messages } = useGetConversationMessages(conversationId);
  const obstacle = useObstacle(conversationId);
  const isAsked = useEntry(sets, conversationId) !== undefined;
  return !obstacle && !isAsked && isAnswerable(conversation, messages);
}

/** Asks the server for replies that the user may send with a tap. */
export async function suggestReplies(conversationId: string): Promise<void> {
  const isAsked = sets.get(conversationId) !== undefined;
  const conversation = cachedConversation(conversationId);
  if (isAsked || findObstacle(conversationId)) return;
  if (!isAnswerable(conversation, cachedMessages(conversationId))) return;
  const placeholders = SUGGESTION_STYLES.map((style) => ({ style }));
  sets.set(conversationId, placeholders);
  const written = await fetchSuggestions(conversationId).catch((error: unknown) => {
    logFailure('Asking for reply suggestions failed', error);
    return NONE;
  });
  // By now the user may have sent something else, or left.
  if (sets.get(conversationId) !== placeholders) return;
  sets.set(conversationId, written.length > 0 ? written : undefined);
}
