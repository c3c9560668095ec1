/*
 * A letter A beside a character of another script.
 */
import { icon } from './icon';

export const IcTranslateOutline24 = icon(24, {
  line: 'M3 5.5h10M8 3.25V5.5m2.75 0a11.1 11.1 0 0 1-7 8.25m1.75-5a10.3 10.3 0 0 0 5.75 4.9m.25 7.1 4.5-10.5 4.5 10.5M13 17.5h6',
});
