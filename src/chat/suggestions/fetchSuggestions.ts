import { ConversationApi, type ConversationGuide } from '@/chat/ConversationApi';
import { ConversationGuideStyleV1 } from '@/chat/conversationRecords';
import { logFailure } from '@/core/network/logFailure';

/** A reply that the user may send; without a text it is still being written. */
export interface Suggestion {
  style: ConversationGuideStyleV1;
  text?: string;
}

/** As they stand on screen, the last one next to the composer. */
export const SUGGESTION_STYLES = [
  ConversationGuideStyleV1.EXPLICIT,
  ConversationGuideStyleV1.IMMERSE,
  ConversationGuideStyleV1.CONTEXTUAL,
];

/** After these the server may do better at a second attempt. */
const RETRY_CODES = ['TIMEOUT', 'EMPTY_RESPONSE', 'CONTENT_TOO_LONG', 'GENERATION_FAILED'];

const textOf = ({ error_code, messages }: ConversationGuide) =>
  error_code ? undefined : messages?.[0]?.content;

async function ask(conversationId: string, styles: ConversationGuideStyleV1[]) {
  const { items } = await ConversationApi.getConversationGuideV1(conversationId, styles);
  return items;
}

async function askAgain(conversationId: string, styles: ConversationGuideStyleV1[]) {
  if (styles.length === 0) return [];
  try {
    return await ask(conversationId, styles);
  } catch (error) {
    logFailure('Asking again for reply suggestions failed', error);
    return [];
  }
}

/** The suggestions that the server could write; fails when it cannot be asked. */
export async function fetchSuggestions(conversationId: string): Promise<Suggestion[]> {
  const first = await ask(conversationId, [...SUGGESTION_STYLES].reverse());
  const failed = first.filter(({ error_code }) => RETRY_CODES.includes(error_code ?? ''));
  const second = await askAgain(
    conversationId,
    failed.map(({ style }) => style),
  );
  const texts = new Map([...first, ...second].map((guide) => [guide.style, textOf(guide)]));
  return SUGGESTION_STYLES.flatMap((style) => {
    const text = texts.get(style);
    return text ? [{ style, text }] : [];
  });
}
