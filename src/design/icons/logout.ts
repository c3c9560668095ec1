/*
 * An arrow leaving a doorway, mirrored in right-to-left layouts.
 */
import { icon } from './icon';

export const IcLogoutOutline24 = icon(24, {
  line: 'M10.5 3.5H6.75a3 3 0 0 0-3 3v11a3 3 0 0 0 3 3h3.75M9.75 12h11m-4.5-4.5 4.5 4.5-4.5 4.5',
  points: true,
});
