/*
 * Filled triangles with a rounded tip, one up and one down.
 */
import { icon } from './icon';

export const IconTooltipUpArrow = icon(15, {
  solid: 'M10.75 4.1a1.6 1.6 0 0 1 2.5 0L24 17.5v2H0v-2z',
});
export const IconTooltipDownArrow = icon(15, {
  solid: 'M10.75 19.9a1.6 1.6 0 0 0 2.5 0L24 6.5v-2H0v2z',
});
