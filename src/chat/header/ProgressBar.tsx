/*
 * Draws a track whose fill moves to the share nowStep has of totalStep, over half a second
 * whenever either changes.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { colors } from '@/design/colors';

interface ProgressBarProps {
  nowStep: number;
  totalStep: number;
  style?: StyleProp<ViewStyle>;
}

export function ProgressBar({ nowStep, totalStep, style }: ProgressBarProps) {
  // Starting at zero makes the first showing sweep up from empty.
  const percent = useSharedValue(0);

  useEffect(() => {
    percent.set(withTiming((nowStep / totalStep) * 100, { duration: 500 }));
  }, [nowStep, totalStep, percent]);

  // Clamped on each frame, so 120 steps of 100 still draw a width of 100% and a negative step
  // draws none.
  const fill = useAnimatedStyle(() => ({
    width: `${Math.min(100, Math.max(0, percent.get()))}%`,
  }));

  return (
    <View style={[styles.track, style]}>
      <Animated.View style={[styles.fill, fill]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    width: '100%',
    height: 8,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.white[20],
  },
  fill: { height: 8, backgroundColor: colors.primary.pink },
});
