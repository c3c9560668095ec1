import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

import { clock } from '@/platform/clock';

dayjs.extend(utc);

type DateValue = Date | string | null | undefined;

const DAY = 24 * 60 * 60 * 1000;

/** "2026-03-11 00:00" in Korea. */
function koreanTime(text: string): number {
  return Date.parse(`${text.replace(' ', 'T')}:00+09:00`);
}

/** A time without an offset counts as UTC; a missing one is long ago. */
export const DateUtil = {
  /** True from 24 hours on: accounts count as old after their first day. */
  isOlderThanThreeDays(date: DateValue): boolean {
    return !date || dayjs.utc(date).valueOf() <= clock.now() - DAY;
  },
  /** A calendar day, which has 23 or 25 hours when the clocks change. */
  isOlderThanOneDay(date: DateValue): boolean {
    return !date || dayjs.utc(date).valueOf() <= dayjs(clock.now()).subtract(1, 'day').valueOf();
  },
  isWithinTimeRangeKST(from: string | null | undefined, to: string | null | undefined): boolean {
    if (!from || !to) return false;
    const now = clock.now();
    return koreanTime(from) <= now && now <= koreanTime(to);
  },
};
