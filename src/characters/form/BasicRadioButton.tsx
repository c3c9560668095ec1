/*
 * Draws a controlled group of radio options: the choice lives with the parent, and a press only
 * reports the option's value. An option is checked while its value equals selectedValue, so a
 * value that matches none leaves the whole group unchecked.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/design/colors';
import { CheckBox } from '@/design/controls/CheckBox';
import { Touchable } from '@/design/controls/Touchable';
import { Typography } from '@/design/Typography';

interface BasicRadioButtonProps<T extends string> {
  /**
   * The values serve as React keys too, so they must differ from one another.
   */
  labels: readonly { label: string; value: T }[];
  selectedValue: T;
  onChange: (value: T) => void;
  /** What is chosen here, for screen readers. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** Options beside one another. */
export function BasicRadioButton<T extends string>({
  labels,
  selectedValue,
  onChange,
  label,
  style,
}: BasicRadioButtonProps<T>) {
  return (
    <View role="radiogroup" aria-label={label} style={[styles.row, style]}>
      {labels.map((option) => (
        <Touchable
          key={option.value}
          accessibilityRole="radio"
          accessibilityState={{ checked: option.value === selectedValue }}
          aria-checked={option.value === selectedValue}
          onPress={() => onChange(option.value)}
          style={styles.option}
        >
          <CheckBox
            checked={option.value === selectedValue}
            size={20}
            borderSize={1.5}
            color={colors.white[40]}
            selectedColor={colors.primary.pink}
          />
          <Typography variant="chat">{option.label}</Typography>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The box is only 20 high, so minHeight gives each option a taller area to press, and the row
 * wraps when long translations do not fit.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
});
