/*
 * Puts the notification settings together under a header with a back button. One permission value
 * steers the page: without permission the prompt to turn notifications on appears above the
 * sections, and both sections are disabled. The sections stay visible either way, so the user can
 * see what there is to choose.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';

import { FromVantrelSection } from './FromVantrelSection';
import { InAppActivitySection } from './InAppActivitySection';
import { TurnOnNoti } from './TurnOnNoti';
import { useNotificationPermission } from './useNotificationPermission';

/** What the user wants to hear of, as far as the system lets the app speak. */
export function NotificationsTemplate() {
  const { t } = useTranslation();
  // It starts as false and changes once the system has answered, so the first render shows the
  // prompt and disabled sections even where permission was given.
  const isGranted = useNotificationPermission();

  // The empty dependency list ties the event to mounting; coming back from the system settings
  // does not log a second view.
  useEffect(() => {
    StatisticsFactory.getInstance().logEvent({ event: STATISTICS_EVENTS.VIEW_NOTI });
  }, []);

  return (
    <View style={styles.screen}>
      <BackButtonHeader title={t('notifications.title')} />
      <ScrollView contentContainerStyle={styles.content}>
        {!isGranted && <TurnOnNoti />}
        <InAppActivitySection isDisabled={!isGranted} />
        <View style={styles.divider} />
        <FromVantrelSection isDisabled={!isGranted} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingBottom: 100 },
  divider: { height: 1, marginVertical: 12, backgroundColor: colors.white[5] },
});
