/*
 * Draws a thin bar whose width follows the share of the video played. Each new time gives a
 * target, and the shared value glides there or jumps.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

interface ShortformProgressBarProps {
  currentTimeMs: number;
  durationMs: number;
}

/** Moves steadily between the player's reports and jumps back when the video starts over. */
export function ShortformProgressBar({ currentTimeMs, durationMs }: ShortformProgressBarProps) {
  const progress = useSharedValue(0);
  // 3000 of 12000 ms gives 0.25. An unknown duration of 0 gives 0 instead of a division by zero,
  // and the clamp keeps the bar within its track.
  const target = durationMs > 0 ? Math.min(1, Math.max(0, currentTimeMs / durationMs)) : 0;

  useEffect(() => {
    // From 0.98 back to 0.01 is a jump, as 0.06 is less than 0.98, so the bar does not slide
    // backwards. Steps back of up to 0.05 are still animated.
    const isJump = target + 0.05 < progress.get();
    progress.set(isJump ? target : withTiming(target, { duration: 130, easing: Easing.linear }));
  }, [target, progress]);

  const fill = useAnimatedStyle(() => ({ width: `${progress.get() * 100}%` }));

  return (
    <View style={styles.track} pointerEvents="none">
      <Animated.View style={[styles.fill, fill]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    width: '100%',
    height: 2,
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
  fill: { position: 'absolute', left: 0, height: 2, backgroundColor: '#ffffff' },
});
