/*
 * An animated on/off switch. Its state belongs to the caller: a press or the space bar calls
 * `onToggle`, and the knob moves only when `isOn` comes back changed. That change runs one shared
 * progress value between 0 and 1, from which both the track colour and the knob position are
 * derived, so the two stay in step.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { useRtl } from '@/core/i18n/direction';

import { colors } from '../colors';
import { pressOnKey } from './pressOnKey';
import { TouchArea } from './TouchArea';

interface ToggleProps {
  isOn: boolean;
  onToggle: () => void;
  isDisabled?: boolean;
  /**
   * Changing the width or the height calls for a matching `outputEnd`. The defaults fit together:
   * 37 wide, less 2 of gap on each side and a knob of 19, leaves 14 to travel.
   */
  w?: number;
  h?: number;
  /** How far the knob travels. */
  outputEnd?: number;
  fillColor?: string;
  accessibilityLabel?: string;
  testID?: string;
}

const GAP = 2;
/**
 * The suffix adds an alpha of about 90 percent, which works only while the base colour is a
 * six-digit hex string.
 */
const GREEN = `${colors.additional.positiveNoti}E5`;

export function Toggle({
  isOn,
  onToggle,
  isDisabled = false,
  w = 37,
  h = 23,
  outputEnd = 14,
  fillColor = GREEN,
  accessibilityLabel,
  testID,
}: ToggleProps) {
  const { isRtl } = useRtl();
  // Starts at the place `isOn` asks for, so a switch that is on when first shown doesn't slide
  // there.
  const progress = useSharedValue(isOn ? 1 : 0);

  useEffect(() => {
    progress.set(withTiming(isOn ? 1 : 0, { duration: 200, easing: Easing.linear }));
  }, [isOn, progress]);

  const track = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [colors.gray[4], fillColor]),
  }));
  // In a right-to-left layout the knob rests at the right edge, so it has to travel towards
  // negative x.
  const knob = useAnimatedStyle(() => ({
    transform: [{ translateX: progress.get() * outputEnd * (isRtl ? -1 : 1) }],
  }));
  const knobSize = h - 2 * GAP;

  // The key handler calls `onToggle` directly and would get past `disabled`, so it is left out for
  // a disabled switch.
  return (
    <Pressable
      accessibilityRole="switch"
      accessibilityState={{ checked: isOn, disabled: isDisabled }}
      disabled={isDisabled}
      aria-checked={isOn}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      onPress={onToggle}
      {...(!isDisabled && pressOnKey(' ', onToggle))}
    >
      <TouchArea />
      <Animated.View style={[styles.track, { width: w, height: h, borderRadius: w / 2 }, track]}>
        <Animated.View
          style={[
            styles.knob,
            { width: knobSize, height: knobSize, borderRadius: knobSize / 2 },
            knob,
          ]}
        />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  track: { padding: GAP, justifyContent: 'center', alignItems: 'flex-start' },
  knob: { backgroundColor: colors.white[100] },
});
