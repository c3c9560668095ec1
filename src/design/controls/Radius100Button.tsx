/*
 * Draws a button with rounded ends, an optional icon on either side of its label and a busy state.
 * While busy a spinner takes the label's place, the icons stay, and presses are blocked just as
 * with `disabled`.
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

interface Radius100ButtonProps {
  children: ReactNode;
  onPress?: () => void;
  /**
   * Blocks the press but leaves the colours alone, so a caller that wants a greyed look must pass
   * other colours.
   */
  disabled?: boolean;
  /** What it does is under way: it turns, and can't be pressed. */
  isBusy?: boolean;
  /**
   * An empty string falls back to pink as well as undefined does.
   */
  backgroundColor?: string;
  textColor?: string;
  textVariant?: TypographyVariant;
  /**
   * At the minimum height of 46 a radius of 23 already makes half circles, so the default of 100
   * keeps the ends round on taller buttons too.
   */
  borderRadius?: number;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

export function Radius100Button({
  children,
  onPress,
  disabled = false,
  isBusy = false,
  backgroundColor,
  textColor = colors.white[100],
  textVariant = 'button2',
  borderRadius = 100,
  leftIcon,
  rightIcon,
  style,
  textStyle,
  testID,
}: Radius100ButtonProps) {
  return (
    <Touchable
      testID={testID}
      onPress={onPress}
      disabled={disabled || isBusy}
      style={[
        styles.container,
        { borderRadius, backgroundColor: backgroundColor || colors.primary.pink },
        style,
      ]}
    >
      {leftIcon}
      <Typography
        variant={textVariant}
        align="center"
        color={textColor}
        style={[styles.label, textStyle]}
      >
        {isBusy ? <ActivityIndicator size="small" color={colors.white[100]} /> : children}
      </Typography>
      {rightIcon}
    </Touchable>
  );
}

/**
 * The label may shrink below its natural width, so a long one gives way to the icons instead of
 * pushing them out.
 */
const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    minHeight: 46, // a longer or larger label makes it higher
  },
  label: { flexShrink: 1, minWidth: 0 },
});
