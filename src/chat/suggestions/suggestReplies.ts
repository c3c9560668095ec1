import { type ConversationMessage, MessageRole } from '@/chat/conversationRecords';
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

function isAnswerable(messages: readonly ConversationMessage[] = []): boolean {
  return messages[0]?.content !== '' && messages.some(({ role }) => role === MessageRole.user);
}

export function useCanSuggest(conversationId: string): boolean {
  const { messages } = useGetConversationMessages(conversationId);
  const obstacle = useObstacle(conversationId);
  const isAsked = useEntry(sets, conversationId) !== undefined;
  return !obstacle && !isAsked && isAnswerable(messages);
}

/** Asks the server for replies that the user may send with a tap. */
export async function suggestReplies(conversationId: string): Promise<void> {
  const isAsked = sets.get(conversationId) !== undefined;
  if (isAsked || findObstacle(conversationId) || !isAnswerable(cachedMessages(conversationId)))
    return;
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
