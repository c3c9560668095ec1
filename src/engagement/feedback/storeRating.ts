import { isMidnightEnabled } from '@/core/isMidnightEnabled';
import { storeReview } from '@/platform/storeReview';

/** Only somebody who has talked a lot can tell. */
export function canInAppReview(ordinaryCount: number, voiceCount: number): boolean {
  return isMidnightEnabled() ? voiceCount >= 2 : ordinaryCount >= 20;
}

/** Opens the store's own dialog and does not wait for it; fails where the store has none. */
export async function requestInAppReview(): Promise<void> {
  if (!(await storeReview.isAvailable())) throw new Error('InAppReview is not available');
  storeReview.request().then(
    () => console.info('InAppReview in android'),
    (error: unknown) => console.error('InAppReview failed', (error as Error).message),
  );
}
