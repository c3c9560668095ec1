/*
 * Shows a warning box whose button leads to the system settings. The box never learns what the
 * user did there: the permission hook in the parent asks again when the app becomes active, and
 * the parent then takes the box away if permission was given.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { IcWarningOutline24 } from '@/design/icons/warning';
import { Typography } from '@/design/Typography';
import { notifications } from '@/platform/notifications';

import { logNotificationAction } from './logNotificationAction';

/** Only the system can let the app speak again. */
export function TurnOnNoti() {
  const { t } = useTranslation();

  // The tap is logged before the app is left, and so it counts even when the settings fail to
  // open. Such a failure is swallowed; the user just stays on this page and can press again.
  function openSettings() {
    logNotificationAction({ action: 'go_setting' });
    notifications.openSettings().catch(() => undefined);
  }

  return (
    <View style={styles.box}>
      <View style={styles.circle}>
        <IcWarningOutline24 />
      </View>
      <Typography variant="heading2" align="center">
        {t('notifications.turnOn')}
      </Typography>
      <Typography variant="caption" align="center" color={colors.white[40]}>
        {t('notifications.getUpdates')}
      </Typography>
      <Radius20Button
        textVariant="button2"
        backgroundColor={colors.primary.pink}
        onPress={openSettings}
        style={styles.button}
      >
        {t('notifications.goToSettings')}
      </Radius20Button>
    </View>
  );
}

/**
 * The circle's radius of 24 is half its width and height of 48, so these three numbers have to
 * change together.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: 8,
    margin: 16,
    padding: 24,
    borderRadius: 16,
    backgroundColor: colors.white[5],
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    marginBottom: 4,
    borderRadius: 24,
    backgroundColor: colors.white[10],
  },
  button: { marginTop: 8 },
});
