import { useState } from 'react';

import { clock } from '@/platform/clock';

/** Lets one tap through and holds back those that follow within the interval. */
export function createTapGuard(interval: number) {
  let last = -Infinity;
  return function isAllowed(): boolean {
    const now = clock.now();
    if (now - last < interval) return false;
    last = now;
    return true;
  };
}

export function useTapDebounce(interval = 500) {
  const [guard] = useState(() => createTapGuard(interval));
  return guard;
}
