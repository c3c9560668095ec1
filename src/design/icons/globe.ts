/*
 * A circle with an equator and two curved meridians.
 */
import { icon } from './icon';

export const IcGlobeOutline24 = icon(24, {
  line: 'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0m0 0h18m-9-9q3.75 3.6 3.75 9c0 5.4-1.25 6.6-3.75 9q-3.75-3.6-3.75-9c0-5.4 1.25-6.6 3.75-9',
});
