import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { TIME_WIDTH } from '@/chat/bubbles/BubbleRow';
import { direction } from '@/platform/direction';

/** Towards the start of a line. */
const towardsStart = direction.isRtl ? 1 : -1;

/** Dragged sideways, the messages make room for their times; let go, they return. */
export function SideTimes({ children }: { children: ReactNode }) {
  const shift = useSharedValue(0);
  const drag = Gesture.Pan()
    .activeOffsetX([-12, 12])
    .failOffsetY([-12, 12])
    .onUpdate(({ translationX }) => {
      shift.set(Math.min(TIME_WIDTH, Math.max(0, translationX * towardsStart)));
    })
    .onFinalize(() => {
      shift.set(withTiming(0));
    });
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: shift.get() * towardsStart }],
  }));

  return (
    <View style={styles.window}>
      <GestureDetector gesture={drag} touchAction="pan-y">
        <Animated.View style={[styles.fill, moved]}>{children}</Animated.View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  fill: { flex: 1 },
});
