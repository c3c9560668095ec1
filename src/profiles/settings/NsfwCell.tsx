/*
 * Lets the user opt in or out with a switch. The row keeps no state of its own: the switch shows
 * what the user query holds, and a press sends the opposite to the server. The whole row and the
 * switch share one handler, so a press on either does the same.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useAuthMe, usePatchAuthMe } from '@/core/auth/authQueries';
import { useTranslation } from '@/core/i18n/useTranslation';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { Toggle } from '@/design/controls/Toggle';
import { IcShieldOutline24 } from '@/design/icons/shield';
import { Typography } from '@/design/Typography';

export function NsfwCell() {
  const { t } = useTranslation();
  const { data: user } = useAuthMe();
  const { mutateAsync: patchAuthMe } = usePatchAuthMe();
  // Reads as off until the user is loaded.
  const isOn = user?.nsfw_opt_in ?? false;
  // The value sent is the opposite of the one shown: off sends true, on sends false.
  const toggle = useOneAtATime(async () => {
    // A refused change leaves the switch where it is, and that says it all.
    await patchAuthMe({ nsfw_opt_in: !isOn }).catch(() => undefined);
  });

  // The row is a larger target for the finger. It is hidden from screen readers and from the tab
  // order, so that they meet one control, the labelled Toggle, and not two for the same setting.
  return (
    <>
      <Pressable accessible={false} tabIndex={-1} style={styles.row} onPress={toggle.run}>
        <View style={styles.line}>
          <IcShieldOutline24 size={20} />
          <Typography variant="button1" style={styles.label}>
            {t('settings.showNsfwContent')}
          </Typography>
          <Toggle
            isOn={isOn}
            onToggle={toggle.run}
            fillColor={colors.primary.pink}
            accessibilityLabel={t('settings.showNsfwContent')}
          />
        </View>
        <Typography variant="caption" color={colors.white[40]} style={styles.description}>
          {t('settings.nsfwDescription')}
        </Typography>
      </Pressable>
      <View style={styles.divider} />
    </>
  );
}

/**
 * The description starts at 28, the icon's 20 and the gap of 8, and so lines up with the label
 * above it.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: 12, paddingHorizontal: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flex: 1 },
  description: { marginTop: 4, marginStart: 28 },
  divider: { height: 1, marginVertical: 3.5, marginStart: 45, backgroundColor: colors.white[5] },
});
