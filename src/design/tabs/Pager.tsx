import {
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ReachableView } from '@/design/frames/ReachableView';
import { useMeasuredSize } from '@/design/frames/useMeasuredSize';
import { direction } from '@/platform/direction';
import { pageTurning } from '@/platform/pageTurning';

import { createPageTracker } from './pageTracker';

interface PagerProps {
  page: number;
  /** Told when a person turned the page, not when `page` did. */
  onPageSelected: (page: number) => void;
  children: ReactNode[];
}

/** Pages side by side, left to right in every language, moved by the system's own scrolling. */
export function Pager({ page, onPageSelected, children }: PagerProps) {
  const [size, measure] = useMeasuredSize();
  const view = useRef<ScrollView>(null);
  const select = useEffectEvent(onPageSelected);
  const [tracker] = useState(() => createPageTracker(page));
  const width = size?.width ?? 0;

  useEffect(() => tracker.listen((next) => select(next)), [tracker]);

  const isMeasured = size !== undefined;
  useEffect(() => {
    if (isMeasured && view.current) return pageTurning.attach(view.current, 'x');
  }, [isMeasured]);

  useLayoutEffect(() => {
    view.current?.scrollTo({ x: tracker.getPage() * width, animated: false });
  }, [tracker, width]);

  useEffect(() => {
    if (page === tracker.getPage()) return;
    tracker.turn(page);
    view.current?.scrollTo({ x: page * width, animated: true });
  }, [tracker, page, width]);

  return (
    <View
      testID="pager"
      {...direction.ltrProps}
      style={[direction.ltrProps.style, styles.fill]}
      onLayout={measure}
    >
      {size && (
        <ScrollView
          ref={view}
          horizontal
          pagingEnabled
          bounces={false}
          overScrollMode="never"
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={16}
          contentOffset={{ x: page * width, y: 0 }}
          onTouchStart={tracker.touch}
          onScrollBeginDrag={tracker.touch}
          onTouchEnd={tracker.release}
          onScrollEndDrag={tracker.release}
          onScroll={(event) => tracker.scroll(event.nativeEvent.contentOffset.x, width)}
          onMomentumScrollEnd={(event) => tracker.scroll(event.nativeEvent.contentOffset.x, width)}
        >
          {children.map((child, index) => (
            <ReachableView
              key={index}
              isReachable={index === page}
              {...direction.rootProps}
              style={[direction.rootProps.style, styles.page, size]}
            >
              {child}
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
