import { useIsFocused } from 'expo-router';
import { useSyncExternalStore } from 'react';

import { MidNightCallUtil } from './MidNightCallUtil';

const TICK = 30_000;

function subscribe(listener: () => void) {
  const timer = setInterval(listener, TICK);
  return () => clearInterval(timer);
}
const rest = () => () => undefined;

/** Read again when the screen comes to the front, and every half minute while it is there. */
function useNow<T>(read: () => T): T {
  return useSyncExternalStore(useIsFocused() ? subscribe : rest, read);
}

export const useIsCallTime = (): boolean => useNow(MidNightCallUtil.isMidnightCallTimeAvailable);

const timeToCalls = () =>
  MidNightCallUtil.convertSecondsToHHMM(MidNightCallUtil.calculateTimeToMidnight({ isHHMM: true }));

/** Hours and minutes until one can call. */
export const useTimeToCalls = (): string => useNow(timeToCalls);
