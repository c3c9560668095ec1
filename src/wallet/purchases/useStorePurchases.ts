/*
 * Ties the app's purchase handling to the signed-in user, and refreshes balances and products when
 * their events come in.
 */
import { useEffect } from 'react';

import { useAuthMe } from '@/core/auth/authQueries';
import { POINT_EVENT, PointEventEmitter } from '@/wallet/PointEventEmitter';
import { refreshBalances } from '@/wallet/pointQueries';
import { PRODUCT_EVENT, ProductEventEmitter } from '@/wallet/products/ProductEventEmitter';
import { refreshProducts } from '@/wallet/products/productQueries';

import { setupIAP } from './setupIAP';

/** For as long as somebody is signed in. */
export function useStorePurchases(): void {
  const userId = useAuthMe().data?.id;
  useEffect(() => PointEventEmitter.on(POINT_EVENT.REFRESH_POINT, refreshBalances), []);
  useEffect(() => ProductEventEmitter.on(PRODUCT_EVENT.PRODUCT_REFETCH, refreshProducts), []);
  // A changed id first runs the cleanup returned by setupIAP, so the old user's connection ends
  // before the new one starts. Without an id nothing is set up.
  useEffect(() => (userId === undefined ? undefined : setupIAP(userId)), [userId]);
}
