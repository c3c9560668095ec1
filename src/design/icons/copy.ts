/*
 * Two overlapping sheets, the rear one open where the front covers it.
 */
import { icon } from './icon';

export const IcCopyOutline24 = icon(24, {
  line: 'M11.75 8.75h6a3 3 0 0 1 3 3v6a3 3 0 0 1-3 3h-6a3 3 0 0 1-3-3v-6a3 3 0 0 1 3-3m-6 6.5a2.5 2.5 0 0 1-2.5-2.5v-6.5a3 3 0 0 1 3-3h6.5a2.5 2.5 0 0 1 2.5 2.5',
});
