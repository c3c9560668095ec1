/*
 * An "i" in a circle: the stem is stroked, the dot filled.
 */
import { icon } from './icon';

export const IcInfoOutline24 = icon(24, {
  line: 'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0m9-.75v5',
  solid: 'M10.85 7.9a1.15 1.15 0 1 0 2.3 0 1.15 1.15 0 1 0-2.3 0',
});
