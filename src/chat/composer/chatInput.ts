import { entryStore, useEntry } from '@/core/entryStore';

/**
 * What stands in the composer, by conversation id. It outlives the room, so that a text handed
 * back after a failed post, or half written, is there when the room is opened again.
 */
const inputs = entryStore<string>();

export function useChatInput(conversationId: string): string {
  return useEntry(inputs, conversationId) ?? '';
}

export function readChatInput(conversationId: string): string {
  return inputs.get(conversationId) ?? '';
}

export function setChatInput(conversationId: string, text: string): void {
  inputs.set(conversationId, text === '' ? undefined : text);
}

/** Gives a text back that was taken to be sent; what was typed since then stays behind it. */
export function returnChatInput(conversationId: string, text: string): void {
  const typed = readChatInput(conversationId);
  setChatInput(conversationId, typed.trim() === '' ? text : `${text}\n${typed}`);
}
