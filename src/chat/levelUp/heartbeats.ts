import { entryStore } from '@/core/entryStore';

/** Two swellings. */
export const BEAT_TIME = 1134;

/** By message id of a card: which beat its heart is at; nothing while it is still. */
export const heartbeats = entryStore<number>();

export function beat(cardId: string): void {
  const count = (heartbeats.get(cardId) ?? 0) + 1;
  heartbeats.set(cardId, count);
  // A card that is drawn anew later does not beat again by itself.
  setTimeout(() => {
    if (heartbeats.get(cardId) === count) heartbeats.set(cardId, undefined);
  }, BEAT_TIME);
}
