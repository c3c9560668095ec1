import { useEffect, useEffectEvent } from 'react';

import { clock } from '@/platform/clock';

/** A timer that is set for longer goes off at once. */
const LONGEST = 2 ** 31 - 1;

/** Calls back at a time, in milliseconds since 1970, unless it is past when it is set. */
export function useAlarm(time: number | undefined, ring: () => void): void {
  const notify = useEffectEvent(ring);

  useEffect(() => {
    if (time === undefined || !(time > clock.now())) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    function wait(until: number) {
      const left = until - clock.now();
      timer = setTimeout(() => (left > 0 ? wait(until) : notify()), Math.min(left, LONGEST));
    }
    wait(time);
    return () => clearTimeout(timer);
  }, [time]);
}
