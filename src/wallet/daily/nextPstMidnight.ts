const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const OFFSET = 8 * HOUR;

/** The next midnight of the American west coast, which here keeps its winter time all year. */
export function getNextPSTMidnight(now: number): number {
  return (Math.floor((now - OFFSET) / DAY) + 1) * DAY + OFFSET;
}
