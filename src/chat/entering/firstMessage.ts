import { entryStore } from '@/core/entryStore';

/**
 * A message to send as soon as its room is open: by chat id until the conversation exists, then by
 * conversation id. It is no route parameter, because an address can be opened from outside, or
 * again, and would send (and charge) it.
 */
const firstMessages = entryStore<string>();

export function handOverFirstMessage(id: string, text: string | undefined): void {
  firstMessages.set(id, text);
}

/** Gives it once. */
export function takeFirstMessage(id: string): string | undefined {
  const text = firstMessages.get(id);
  firstMessages.set(id, undefined);
  return text;
}
