/*
 * A magnifying glass as a line, and as a heavier filled shape with an open lens.
 */
import { icon } from './icon';

export const IcSearchOutline24 = icon(24, {
  line: 'M3.75 10.75a7 7 0 1 0 14 0 7 7 0 1 0-14 0M16 16l4.75 4.75',
});
export const IcSearchSelected24 = icon(24, {
  solid:
    'M2.75 10.75a8 8 0 1 1 14.67 4.41l3.91 3.9a1.6 1.6 0 1 1-2.26 2.27l-3.9-3.9a8 8 0 0 1-12.41-6.67m8-5a5 5 0 1 0 0 10 5 5 0 0 0 0-10',
});
