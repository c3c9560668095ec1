import { useEffect, useRef } from 'react';
import { useWindowDimensions, type ScrollView } from 'react-native';

/** From the top of one row to the top of the next. */
const ROW_HEIGHT = 58;
/** The list has to be laid out before it can scroll. */
const DELAY = 100;

interface Options {
  /** -1 leaves the list where it is. */
  selectedIndex: number;
  /** The list's height as a part of the window's. */
  scrollViewHeightRatio: number;
}

/** Brings the selected row of a list to its middle. */
export function useScrollToCenter({ selectedIndex, scrollViewHeightRatio }: Options) {
  const scrollView = useRef<ScrollView>(null);
  const { height } = useWindowDimensions();
  const visible = height * scrollViewHeightRatio;
  const y = Math.max(0, selectedIndex * ROW_HEIGHT - visible / 2 + ROW_HEIGHT / 2);

  useEffect(() => {
    if (selectedIndex === -1) return;
    const timer = setTimeout(() => scrollView.current?.scrollTo({ y, animated: false }), DELAY);
    return () => clearTimeout(timer);
  }, [selectedIndex, y]);

  return scrollView;
}
