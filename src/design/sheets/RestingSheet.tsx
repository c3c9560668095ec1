import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { colors } from '@/design/colors';

/** In points a second: faster than that, the direction decides and not the place. */
const FLICK = 300;

interface RestingSheetProps {
  /** How much of the sheet is in sight at rest: 0 is the lower height, 1 the upper one. */
  heights: readonly [low: number, high: number];
  index: number;
  onIndexChange: (index: number) => void;
  /** Only this part drags the sheet; what is in the body scrolls. */
  handle: ReactNode;
  /** Stays at the lower edge of the screen. */
  footer?: ReactNode;
  children: ReactNode;
}

/** A sheet that belongs to its page: it rests at one of two heights and never closes. */
export function RestingSheet({
  heights: [low, high],
  index,
  onIndexChange,
  handle,
  footer,
  children,
}: RestingSheetProps) {
  const shown = useSharedValue(index === 1 ? high : low);
  const start = useSharedValue(0);

  useEffect(() => {
    shown.set(withTiming(index === 1 ? high : low));
  }, [shown, index, low, high]);

  const drag = Gesture.Pan()
    .activeOffsetY([-5, 5]) // what can be tapped in the handle stays so
    .onStart(() => start.set(shown.get()))
    .onUpdate(({ translationY }) => shown.set(clamp(start.get() - translationY, low, high)))
    .onEnd(({ velocityY }) => {
      const isFlick = Math.abs(velocityY) > FLICK;
      const goesUp = isFlick ? velocityY < 0 : shown.get() > (low + high) / 2;
      shown.set(withTiming(goesUp ? high : low));
      scheduleOnRN(onIndexChange, goesUp ? 1 : 0);
    });
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: high - shown.get() }] }));

  return (
    <>
      <Animated.View style={[styles.sheet, { height: high }, place]}>
        <GestureDetector gesture={drag}>
          <View style={styles.handle}>
            <View style={styles.grabber} />
            {handle}
          </View>
        </GestureDetector>
        <View style={styles.body}>{children}</View>
      </Animated.View>
      {footer && <View style={styles.footer}>{footer}</View>}
    </>
  );
}

const RADIUS = 16;

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    overflow: 'hidden',
    borderTopStartRadius: RADIUS,
    borderTopEndRadius: RADIUS,
    backgroundColor: colors.black[100],
  },
  handle: { paddingTop: 8 },
  grabber: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginBottom: 16,
    borderRadius: 2,
    backgroundColor: colors.white[10],
  },
  body: { flex: 1 },
  footer: { position: 'absolute', bottom: 0, start: 0, end: 0 },
});
