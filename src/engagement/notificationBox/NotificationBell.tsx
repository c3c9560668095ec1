import { router, useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';

import { authKeys } from '@/core/auth/authQueries';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { queryClient } from '@/core/network/queryClient';
import { Touchable } from '@/design/controls/Touchable';
import { IcBellOutline24 } from '@/design/icons/bell';
import { IconWithNotification } from '@/design/images/IconWithNotification';

import { useHasUnreadNotification } from './notificationQueries';

/** The way to the notifications, marked while there are new ones. */
export function NotificationBell({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const hasUnread = useHasUnreadNotification();

  // A tab stays mounted, so its mark is looked up when the tab comes to the front.
  useFocusEffect(
    useCallback(() => {
      void queryClient.refetchQueries({ queryKey: authKeys.userInfo, stale: true });
    }, []),
  );

  return (
    <Touchable
      accessibilityLabel={t('notificationBox.title')}
      onPress={() => router.push(SCREENS.NOTIFICATION_BOX)}
      style={style}
    >
      <IconWithNotification icon={<IcBellOutline24 />} showBadge={hasUnread} />
    </Touchable>
  );
}
