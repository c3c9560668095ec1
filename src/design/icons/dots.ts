/*
 * Three dots in a column or in a row. Both are solid paths despite their names, so no line width
 * applies to them.
 */
import { icon } from './icon';

export const IcDotsVerticalOutline24 = icon(24, {
  solid:
    'M10.25 5.25a1.75 1.75 0 1 0 3.5 0 1.75 1.75 0 1 0-3.5 0m0 6.75a1.75 1.75 0 1 0 3.5 0 1.75 1.75 0 1 0-3.5 0m0 6.75a1.75 1.75 0 1 0 3.5 0 1.75 1.75 0 1 0-3.5 0',
});
export const IcDotsHorizontalOutline24 = icon(24, {
  solid:
    'M3.5 12A1.75 1.75 0 1 0 7 12a1.75 1.75 0 1 0-3.5 0m6.75 0a1.75 1.75 0 1 0 3.5 0 1.75 1.75 0 1 0-3.5 0M17 12a1.75 1.75 0 1 0 3.5 0 1.75 1.75 0 1 0-3.5 0',
});
