import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { useMeasuredSize } from '@/design/frames/useMeasuredSize';
import { direction } from '@/platform/direction';

interface LtrHorizontalScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** How far from its left end it starts. */
  start?: number;
}

/** Runs left to right in every language, and starts over whenever its width changes. */
export function LtrHorizontalScrollView({
  ref,
  start = 0,
  style,
  onLayout,
  ...rest
}: LtrHorizontalScrollViewProps) {
  const view = useRef<ScrollView>(null);
  const [size, measure] = useMeasuredSize();

  useImperativeHandle(ref, () => view.current as ScrollView);
  const startOver = useEffectEvent(() => view.current?.scrollTo({ x: start, animated: false }));
  // The system first scrolls a right-to-left app to the other end.
  useEffect(() => {
    const timer = setTimeout(() => startOver(), 100);
    return () => clearTimeout(timer);
  }, [size?.width]);

  return (
    <ScrollView
      horizontal
      {...direction.ltrProps}
      {...rest}
      ref={view}
      style={[direction.ltrProps.style, style]}
      onLayout={(event) => {
        onLayout?.(event);
        measure(event);
      }}
    />
  );
}
