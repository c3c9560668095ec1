import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/design/colors';
import { CheckBox } from '@/design/controls/CheckBox';
import { pressOnSpace } from '@/design/controls/pressOnSpace';
import { Touchable } from '@/design/controls/Touchable';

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
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      accessibilityLabel={label}
      style={[styles.card, isSelected && styles.selected, style]}
      onPress={onPress}
      {...pressOnSpace(onPress)}
    >
      {children}
      {isSelected && <View style={[StyleSheet.absoluteFill, styles.veil]} />}
      <View style={styles.check}>
        <CheckBox checked={isSelected} size={24} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 3,
    borderColor: 'transparent',
    borderRadius: 20,
    backgroundColor: colors.gray[6],
  },
  selected: { borderColor: colors.white[100] },
  veil: { backgroundColor: colors.white[20] },
  check: { position: 'absolute', top: 12, end: 12 },
});
