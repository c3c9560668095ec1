/*
 * A circle crossed by a diagonal line, in outline.
 */
import { icon } from './icon';

export const IcBlockOutline24 = icon(24, {
  line: 'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0m2.75-6.25 12.5 12.5',
});
