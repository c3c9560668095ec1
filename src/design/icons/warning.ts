/*
 * An exclamation mark in a circle: the stem stroked, the dot filled.
 */
import { icon } from './icon';

export const IcWarningOutline24 = icon(24, {
  line: 'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0m9-4.5v5.25',
  solid: 'M10.85 16.15a1.15 1.15 0 1 0 2.3 0 1.15 1.15 0 1 0-2.3 0',
});
