/*
 * Draws a one-label button whose colours follow `disabled`. The greyed look and the blocked press
 * are decided apart: `disabled` alone brings both, while `isDisabledClicked` lifts only the block,
 * so the button stays grey and a press still reaches `onPress`.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '../colors';
import { Typography } from '../Typography';
import { Touchable } from './Touchable';

interface BasicButtonProps {
  title: string;
  onPress?: () => void;
  disabled?: boolean;
  /** A greyed button that still answers, to say what is missing. */
  isDisabledClicked?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function BasicButton({
  title,
  onPress,
  disabled = false,
  isDisabledClicked = false,
  style,
  testID,
}: BasicButtonProps) {
  // The caller's `style` comes last, so a background given there also wins over the grey of a
  // disabled button.
  return (
    <Touchable
      testID={testID}
      disabled={disabled && !isDisabledClicked}
      onPress={onPress}
      style={[styles.container, disabled && styles.disabled, style]}
    >
      <Typography
        variant="button2"
        align="center"
        color={disabled ? colors.white[20] : colors.white[100]}
        style={styles.label}
      >
        {title}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    padding: 10,
    backgroundColor: colors.primary.pink,
  },
  label: { maxWidth: '100%' },
  disabled: { backgroundColor: colors.white[20] },
});
