/*
 * Says that rating is available and records each request for it.
 */
import { recordCall } from '@/platform/localPlatform';

import type { StoreReview } from './types';

export const storeReview: StoreReview = {
  isAvailable: async () => true,
  request: async () => recordCall('storeReview', 'request'),
};
