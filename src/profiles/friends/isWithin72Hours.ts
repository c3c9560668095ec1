import { clock } from '@/platform/clock';

const HOUR = 3_600_000;

/** Whole hours count, so the 73rd must have passed. What is no date is not recent. */
export function isWithin72Hours(date = ''): boolean {
  return Math.trunc((clock.now() - Date.parse(date)) / HOUR) <= 72;
}
