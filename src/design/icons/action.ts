/*
 * An asterisk made of three strokes that cross in the middle.
 */
import { icon } from './icon';

export const IcActionOutline24 = icon(24, {
  line: 'M12 4.25v15.5M5.3 8.13l13.4 7.74m0-7.74L5.3 15.87',
});
