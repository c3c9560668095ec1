/*
 * Draws a filled button with rounded corners that greys itself when it can't be pressed.
 * `disabled` and `isBusy` are joined into one flag that drives the press, the background and the
 * text colour, and `isBusy` also swaps the label for a spinner.
 */
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { colors } from '../colors';
import { Typography } from '../Typography';
import type { TypographyVariant } from '../typographyStyles';
import { Touchable } from './Touchable';

interface Radius20ButtonProps {
  children: ReactNode;
  onPress?: () => void;
  backgroundColor?: string;
  /**
   * Has no default here: left out, an enabled button leaves the choice of colour to Typography.
   */
  textColor?: string;
  textVariant?: TypographyVariant;
  borderRadius?: number;
  disabled?: boolean;
  /** What it does is under way: it turns, and can't be pressed. */
  isBusy?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

export function Radius20Button({
  children,
  onPress,
  backgroundColor = colors.primary.red,
  textColor,
  textVariant = 'button1',
  borderRadius = 20,
  disabled: isDisabled = false,
  isBusy = false,
  style,
  textStyle,
  testID,
}: Radius20ButtonProps) {
  // Busy counts as disabled for the look too: with `isBusy` true and `disabled` false, the button
  // still turns to the grey background, and the caller's `backgroundColor` and `textColor` come
  // back once the work ends. The spinner has its own white, so it stands out from the grey.
  const disabled = isDisabled || isBusy;
  return (
    <Touchable
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.container,
        { borderRadius, backgroundColor: disabled ? colors.white[20] : backgroundColor },
        style,
      ]}
    >
      <Typography
        variant={textVariant}
        align="center"
        color={disabled ? colors.white[40] : textColor}
        style={[styles.label, textStyle]}
      >
        {isBusy ? <ActivityIndicator size="small" color={colors.white[100]} /> : children}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: 20,
  },
  label: { maxWidth: '100%' },
});
