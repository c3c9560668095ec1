/*
 * A stopwatch in outline with one hand and a button.
 */
import { icon } from './icon';

export const IcTimerOutline24 = icon(24, {
  line: 'M4.25 13.25a7.75 7.75 0 1 0 15.5 0 7.75 7.75 0 1 0-15.5 0m7.75-4v4M9.5 2.5h5',
});
