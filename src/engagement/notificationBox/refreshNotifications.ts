import { authKeys } from '@/core/auth/authQueries';
import { queryClient } from '@/core/network/queryClient';

/** Something has happened: the lists and the mark on the bell are out of date. */
export function refreshNotifications(): void {
  void queryClient.invalidateQueries({ queryKey: ['notifications'] });
  void queryClient.invalidateQueries({ queryKey: authKeys.userInfo });
}
