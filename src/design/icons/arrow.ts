/*
 * Arrows with a shaft; only the left one mirrors in right-to-left layouts.
 */
import { icon } from './icon';

export const IcArrowLeftOutline16 = icon(16, { line: 'M20 12H4m7-7-7 7 7 7', points: true });
export const IcArrowUpOutline16 = icon(16, { line: 'M12 20V4m-7 7 7-7 7 7' });
export const IcArrowDownOutline16 = icon(16, { line: 'M12 4v16m-7-7 7 7 7-7' });
