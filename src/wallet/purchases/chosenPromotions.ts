import { deviceStore } from '@/platform/deviceStore';
import type { StorePurchase } from '@/platform/store/types';

/*
 * The bonuses that a purchase in the store was promised. They wait on the device until it is
 * finished, which may be days later.
 */

/** The store sells a pack to a user again only when the last one is finished. */
const keyOf = (productId: string, userId: string) => `promotionId ${userId} ${productId}`;

const keyOfPurchase = ({ productId, obfuscatedAccountIdAndroid }: StorePurchase) =>
  keyOf(productId, obfuscatedAccountIdAndroid ?? '');

/** Returns how to take it back, for a purchase that does not come about. */
export async function keepPromotions(productId: string, userId: string, ids: string[]) {
  const key = keyOf(productId, userId);
  const before = await deviceStore.getItem(key); // of an open purchase of the same pack
  await deviceStore.setItem(key, JSON.stringify(ids));
  return () => (before === null ? deviceStore.removeItem(key) : deviceStore.setItem(key, before));
}

export async function promotionsOf(purchase: StorePurchase): Promise<string[]> {
  return JSON.parse((await deviceStore.getItem(keyOfPurchase(purchase))) ?? '[]') as string[];
}

export function forgetPromotions(purchase: StorePurchase): Promise<void> {
  return deviceStore.removeItem(keyOfPurchase(purchase));
}
