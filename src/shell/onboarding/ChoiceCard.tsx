/*
 * Draws a pressable card that acts as one checkbox, with its content supplied by the caller. It
 * keeps no state: the parent says whether it is selected and changes that in `onPress`.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/design/colors';
import { CheckBox } from '@/design/controls/CheckBox';
import { pressOnKey } from '@/design/controls/pressOnKey';

interface Props {
  label: string;
  isSelected: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** Drawn under the light veil of a chosen card. */
  children: ReactNode;
}

/** A card that is chosen as a whole. */
export function ChoiceCard({ label, isSelected, onPress, style, children }: Props) {
  // The order of the children is the order of the layers: content, then the veil, then the check
  // mark, which so stays clear of the veil. The caller's style comes last and can override the
  // card's own.
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      accessibilityLabel={label}
      style={({ pressed }) => [
        styles.card,
        isSelected && styles.selected,
        pressed && styles.pressed,
        style,
      ]}
      onPress={onPress}
      {...pressOnKey(' ', onPress)}
    >
      {children}
      {isSelected && <View style={[StyleSheet.absoluteFill, styles.veil]} />}
      <View style={styles.check}>
        <CheckBox checked={isSelected} size={24} />
      </View>
    </Pressable>
  );
}

/**
 * An unselected card keeps a transparent border of the same width, so choosing it changes the
 * colour and doesn't shift the content.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 3,
    borderColor: 'transparent',
    borderRadius: 20,
    backgroundColor: colors.gray[6],
  },
  selected: { borderColor: colors.white[100] },
  pressed: { opacity: 0.7 },
  veil: { backgroundColor: colors.white[20] },
  check: { position: 'absolute', top: 12, end: 12 },
});
