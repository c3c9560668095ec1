/*
 * Draws a filled check mark or an empty ring, both `size` across so the layout holds still when
 * the state changes. It keeps no state: `checked` comes from the caller, and a press or the space
 * bar only calls `onPress`.
 */
import { Pressable, View } from 'react-native';

import { colors } from '../colors';
import { IcCheckedFill24 } from '../icons/check';
import { pressOnKey } from './pressOnKey';
import { TouchArea } from './TouchArea';

interface CheckBoxProps {
  checked: boolean;
  /** Without it the box only shows its state, and the row around it takes the taps. */
  onPress?: () => void;
  size: number;
  color?: string;
  /**
   * Leaving it out gives white, as a default stands in for undefined alone; null passes through
   * and falls back to `color`.
   */
  selectedColor?: string | null;
  borderSize?: number;
  accessibilityLabel?: string;
  testID?: string;
}

export function CheckBox({
  checked,
  onPress,
  size,
  color = colors.white[100],
  selectedColor = colors.white[100],
  borderSize = 2.5,
  accessibilityLabel,
  testID,
}: CheckBoxProps) {
  const ring = {
    width: size,
    height: size,
    borderRadius: size / 2,
    borderWidth: borderSize,
    borderColor: color,
  };
  const mark = checked ? (
    <IcCheckedFill24 size={size} color={selectedColor ?? color} />
  ) : (
    <View style={ring} />
  );
  if (!onPress) return <View testID={testID}>{mark}</View>;

  // The key handler is empty outside a browser, so there `onPress` is the one way in.
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityState={{ checked }}
      aria-checked={checked}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      style={({ pressed }) => pressed && { opacity: 0.2 }}
      onPress={onPress}
      {...pressOnKey(' ', onPress)}
    >
      <TouchArea />
      {mark}
    </Pressable>
  );
}
