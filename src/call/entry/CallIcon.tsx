/*
 * Draws the call receiver centred in a round gradient, sized by its caller, and holds the gradient
 * colours that the chat badge uses too.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, type ViewStyle, StyleSheet } from 'react-native';

import { colors } from '@/design/colors';
import { IcCallFill24 } from '@/design/icons/call';

export const CALL_COLORS = [colors.primary.pink, colors.gradient.e93d93] as const;

interface CallIconProps {
  /** Of the circle. */
  size: number;
  iconSize: number;
  iconColor?: string;
  /** Instead of the colours of an open line. */
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** A receiver in a circle. */
export function CallIcon({ size, iconSize, iconColor, backgroundColor, style }: CallIconProps) {
  // A gradient needs at least two colours, so a plain background is given twice. Only `undefined`
  // brings back the default pair.
  const fill =
    backgroundColor === undefined ? CALL_COLORS : ([backgroundColor, backgroundColor] as const);
  return (
    <LinearGradient
      colors={fill}
      style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }, style]}
    >
      <IcCallFill24 size={iconSize} color={iconColor} />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
