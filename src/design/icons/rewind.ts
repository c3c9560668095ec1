/*
 * A clock with a backward arrow, mirrored in right-to-left layouts.
 */
import { icon } from './icon';

export const IcRewindOutline24 = icon(24, {
  line: 'M4.2 9.25a8.5 8.5 0 1 1-.5 4m.05-8.75v4.9h4.9M12 7.75v4.75l3.25 1.9',
  points: true,
});
