/*
 * A person in outline with a small cross at the lower right.
 */
import { icon } from './icon';

export const IcWithdrawOutline24 = icon(24, {
  line: 'M5.75 7.75a4.25 4.25 0 1 0 8.5 0 4.25 4.25 0 1 0-8.5 0M2.5 20.25c.6-3.5 3.6-5.75 7.5-5.75 1.4 0 2.65.3 3.75.8m2.5.45 4.5 4.5m0-4.5-4.5 4.5',
});
