/*
 * Joins the tab bar, a pager with one list per tab, and the read status of the notifications. The
 * tab bar and the pager both report to `useNotificationBoxTabs`, whose current tab drives them in
 * turn, so they stay in step. Read status is held here, above the lists, and everything is marked
 * as read only when the screen goes away.
 */
import { router } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { Touchable } from '@/design/controls/Touchable';
import { IcAngleLeftOutline24 } from '@/design/icons/angle';
import { IcSettingsOutline24 } from '@/design/icons/settings';
import { Pager } from '@/design/tabs/Pager';
import { Tabs } from '@/design/tabs/Tabs';
import { Typography } from '@/design/Typography';

import { NotificationList } from './NotificationList';
import { useNotificationBoxTabs } from './useNotificationBoxTabs';
import { useNotificationReadStatus } from './useNotificationReadStatus';

export function NotificationBoxTemplate() {
  const { tabs, currentTab, currentIndex, handleTabPress, handlePageSelected } =
    useNotificationBoxTabs();
  // Shared by the lists of all tabs: a notification pressed under one tab is also read under the
  // others.
  const { isRead, markAsRead, markAllAsRead } = useNotificationReadStatus();

  // `markAllAsRead` is a new function at each render. As an effect dependency it would make the
  // cleanup run after each render and mark everything while the user is still looking; the effect
  // event reaches the latest one without being a dependency. A failure is dropped, as the screen
  // is already gone.
  const leave = useEffectEvent(() => {
    markAllAsRead().catch(() => undefined);
  });
  // The effect does nothing but return its cleanup, which runs at unmount.
  useEffect(() => () => leave(), []);

  return (
    <View style={styles.screen}>
      <Header />
      <Tabs tabs={tabs} value={currentTab} onChangeTab={handleTabPress} />
      <Pager
        axis="x"
        keys={tabs.map(({ value }) => value)}
        page={currentIndex}
        onPageSelected={handlePageSelected}
        renderPage={(position) => {
          // A position outside the tabs gives undefined, and then no list is drawn.
          const tab = tabs[position]?.value;
          return (
            tab && (
              <NotificationList
                tab={tab}
                isFocused={tab === currentTab}
                isRead={isRead}
                markAsRead={markAsRead}
              />
            )
          );
        }}
      />
    </View>
  );
}

/**
 * The title takes the width between the two buttons and is cut to one line, so a long translation
 * cannot push them out.
 */
function Header() {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { marginTop: top }]}>
      <Touchable
        accessibilityLabel={t('common.back')}
        onPress={() => router.back()}
        style={styles.button}
      >
        <IcAngleLeftOutline24 />
      </Touchable>
      <Typography
        variant="heading3"
        role="heading"
        align="center"
        numberOfLines={1}
        style={styles.title}
      >
        {t('notificationBox.title')}
      </Typography>
      <Touchable
        accessibilityLabel={t('settings.notifications')}
        onPress={() => router.push(SCREENS.NOTIFICATIONS)}
        style={styles.button}
      >
        <IcSettingsOutline24 />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', paddingVertical: 6, paddingHorizontal: 4 },
  button: { padding: 10 },
  title: { flex: 1 },
});
