/**
 * Turns a target time into whole seconds left, and seconds into a countdown text.
 */
const SECOND = 1000;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Whole seconds until then; 0 when it is past. */
export function secondsUntil(target: string, now: number): number {
  const left = Math.trunc((Date.parse(target) - now) / SECOND);
  // An unreadable date makes this NaN, which is not above 0, so it also gives 0.
  return left > 0 ? left : 0;
}

/** "01:01:01"; from 100 hours on "4d 04:00:00". */
export function formatRemainTime(seconds: number): string {
  const hours = Math.floor(seconds / 3600);
  const isLong = hours >= 100;
  const time = [isLong ? hours % 24 : hours, Math.floor(seconds / 60) % 60, seconds % 60]
    .map(twoDigits)
    .join(':');
  return isLong ? `${Math.floor(hours / 24)}d ${time}` : time;
}
