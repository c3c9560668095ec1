import { entryStore, useEntry } from '@/core/entryStore';

/** By conversation id: how much is under way. */
const busy = entryStore<number>();

function add(conversationId: string, amount: number): void {
  const count = (busy.get(conversationId) ?? 0) + amount;
  busy.set(conversationId, count > 0 ? count : undefined);
}

/** Sending, regenerating and reading a reply go through here, so none can leave the flag on. */
export async function whileStreaming<T>(
  conversationId: string,
  work: () => Promise<T>,
): Promise<T> {
  add(conversationId, 1);
  try {
    return await work();
  } finally {
    add(conversationId, -1);
  }
}

export function isStreaming(conversationId: string): boolean {
  return busy.get(conversationId) !== undefined;
}

/** Resolves once nothing is under way. */
export function whenQuiet(conversationId: string): Promise<void> {
  return new Promise((resolve) => {
    const check = () => {
      if (isStreaming(conversationId)) return;
      stop();
      resolve();
    };
    const stop = busy.subscribe(conversationId, check);
    check();
  });
}

/** `isLoading` while a message is being sent, regenerated or answered. */
export function useStreamingState(conversationId: string) {
  return { isLoading: useEntry(busy, conversationId) !== undefined };
}
