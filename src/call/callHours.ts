import { useSyncExternalStore } from 'react';

import { MidNightCallUtil } from './MidNightCallUtil';

const TICK = 30_000;

function subscribe(listener: () => void) {
  const timer = setInterval(listener, TICK);
  return () => clearInterval(timer);
}

/** Whether one can call now; up to half a minute late. */
export const useIsCallTime = (): boolean =>
  useSyncExternalStore(subscribe, MidNightCallUtil.isMidnightCallTimeAvailable);

const timeToCalls = () =>
  MidNightCallUtil.convertSecondsToHHMM(MidNightCallUtil.calculateTimeToMidnight({ isHHMM: true }));

/** Hours and minutes until one can call. */
export const useTimeToCalls = (): string => useSyncExternalStore(subscribe, timeToCalls);
