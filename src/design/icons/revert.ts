/*
 * An arrow that bends back, mirrored in right-to-left layouts.
 */
import { icon } from './icon';

export const IcRevertOutline24 = icon(24, {
  line: 'M4 9h10.75a5.5 5.5 0 0 1 0 11H8m.25-15.5L3.75 9l4.5 4.5',
  points: true,
});
