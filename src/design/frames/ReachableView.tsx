import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

import { focus } from '@/platform/focus';

interface ReachableViewProps extends ViewProps {
  /** Off for what stays mounted out of sight: keyboard and screen reader pass it by. */
  isReachable: boolean;
}

export function ReachableView({ isReachable, ...rest }: ReachableViewProps) {
  const view = useRef<View>(null);

  useLayoutEffect(() => {
    if (view.current) focus.setReachable(view.current, isReachable);
  }, [isReachable]);

  return (
    <View
      ref={view}
      importantForAccessibility={isReachable ? 'auto' : 'no-hide-descendants'}
      {...rest}
    />
  );
}
