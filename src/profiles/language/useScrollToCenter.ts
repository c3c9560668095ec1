import { useEffect, useRef } from 'react';
import { useWindowDimensions, type ScrollView } from 'react-native';

interface Options {
  /** -1 leaves the list where it is. */
  selectedIndex: number;
  /** The list's height as a part of the window's. */
  scrollViewHeightRatio: number;
  /** From the top of one row to the top of the next. */
  itemHeight?: number;
  delay?: number;
  enabled?: boolean;
}

/** Brings the selected row of a list to its middle. */
export function useScrollToCenter({
  selectedIndex,
  scrollViewHeightRatio,
  itemHeight = 58,
  delay = 100,
  enabled = true,
}: Options) {
  const scrollView = useRef<ScrollView>(null);
  const { height } = useWindowDimensions();
  const visible = height * scrollViewHeightRatio;
  const y = Math.max(0, selectedIndex * itemHeight - visible / 2 + itemHeight / 2);

  useEffect(() => {
    if (!enabled || selectedIndex === -1) return;
    const timer = setTimeout(() => scrollView.current?.scrollTo({ y, animated: false }), delay);
    return () => clearTimeout(timer);
  }, [enabled, selectedIndex, y, delay]);

  return scrollView;
}
