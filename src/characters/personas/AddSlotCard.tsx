/*
 * Draws the dashed card that leads to a new persona, and the small badge that marks something as
 * free. A press runs the caller's onPress if there is one. Otherwise it lets a surrounding sheet
 * close and then pushes the persona form.
 */
import { router } from 'expo-router';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcPlusOutline24 } from '@/design/icons/plus';
import { Typography } from '@/design/Typography';

interface AddSlotCardProps {
  /** In place of opening the form of a new persona. */
  onPress?: () => void;
  /** Called before the form opens. */
  closeBottomSheet?: () => void;
  /**
   * Changes the border only; how a press behaves depends on the callbacks.
   */
  variant?: 'list' | 'bottomsheet';
  isFree?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function AddSlotCard({
  onPress,
  closeBottomSheet,
  variant = 'list',
  isFree = false,
  style,
}: AddSlotCardProps) {
  const { t } = useTranslation();

  function openForm() {
    // Optional, as the card also stands outside of sheets, where there is nothing to close.
    closeBottomSheet?.();
    router.push(SCREENS.PERSONA_EDIT);
  }

  // A given onPress replaces openForm as a whole, so closeBottomSheet is then not called. The
  // caller's style comes last in the list and wins over the card's own.
  return (
    <Touchable
      onPress={onPress ?? openForm}
      style={[styles.card, variant === 'bottomsheet' && styles.rounder, style]}
    >
      <IcPlusOutline24 size={20} />
      <Typography variant="body1">{t('persona.list.addSlot')}</Typography>
      {isFree && <FreeBadge />}
    </Touchable>
  );
}

/** Beside what costs keps otherwise. */
export function FreeBadge() {
  const { t } = useTranslation();
  return (
    <View style={styles.badge}>
      <Typography variant="smallCaption">{t('persona.form.free')}</Typography>
    </View>
  );
}

/**
 * In a sheet, rounder overrides the width 1.5 with 1 and the radius 12 with 20; the dashes and the
 * colour stay those of card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 56,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1.5,
    borderRadius: 12,
    borderStyle: 'dashed',
    borderColor: colors.white[20],
  },
  rounder: { borderWidth: 1, borderRadius: 20 },
  badge: {
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: colors.additional.positiveNoti,
  },
});
