import { queryClient } from './queryClient';

/** For what may come back in any list: each is fetched again when its screen is next opened. */
export function markAllStale(): void {
  void queryClient.invalidateQueries({ refetchType: 'none' });
}
