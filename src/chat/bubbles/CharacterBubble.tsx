/*
 * Gives `BubbleRow` the looks of the character's side and, when `onRefresh` is passed, a button
 * beside the bubble. Long presses are passed through to the row, which handles them.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcRefreshOutline24 } from '@/design/icons/refresh';

import { BubbleRow } from './BubbleRow';

interface CharacterBubbleProps {
  /** Shows a button that asks for another version. */
  onRefresh?: () => void;
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function CharacterBubble({ onRefresh, onLongPress, style, children }: CharacterBubbleProps) {
  const { t } = useTranslation();
  // Stays undefined without `onRefresh`, and then nothing stands beside the bubble. The icon is
  // small, so padding and `hitSlop` widen the target: 14 + 2 × 8 + 2 × 12 = 54 points across.
  const refresh = onRefresh && (
    <Touchable
      accessibilityLabel={t('regenerateBottomSheet.regenerate')}
      hitSlop={12}
      style={styles.refresh}
      onPress={onRefresh}
    >
      <IcRefreshOutline24 size={14} />
    </Touchable>
  );

  return (
    <BubbleRow
      side="start"
      style={[styles.bubble, style]}
      onLongPress={onLongPress}
      aside={refresh}
    >
      {children}
    </BubbleRow>
  );
}

/**
 * The caller's `style` comes after `bubble` in the array, so it wins where both set the same
 * property.
 */
const styles = StyleSheet.create({
  bubble: {
    maxWidth: 280,
    paddingHorizontal: 16,
    paddingVertical: 10,
    gap: 8,
    borderRadius: 16,
    borderTopStartRadius: 4,
    backgroundColor: colors.gray[8],
  },
  refresh: { padding: 8 },
});
