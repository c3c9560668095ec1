import { useMutation } from '@tanstack/react-query';

import { authKeys, useAuthMe } from '@/core/auth/authQueries';
import { queryClient } from '@/core/network/queryClient';
import { useInfiniteCursorV2 } from '@/core/network/useInfiniteCursorV2';

import { NotificationApi } from './NotificationApi';
import { notificationSubjects, type NotificationTab } from './notificationRecords';

const notificationKeys = {
  all: ['notifications'] as const,
  tab: (type: NotificationTab) => ['notifications', type] as const,
};

/** Something has happened: the lists and the mark on the bell are out of date. */
export function refreshNotifications(): void {
  void queryClient.invalidateQueries({ queryKey: notificationKeys.all });
  void queryClient.invalidateQueries({ queryKey: authKeys.userInfo });
}

export function useNotifications({
  type,
  limit = 20,
  enabled = true,
}: {
  type: NotificationTab;
  limit?: number;
  enabled?: boolean;
}) {
  return useInfiniteCursorV2({
    queryKey: notificationKeys.tab(type),
    queryFn: (params) => NotificationApi.getNotifications(params),
    params: { limit, type },
    meta: { subjects: notificationSubjects },
    enabled,
  });
}

export function useReadAllNotifications() {
  return useMutation({
    mutationFn: () => NotificationApi.readAllNotifications(),
    onSuccess: refreshNotifications,
  });
}

/** Whether the server has news that nobody has looked at. */
export function useHasUnreadNotification(): boolean {
  return useAuthMe().data?.activity_status?.has_unread_notification === true;
}
