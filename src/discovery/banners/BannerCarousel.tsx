/*
 * Shows its children as pages of a horizontal strip without an end. With three slides the strip
 * holds 3, 1, 2, 3, 1, and pages 1 to 3 are the real ones. The timer for auto-play only scrolls;
 * the scroll events start a rest timer, and when that fires, `settle` turns the offset into a
 * page, which in turn starts the next wait.
 */
import { Children, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors } from '@/design/colors';
import { ReachableView } from '@/design/frames/ReachableView';
import { useMeasuredSize } from '@/design/frames/useMeasuredSize';
import { direction } from '@/platform/direction';

const MAX_HEIGHT = 120;
/** So long without a movement, in milliseconds, the strip is at rest. */
const REST = 100;

interface BannerCarouselProps {
  children: ReactNode;
  autoPlay?: boolean;
  autoPlayInterval?: number;
}

/** Slides that follow each other in a circle, by themselves until a finger holds them. */
export function BannerCarousel(props: BannerCarouselProps) {
  const { children, autoPlay = true, autoPlayInterval = 4000 } = props;
  // toArray leaves out null and booleans, so `count` holds only slides that are drawn.
  const slides = Children.toArray(children);
  const count = slides.length;
  const [size, measure] = useMeasuredSize();
  const windowWidth = useWindowDimensions().width;
  // Until the box is measured, the window's width lets the pages have a size.
  const width = size?.width ?? windowWidth;

  const strip = useRef<ScrollView>(null);
  /** Page 0 and the last one are copies of the slides at the other end. */
  const [page, setPage] = useState(1);
  const [isTouched, setTouched] = useState(false);
  const resting = useRef<NodeJS.Timeout>(undefined);
  useEffect(() => () => clearTimeout(resting.current), []);

  const goTo = (next: number, animated: boolean) =>
    strip.current?.scrollTo({ x: next * width, animated });

  const advance = useEffectEvent(() => goTo(page + 1, true));
  // One timeout for each page: a change of `page` starts the next wait, and a touch cancels the
  // one that runs.
  useEffect(() => {
    if (!autoPlay || count < 2 || isTouched) return;
    const timer = setTimeout(() => advance(), autoPlayInterval);
    return () => clearTimeout(timer);
  }, [autoPlay, autoPlayInterval, count, isTouched, page, width]);

  // Offsets are in layout units, so after a change of width the old one would lie between two
  // pages.
  const keepPlace = useEffectEvent(() => goTo(page, false));
  useEffect(() => keepPlace(), [width]);

  // With three slides of width 300, offset 1200 is page 4, the copy of slide 1, so the strip jumps
  // to 300 without animation. Offset 0 becomes page 3, at 900.
  function settle(offset: number) {
    const reached = Math.round(offset / width);
    const next = reached > count ? 1 : reached < 1 ? count : reached;
    if (next !== reached) goTo(next, false);
    setPage(next);
  }

  function noteScroll(offset: number) {
    // Each event replaces the timer, so only the last offset counts. None starts under a finger,
    // or the strip could jump while it is held.
    clearTimeout(resting.current);
    if (!isTouched) resting.current = setTimeout(() => settle(offset), REST);
  }

  // A single slide needs no strip. The hooks come before this return because their order must not
  // change between renders.
  if (count < 2) return <View style={styles.box}>{children}</View>;
  return (
    <View style={styles.box} onLayout={measure}>
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        scrollEventThrottle={16}
        contentOffset={{ x: width, y: 0 }}
        onTouchStart={() => setTouched(true)}
        onTouchEnd={() => setTouched(false)}
        onTouchCancel={() => setTouched(false)}
        onScroll={({ nativeEvent }) => noteScroll(nativeEvent.contentOffset.x)}
        {...direction.ltrProps}
        style={[direction.ltrProps.style, mirrored]}
      >
        {[slides.at(-1), ...slides, slides[0]].map((slide, index) => (
          <ReachableView
            key={index}
            isReachable={index === page}
            style={[styles.page, { width }, mirrored]}
          >
            {slide}
          </ReachableView>
        ))}
      </ScrollView>
      <View style={styles.markers} pointerEvents="none">
        {slides.map((_, index) => (
          <View key={index} style={[styles.marker, index === page - 1 && styles.current]} />
        ))}
      </View>
    </View>
  );
}

/** Right to left the slides follow each other the other way, each of them as it is. */
const mirrored = direction.isRtl && { transform: [{ scaleX: -1 }] };

const styles = StyleSheet.create({
  box: { width: '100%', paddingBottom: 16 },
  page: { maxHeight: MAX_HEIGHT, overflow: 'hidden' },
  markers: {
    position: 'absolute',
    bottom: 24,
    start: 0,
    end: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 4,
  },
  marker: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.white[20] },
  current: { backgroundColor: colors.white[100] },
});
