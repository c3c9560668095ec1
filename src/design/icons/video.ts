/*
 * A camera in outline with its lens at the right, in right-to-left layouts too.
 */
import { icon } from './icon';

export const IcVideoOutline24 = icon(24, {
  line: 'M6 5.75h6A3.25 3.25 0 0 1 15.25 9v6A3.25 3.25 0 0 1 12 18.25H6A3.25 3.25 0 0 1 2.75 15V9A3.25 3.25 0 0 1 6 5.75m9.25 5 4.4-2.95a1 1 0 0 1 1.6.85v6.7a1 1 0 0 1-1.6.85l-4.4-2.95',
});
