import {
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';

import { ReachableView } from '@/design/frames/ReachableView';
import { type Size, useMeasuredSize } from '@/design/frames/useMeasuredSize';
import { direction } from '@/platform/direction';
import { pageTurning } from '@/platform/pageTurning';

import { createPageTracker } from './pageTracker';

/** How much of a page may still be out of sight when it counts as the one in front. */
const REACH = { x: 0.5, y: 0.2 };
/** How often, in milliseconds, the last page of a loop is asked whether it stands still. */
const REST_CHECK = 50;

interface PagerProps {
  /** "x": pages side by side, left to right in every language. "y": one below the other. */
  axis: 'x' | 'y';
  /** One for each page. */
  keys: readonly string[];
  page: number;
  /** Told when a person turned the page, not when `page` did. */
  onPageSelected: (page: number) => void;
  /** Nothing for those that need not exist yet. */
  renderPage: (page: number, size: Size) => ReactNode;
  /** The last page shows the first one again, from where the pager starts over. */
  isLoop?: boolean;
  /** Shown for the moment in which the pager does not know its size. */
  placeholder?: ReactNode;
}

/** Pages as large as the view, one swipe apart, moved by the system's own scrolling. */
export function Pager(props: PagerProps) {
  const { axis, keys, page, onPageSelected, renderPage, isLoop = false, placeholder } = props;
  const [size, measure] = useMeasuredSize();
  const view = useRef<ScrollView>(null);
  const [tracker] = useState(() => createPageTracker(page, REACH[axis]));
  const length = (axis === 'x' ? size?.width : size?.height) ?? 0;
  const isMeasured = size !== undefined;
  const last = keys.length - 1;
  const isAtEnd = isLoop && page === last;

  const select = useEffectEvent(onPageSelected);
  useEffect(() => tracker.listen((next) => select(next)), [tracker]);

  const startOver = useEffectEvent(() => {
    tracker.turn(0);
    view.current?.scrollTo({ [axis]: 0, animated: false });
    onPageSelected(0);
  });
  useEffect(() => {
    if (!isAtEnd) return;
    const timer = setInterval(() => tracker.isStill() && startOver(), REST_CHECK);
    return () => clearInterval(timer);
  }, [isAtEnd, tracker]);

  const grab = useEffectEvent(() => {
    if (tracker.grab() === last && isLoop) startOver();
    return tracker.getPage();
  });
  useEffect(() => {
    if (!isMeasured || !view.current) return;
    return pageTurning.attach(view.current, axis, { ...tracker, grab: () => grab() });
  }, [isMeasured, axis, tracker]);

  // A window that changes its size moves every page.
  useLayoutEffect(() => {
    view.current?.scrollTo({ [axis]: tracker.getPage() * length, animated: false });
  }, [tracker, axis, length]);

  useEffect(() => {
    if (page === tracker.getPage()) return;
    tracker.turn(page);
    view.current?.scrollTo({ [axis]: page * length, animated: true });
  }, [tracker, axis, page, length]);

  const scroll = (offset: { x: number; y: number }) => tracker.scroll(offset[axis], length);
  /** In a browser `pageTurning` tells of the hand on the pager. */
  const touches = Platform.OS !== 'web' && {
    onTouchStart: tracker.touch,
    onScrollBeginDrag: tracker.touch,
    onTouchEnd: tracker.release,
    onScrollEndDrag: tracker.release,
  };

  return (
    <View
      testID="pager"
      {...direction.ltrProps}
      style={[direction.ltrProps.style, styles.fill]}
      onLayout={measure}
    >
      {!size && placeholder}
      {size && (
        <ScrollView
          ref={view}
          horizontal={axis === 'x'}
          pagingEnabled
          bounces={false}
          overScrollMode="never"
          showsHorizontalScrollIndicator={false}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={16}
          contentOffset={{ x: 0, y: 0, [axis]: page * length }}
          {...touches}
          onScroll={(event) => scroll(event.nativeEvent.contentOffset)}
          onMomentumScrollEnd={(event) => scroll(event.nativeEvent.contentOffset)}
        >
          {keys.map((key, index) => (
            <ReachableView
              key={key}
              isReachable={index === page}
              {...direction.rootProps}
              style={[direction.rootProps.style, styles.page, size]}
            >
              {renderPage(index, size)}
            </ReachableView>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { overflow: 'hidden' },
});
