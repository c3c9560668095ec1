import { entryStore } from '@/core/entryStore';

/**
 * By conversation id: a message to send as soon as its room is open. It is no route parameter,
 * because an address can be opened from outside, or again, and would send (and charge) it.
 */
const firstMessages = entryStore<string>();

export function handOverFirstMessage(conversationId: string, text: string): void {
  firstMessages.set(conversationId, text);
}

/** Gives it once. */
export function takeFirstMessage(conversationId: string): string | undefined {
  const text = firstMessages.get(conversationId);
  firstMessages.set(conversationId, undefined);
  return text;
}
