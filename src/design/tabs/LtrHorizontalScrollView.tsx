import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { direction } from '@/platform/direction';

interface LtrHorizontalScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
}

/** Runs left to right in every language, and starts at its left end after each layout. */
export function LtrHorizontalScrollView({
  ref,
  style,
  onLayout,
  ...rest
}: LtrHorizontalScrollViewProps) {
  const view = useRef<ScrollView>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useImperativeHandle(ref, () => view.current as ScrollView);
  useEffect(() => () => clearTimeout(timer.current), []);

  return (
    <ScrollView
      horizontal
      {...direction.ltrProps}
      {...rest}
      ref={view}
      style={[direction.ltrProps.style, style]}
      onLayout={(event) => {
        onLayout?.(event);
        // The system first scrolls a right-to-left app to the other end.
        clearTimeout(timer.current);
        timer.current = setTimeout(() => view.current?.scrollTo({ x: 0, animated: false }), 100);
      }}
    />
  );
}
