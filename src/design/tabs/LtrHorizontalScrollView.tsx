import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { useMeasuredSize } from '@/design/frames/useMeasuredSize';
import { direction } from '@/platform/direction';

interface LtrHorizontalScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
}

/** Runs left to right in every language, and starts at its left end whenever its width changes. */
export function LtrHorizontalScrollView({
  ref,
  style,
  onLayout,
  ...rest
}: LtrHorizontalScrollViewProps) {
  const view = useRef<ScrollView>(null);
  const [size, measure] = useMeasuredSize();

  useImperativeHandle(ref, () => view.current as ScrollView);
  // The system first scrolls a right-to-left app to the other end.
  useEffect(() => {
    const timer = setTimeout(() => view.current?.scrollTo({ x: 0, animated: false }), 100);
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
