/*
 * Shows the user's id and the app's version in one box and copies both at a press. The version is
 * put together once, when the module loads, and serves the display and the copy alike, so the two
 * cannot differ.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcCopyOutline24 } from '@/design/icons/copy';
import { showToast } from '@/design/toasts/toast';
import { Typography } from '@/design/Typography';
import { clipboard } from '@/platform/clipboard';
import { deviceFacts } from '@/platform/deviceFacts';

/**
 * An app version of 1.2.0 with a runtime version of 7 would read 'v1.2.0 (7)'.
 */
const VERSION = `v${deviceFacts.appVersion} (${deviceFacts.runtimeVersion})`;

/** What support asks for, ready to be copied. */
export function AppInfo({ userId }: { userId: string | undefined }) {
  const { t } = useTranslation();

  async function copy() {
    // Without a user id the filter drops the gap, and the version is copied alone with no empty
    // line before it.
    await clipboard.copy([userId, VERSION].filter(Boolean).join('\n'));
    // Stands after the await, so a copy that fails shows no toast.
    showToast({ type: 'customSuccessToast', text1: t('settings.appInfoCopied') });
  }

  return (
    <Touchable style={styles.box} onPress={() => void copy().catch(() => undefined)}>
      <View style={styles.line}>
        <Typography variant="listCell">{t('settings.appInfo')}</Typography>
        <IcCopyOutline24 size={20} />
      </View>
      <InfoLine label={t('settings.uuid')} value={userId} />
      <InfoLine label={t('settings.version')} value={VERSION} />
    </Touchable>
  );
}

/**
 * The value may shrink and keeps to one line, so a long id is cut short instead of pushing its
 * label away.
 */
function InfoLine({ label, value }: { label: string; value: string | undefined }) {
  return (
    <View style={styles.line}>
      <Typography variant="body2" color={colors.white[40]}>
        {label}
      </Typography>
      <Typography variant="body2" color={colors.white[40]} numberOfLines={1} style={styles.value}>
        {value}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
  },
  value: { flexShrink: 1 },
});
