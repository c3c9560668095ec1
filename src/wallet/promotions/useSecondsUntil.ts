import { useCallback, useSyncExternalStore } from 'react';

import { clock } from '@/platform/clock';
import { secondsUntil } from '@/wallet/products/remainTime';

const MINUTE = 60;
const SECOND = 1000;

/** Counts down by the minute, in the last one by the second; 0 when the time is past or absent. */
export function useSecondsUntil(time: string | null | undefined): number {
  const left = () => (time ? secondsUntil(time, clock.now()) : 0);

  const subscribe = useCallback(
    (tick: () => void) => {
      let timer: ReturnType<typeof setTimeout> | undefined;
      function wait() {
        const seconds = time ? secondsUntil(time, clock.now()) : 0;
        if (seconds === 0) return;
        timer = setTimeout(next, seconds > MINUTE ? MINUTE * SECOND : SECOND);
      }
      function next() {
        tick();
        wait();
      }
      wait();
      return () => clearTimeout(timer);
    },
    [time],
  );
  return useSyncExternalStore(subscribe, left);
}
