/*
 * Opens the store's window for one product at a time and lets components follow whether it is
 * open. The flag belongs to the module, so all callers share it, and each change is emitted to the
 * subscribed components. Promotions are kept before the store is asked and forgotten if nothing
 * was bought.
 */
import { useSyncExternalStore } from 'react';

import { Emitter } from '@/emitter';
import { store } from '@/platform/store';

import { keepPromotions } from './chosenPromotions';

let isOpen = false;
const changes = new Emitter<{ change: [] }>();

/**
 * The flag has to change before the event, because listeners read it again when they are called.
 */
function setIsOpen(next: boolean): void {
  isOpen = next;
  changes.emit('change');
}

const subscribe = (listener: () => void) => changes.on('change', listener);

/** Whether the store's window is open. */
export function useIsBuying(): boolean {
  return useSyncExternalStore(subscribe, () => isOpen);
}

/** Resolves when the store's window has gone. What came of it reaches the purchase listeners. */
export async function buyInStore(
  productId: string,
  userId: string,
  promotionIds: string[],
): Promise<void> {
  if (isOpen) return;
  setIsOpen(true);
  try {
    // If this fails, the store is not asked at all.
    const forget = await keepPromotions(productId, userId, promotionIds);
    const isBought = await store.buy(productId, userId).catch((error: unknown) => {
      console.error('Failed to start a purchase:', error);
      return false;
    });
    if (!isBought) await forget();
  } catch (error) {
    console.error('Failed to keep the promised bonuses:', error);
  } finally {
    setIsOpen(false);
  }
}
