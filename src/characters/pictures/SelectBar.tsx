/*
 * Draws the save button and, for screens that also let pictures be chosen, a bar with a count,
 * that same button and a wider select button. Neither component holds any state: the count, the
 * saving flag and the handlers come from the parent. SaveButton stands on its own as well, since
 * the grid of all generated pictures uses it without the select button.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Touchable } from '@/design/controls/Touchable';
import { Typography } from '@/design/Typography';

/** Puts the picked pictures among the phone's photos. */
export function SaveButton({ onPress, isSaving }: { onPress: () => void; isSaving: boolean }) {
  const { t } = useTranslation();
  // The spinner takes the place of the text, so the label is set on the button itself and stays
  // readable meanwhile. The flag only changes the look: presses still reach onPress, and the
  // caller has to ignore them while a save runs.
  return (
    <Touchable
      aria-label={t('common.save')}
      aria-busy={isSaving}
      onPress={onPress}
      style={styles.save}
    >
      {isSaving ? (
        <ActivityIndicator size="small" color={colors.white[100]} />
      ) : (
        <Typography variant="button2">{t('common.save')}</Typography>
      )}
    </Touchable>
  );
}

interface SelectBarProps {
  /**
   * Shown as a plain number before the translated words, also when it is 0.
   */
  count: number;
  onPressSave: () => void;
  isSaving: boolean;
  onPressSelect: () => void;
}

/** What to do with the picked pictures. */
export function SelectBar({ count, onPressSave, isSaving, onPressSelect }: SelectBarProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // Phones without a bottom inset report 0, which falls back to a padding of 16.
  return (
    <View style={[styles.bar, { paddingBottom: bottom || 16 }]}>
      <Typography variant="caption" align="center" color={colors.white[80]}>
        {`${count} ${t('media.imagesSelected')}`}
      </Typography>
      <View style={styles.buttons}>
        <SaveButton onPress={onPressSave} isSaving={isSaving} />
        <Radius100Button
          testID="media-generate-select-button"
          onPress={onPressSelect}
          style={styles.select}
        >
          {t('common.select')}
        </Radius100Button>
      </View>
    </View>
  );
}

/**
 * The two buttons share the row one to two, and the minimum height keeps the save button from
 * shrinking when the small spinner replaces its text.
 */
const styles = StyleSheet.create({
  bar: {
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: colors.white[10],
  },
  buttons: { flexDirection: 'row', gap: 8 },
  save: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 46,
    paddingHorizontal: 16,
    borderRadius: 100,
    backgroundColor: colors.white[10],
  },
  select: { flex: 2 },
});
