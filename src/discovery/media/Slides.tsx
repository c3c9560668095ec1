/*
 * Puts slides in a ring that is turned by a swipe or a timer. Both move `position`, an unbounded
 * count of pages from which each slide works out its own place, and then report the page within
 * the ring through onPageSelected. The parent holds `page`: it gives `position` its first value,
 * and after that decides only the marker and which slide is drawn when just one is.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { colors } from '@/design/colors';

const ADVANCE_TIME = 2000;
const shade = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.3)'] as const;

interface SlidesProps {
  count: number;
  width: number;
  page: number;
  onPageSelected: (page: number) => void;
  renderSlide: (index: number) => ReactNode;
  /** The others need not exist yet. */
  isOnlyPageDrawn?: boolean;
  /** Turns its pages by itself. */
  isAutomatic?: boolean;
  hasMarkers?: boolean;
  /** So much of the foot lies under something else. */
  coveredFoot?: number;
  canSwipe?: boolean;
}

/** Pictures or films side by side, the first one after the last. */
export function Slides({
  count,
  width,
  page,
  onPageSelected,
  renderSlide,
  isOnlyPageDrawn = false,
  isAutomatic = false,
  hasMarkers = true,
  coveredFoot = 0,
  canSwipe = true,
}: SlidesProps) {
  /** In pages; it goes on growing where the pictures start over. */
  const position = useSharedValue(page);
  const start = useSharedValue(0);

  // The remainder keeps its sign in JavaScript, hence the second step: of 3 pages, -1 becomes 2
  // and 3 becomes 0.
  const settle = (at: number) => onPageSelected(((at % count) + count) % count);

  // Counts on from the nearest whole page, so it also lands on a page when `position` lies between
  // two. As an effect event it leaves the interval running across renders.
  const advance = useEffectEvent(() => {
    const next = Math.round(position.get()) + 1;
    position.set(withSpring(next, { duration: 100 }));
    settle(next);
  });
  useEffect(() => {
    if (!isAutomatic || count < 2) return;
    const timer = setInterval(() => advance(), ADVANCE_TIME);
    return () => clearInterval(timer);
  }, [isAutomatic, count]);

  // Ten points sideways start the swipe, while ten up or down make it fail first and leave the
  // touch to a vertical scroller around it.
  const swipe = Gesture.Pan()
    .enabled(canSwipe && count > 1)
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onStart(() => start.set(position.get()))
    .onUpdate(({ translationX }) => position.set(start.get() - translationX / width))
    .onEnd(({ velocityX }) => {
      // Adds the way the finger's speed would cover in 0.2 s. At width 400, position 1.3 and
      // velocity -800 this is 1.3 + 0.4 = 1.7, so page 2.
      const thrown = Math.round(position.get() - (velocityX / width) * 0.2);
      const from = Math.round(start.get());
      // However hard the throw, it goes at most one page from where the swipe began.
      const next = Math.min(from + 1, Math.max(from - 1, thrown));
      position.set(withTiming(next, { duration: 300 }));
      // The gesture's callbacks run on the UI thread, but `settle` calls into React and has to run
      // on the JavaScript one.
      scheduleOnRN(settle, next);
    });

  return (
    <GestureDetector gesture={swipe}>
      <View style={StyleSheet.absoluteFill}>
        {Array.from(
          { length: count },
          (_, index) =>
            (!isOnlyPageDrawn || index === page) && (
              <Slide key={index} {...{ index, count, width, position }}>
                {renderSlide(index)}
              </Slide>
            ),
        )}
        {hasMarkers && count > 1 && (
          <LinearGradient
            colors={shade}
            style={[styles.markers, { paddingBottom: 10 + coveredFoot }]}
            pointerEvents="none"
          >
            {Array.from({ length: count }, (_, index) => (
              <View key={index} style={[styles.marker, index === page && styles.current]} />
            ))}
          </LinearGradient>
        )}
      </View>
    </GestureDetector>
  );
}

interface SlideProps {
  index: number;
  count: number;
  width: number;
  position: SharedValue<number>;
  children: ReactNode;
}

function Slide({ index, count, width, position, children }: SlideProps) {
  const place = useAnimatedStyle(() => {
    // The shortest way round, so that a page comes in from the side that it is needed on.
    const distance = (((index - position.get()) % count) + count) % count;
    // With 4 slides at position 3, slide 0 has distance 1 and waits on the right; slide 2 has
    // distance 3, which becomes -1, on the left.
    const nearest = distance > count / 2 ? distance - count : distance;
    return { transform: [{ translateX: nearest * width }] };
  });
  return <Animated.View style={[styles.page, { width }, place]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  markers: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 6,
    paddingTop: 24,
  },
  marker: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.white[40] },
  current: { backgroundColor: colors.white[100] },
});
