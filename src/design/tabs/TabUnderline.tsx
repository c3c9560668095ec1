import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { colors } from '@/design/colors';

export interface TabFrame {
  x: number;
  width: number;
}

interface TabUnderlineProps {
  /** Of the chosen tab, in the row; without it the line stays where it is. */
  frame?: TabFrame;
  animationDisabled?: boolean;
}

/** Slides and stretches to the chosen tab of a scrolling bar. */
export function TabUnderline({ frame, animationDisabled = false }: TabUnderlineProps) {
  const offset = useSharedValue(0);
  const width = useSharedValue(0);

  useEffect(() => {
    if (!frame) return;
    const motion = { duration: animationDisabled ? 0 : 300, easing: Easing.inOut(Easing.quad) };
    offset.set(withTiming(frame.x, motion));
    width.set(withTiming(frame.width, motion));
  }, [frame, animationDisabled, offset, width]);

  const place = useAnimatedStyle(() => ({
    width: width.get(),
    transform: [{ translateX: offset.get() }],
  }));

  return <Animated.View style={[styles.line, place]} />;
}

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    height: 2,
    backgroundColor: colors.white[100],
  },
});
