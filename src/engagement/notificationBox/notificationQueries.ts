/*
 * Offers the notification queries to the components: the paged lists, the request that marks all
 * as read, and the unread mark, which is taken from the signed-in user's data.
 */
import { useMutation } from '@tanstack/react-query';

import { useAuthMe } from '@/core/auth/authQueries';
import { useInfiniteCursorV2 } from '@/core/network/useInfiniteCursorV2';

import { NotificationApi } from './NotificationApi';
import { notificationSubjects, type NotificationTab } from './notificationRecords';
import { refreshNotifications } from './refreshNotifications';

export function useNotifications({
  type,
  limit = 20,
  enabled = true,
}: {
  type: NotificationTab;
  limit?: number;
  enabled?: boolean;
}) {
  // Each tab has a cache of its own, under a shared first key by which `refreshNotifications`
  // invalidates them together.
  return useInfiniteCursorV2({
    queryKey: ['notifications', type],
    queryFn: (params) => NotificationApi.getNotifications(params),
    params: { limit, type },
    meta: { subjects: notificationSubjects },
    enabled,
  });
}

export function useReadAllNotifications() {
  // `onSuccess` belongs to the hook and not to the `mutate` call, so it runs even if the component
  // has unmounted, as it has when the box is left.
  return useMutation({
    mutationFn: () => NotificationApi.readAllNotifications(),
    onSuccess: refreshNotifications,
  });
}

/** Whether the server has news that nobody has looked at. */
export function useHasUnreadNotification(): boolean {
  return useAuthMe().data?.activity_status?.has_unread_notification === true;
}
