import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { Platform, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import { ReachableView } from '@/design/frames/ReachableView';
import { type Size, useMeasuredSize } from '@/design/frames/useMeasuredSize';
import { pageTurning } from '@/platform/pageTurning';

import { indexInView } from './feed';

/** How often, in milliseconds, the last card of a loop is asked whether it stands still. */
const REST_CHECK = 50;
/** So many cards are prepared beyond those that exist. */
const PREPARED = 2;

interface CardPagerProps<T> {
  cards: readonly T[];
  keyOf: (card: T) => string;
  /** The card in view. */
  index: number;
  onIndexChange: (index: number) => void;
  /** The last card shows the first one again: once it stands still, the pager is at the start. */
  isLoop: boolean;
  renderCard: (card: T, size: Size) => ReactNode;
  /** Fetches what a card will need before it exists. */
  prepareCard: (card: T, size: Size) => void;
}

/** Cards one below the other, one swipe apart. Only the one in view and its neighbours exist. */
export function CardPager<T>(props: CardPagerProps<T>) {
  const { cards, keyOf, index, onIndexChange, isLoop, renderCard, prepareCard } = props;
  const [size, measure] = useMeasuredSize();
  const view = useRef<ScrollView>(null);
  const motion = useRef({ offset: 0, isTouched: false });
  const height = size?.height ?? 0;
  const last = cards.length - 1;
  const isAtEnd = isLoop && index === last;

  const place = useRef(index);
  useEffect(() => {
    place.current = index;
  }, [index]);
  // A window that changes its height moves every card.
  useLayoutEffect(() => {
    view.current?.scrollTo({ y: place.current * height, animated: false });
  }, [height]);

  const isMeasured = size !== undefined;
  useEffect(() => {
    if (isMeasured && view.current) return pageTurning.attach(view.current, 'y');
  }, [isMeasured]);

  const prepare = useEffectEvent(() => {
    if (!size) return;
    for (const card of cards.slice(index + 2, index + 2 + PREPARED)) prepareCard(card, size);
  });
  useEffect(() => {
    prepare();
  }, [index, isMeasured, cards.length]);

  useEffect(() => {
    if (!isAtEnd) return;
    let seen: number | undefined;
    const timer = setInterval(() => {
      const { offset, isTouched } = motion.current;
      const isStill = !isTouched && offset === seen && Math.abs(offset - last * height) < 1;
      if (isStill) view.current?.scrollTo({ y: 0, animated: false });
      seen = offset;
    }, REST_CHECK);
    return () => clearInterval(timer);
  }, [isAtEnd, last, height]);

  function scroll(offset: number) {
    motion.current.offset = offset;
    const next = indexInView(offset, height);
    if (next !== undefined && next !== index && cards[next] !== undefined) onIndexChange(next);
  }

  const touch = () => {
    motion.current.isTouched = true;
  };
  const release = () => {
    motion.current.isTouched = false;
  };

  return (
    <View style={styles.fill} onLayout={measure}>
      {size && (
        <ScrollView
          ref={view}
          pagingEnabled
          bounces={false}
          overScrollMode="never"
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onTouchStart={touch}
          onScrollBeginDrag={touch}
          onTouchEnd={release}
          onScrollEndDrag={release}
          onScroll={(event) => scroll(event.nativeEvent.contentOffset.y)}
        >
          {cards.map((card, position) => (
            <ReachableView
              key={keyOf(card)}
              isReachable={position === index}
              aria-hidden={position !== index}
              style={[styles.page, { height }]}
            >
              {(Math.abs(position - index) <= 1 || (isAtEnd && position === 0)) &&
                renderCard(card, size)}
            </ReachableView>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/** A fling in a browser would else fly past several cards. */
const oneAtATime = Platform.select({
  web: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { overflow: 'hidden', ...oneAtATime },
});
