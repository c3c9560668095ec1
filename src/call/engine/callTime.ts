import { MidNightCallUtil } from '@/call/MidNightCallUtil';
import { CONSTANTS } from '@/core/constants';

export interface CallTime {
  /** Seconds. */
  totalChargeTime: number;
  usageTime: number;
  /** Until it is extended with keps. */
  isEffectivelyFree: boolean;
}

const secondsFor = MidNightCallUtil.getSecondsFromKeps;

/** How long one may talk, and how long one has: only while somebody speaks is the time counted. */
export function createCallTime(isFree: boolean, onChange: (time: CallTime) => void) {
  let time: CallTime = {
    totalChargeTime: isFree ? CONSTANTS.MIDNIGHT_CALL_FREE_TIME : 0,
    usageTime: 0,
    isEffectivelyFree: isFree,
  };
  let balance: number | undefined;
  let count: ReturnType<typeof setInterval> | undefined;

  function change(next: Partial<CallTime>) {
    time = { ...time, ...next };
    onChange(time);
  }

  const hasEnoughTime = () => time.usageTime < time.totalChargeTime;

  function stopUsingTime() {
    clearInterval(count);
    count = undefined;
  }

  function use(seconds: number) {
    change({ usageTime: Math.min(time.totalChargeTime, time.usageTime + seconds) });
    if (!hasEnoughTime()) stopUsingTime();
  }

  const add = (keps: number) =>
    change({ totalChargeTime: time.totalChargeTime + secondsFor(keps) });

  return {
    get: () => time,
    hasEnoughTime,
    stopUsingTime,
    /** Adds seconds that were used and not counted. */
    use,
    startUsingTime(): void {
      if (hasEnoughTime()) count ??= setInterval(() => use(1), 1000);
    },
    /** A paid call gets longer with every kep that comes in; a fall takes nothing away. */
    setBalance(next: number): void {
      const rise = next - (balance ?? 0);
      balance = next;
      if (!time.isEffectivelyFree && rise > 0) add(rise);
    },
    canEnter: () => isFree || (balance ?? 0) >= CONSTANTS.MIDNIGHT_CALL_ENTRY_KEP,
    /** Turns the whole balance into time; from then on a free call is a paid one. */
    extend(): boolean {
      if (!balance) return false;
      add(balance);
      change({ isEffectivelyFree: false });
      return true;
    },
  };
}
