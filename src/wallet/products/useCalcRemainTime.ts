import { useSyncExternalStore } from 'react';

import { clock } from '@/platform/clock';

import { formatRemainTime, secondsUntil } from './remainTime';

const SECOND = 1000;

function everySecond(tick: () => void): () => void {
  const timer = setInterval(tick, SECOND);
  return () => clearInterval(timer);
}

/** Counts down to a time. It reads the clock at each tick: timers rest in the background. */
export function useCalcRemainTime(target?: string) {
  const second = useSyncExternalStore(everySecond, () =>
    target === undefined ? 0 : secondsUntil(target, clock.now()),
  );
  return { second, formatTime: formatRemainTime(second) };
}
