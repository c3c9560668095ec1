/*
 * Shows a sound icon in the middle of the card and fades it out. The counter `trigger` starts the
 * flash while `muted` only picks the icon, so a change of `muted` alone flashes nothing.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { colors } from '@/design/colors';
import { IcSoundOffFill24, IcSoundOnFill24 } from '@/design/icons/sound';

/** Flashes the state of the sound whenever `trigger` changes. */
export function MuteToggleOverlay({ muted, trigger }: { muted: boolean; trigger: number }) {
  const opacity = useSharedValue(0);
  // Holds the last trigger answered. It begins with the first one, so mounting does not flash.
  const shown = useRef(trigger);

  useEffect(() => {
    if (trigger === shown.current) return;
    shown.current = trigger;
    // Full opacity comes at once, then fades over 800 ms. Another tap during the fade replaces the
    // animation and starts from full again.
    opacity.set(withSequence(withTiming(1, { duration: 0 }), withTiming(0, { duration: 800 })));
  }, [trigger, opacity]);

  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const Icon = muted ? IcSoundOffFill24 : IcSoundOnFill24;

  // The layer covers the whole card, so it must let touches through to the sound button.
  return (
    <View style={styles.layer} pointerEvents="none">
      <Animated.View style={[styles.pad, fade]}>
        <Icon />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  pad: { padding: 20, borderRadius: 32, backgroundColor: colors.black[60] },
});
