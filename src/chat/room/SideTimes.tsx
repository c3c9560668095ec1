import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';
import { direction } from '@/platform/direction';

const TIME_WIDTH = 45;
/** Of a finger that pulls the times into view. */
const PULL = direction.isRtl ? 1 : -1;

/** For the list inside: else a browser keeps the sideways pull for itself. */
export const sidewaysPull = Platform.select({ web: { touchAction: 'pan-y' } as ViewStyle });

/** Holds a list of `TimedRow`s. Dragged sideways, it shows their times; let go, it returns. */
export function SideTimes({ children }: { children: ReactNode }) {
  const shift = useSharedValue(0);
  const drag = Gesture.Pan()
    .activeOffsetX([-12, 12])
    .failOffsetY([-12, 12])
    .onUpdate(({ translationX }) => {
      shift.set(Math.min(TIME_WIDTH, Math.max(0, translationX * PULL)));
    })
    .onFinalize(() => {
      shift.set(withTiming(0));
    });
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() * PULL }] }));

  return (
    <View style={styles.window}>
      <GestureDetector gesture={drag} touchAction="pan-y">
        <Animated.View style={[styles.wide, moved]}>{children}</Animated.View>
      </GestureDetector>
    </View>
  );
}

/** As wide as the screen, and its time beyond the edge. */
export function TimedRow({ createdAt, children }: { createdAt?: string; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <View style={styles.content}>{children}</View>
      <View style={styles.time}>
        {createdAt !== undefined && (
          <Typography variant="smallCaption" color={colors.white[60]} align="center">
            {dayjs(createdAt).format('HH:mm')}
          </Typography>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  wide: { flex: 1, marginEnd: -TIME_WIDTH },
  row: { flexDirection: 'row' },
  content: { flex: 1 },
  time: { width: TIME_WIDTH, justifyContent: 'center', paddingBottom: 8 },
});
