/*
 * A letter K in a disc or in a circle.
 */
import { colors } from '../colors';
import { icon } from './icon';

/**
 * Drawn on 21 units, so `grid` must go with the path or the view box would not fit.
 */
const kep = {
  grid: 21,
  solid:
    'M10.5 18.9a8.75 8.75 0 1 1 0-17.5 8.75 8.75 0 0 1 0 17.5M8.9 6.15a.95.95 0 0 0-1.9 0v8a.95.95 0 0 0 1.9 0v-2.88l.73-.67 2.84 4.1a.95.95 0 1 0 1.56-1.1l-3-4.3 2.66-2.45a.95.95 0 0 0-1.28-1.4L8.9 8.68z',
};

export const SvgIcKepFill20 = icon(20, kep);
/**
 * The filled drawing again, at 24 points and pink unless given a `color`.
 */
export const IcKepOutline20Custom = icon(24, { ...kep, color: colors.primary.pink });
export const IcKepOutline20 = icon(20, {
  line: 'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0m6.35-4.5v9m5.65-9-5.65 5.4M11.4 11l3.85 5.5',
});
