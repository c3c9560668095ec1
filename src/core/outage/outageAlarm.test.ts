/*
 * Checks which step follows from an alarm status and a count at the threshold, just below it, or
 * absent.
 */
import { nextOutageStep } from './outageAlarm';

const events = (...rows: [count: number, title: string][]) => ({
  data: rows.map(([count, title]) => ({ issue: 'x', title, 'count()': count })),
});
const e500 = 'Chat Server Error: 500 Internal';
/**
 * 4 + 3 + 3 reaches the threshold of 10 only when the rows are summed.
 */
const ten = events([4, e500], [3, e500], [3, e500]);
/**
 * The 50 events have another title and must not count, which leaves 9.
 */
const nine = events([9, e500], [50, 'Chat Server Error: 503 Unavailable']);

test.each([
  ['standby', ten, 'declare'],
  ['standby', nine, 'nothing'],
  ['on', ten, 'tell the user'],
  ['on', nine, 'end'],
  ['on', undefined, 'nothing'],
  ['off', ten, 'nothing'],
  ['forced_on', undefined, 'tell the user'],
  [undefined, ten, 'nothing'],
] as const)('%s with %j: %s', (status, answer, step) => {
  expect(nextOutageStep(status, answer)).toBe(step);
});
