/*
 * Gives the panes of the comment sheet a common header, a centred title with a line below it, and
 * an inset line style that they share. The back button appears only when `onBack` is passed.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcAngleLeftOutline24 } from '@/design/icons/angle';
import { Typography } from '@/design/Typography';

/** The line between the comments of the sheet. */
export const insetSeparator: ViewStyle = { height: 1, marginHorizontal: 16 };

export function PaneHeader({ title, onBack }: { title: string; onBack?: () => void }) {
  const { t } = useTranslation();

  return (
    <View style={styles.header}>
      {onBack && (
        <Touchable aria-label={t('common.back')} onPress={onBack} style={styles.back}>
          <IcAngleLeftOutline24 size={20} color={colors.white[60]} />
        </Touchable>
      )}
      <Typography variant="button2" role="heading">
        {title}
      </Typography>
    </View>
  );
}

/**
 * The back button is taken out of the layout, so the title stays centred with or without it. Its
 * icon of 20 and padding of 12 on each side match the header's 44.
 */
const styles = StyleSheet.create({
  header: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.white[10],
  },
  back: { position: 'absolute', start: 4, top: 0, padding: 12 },
});
