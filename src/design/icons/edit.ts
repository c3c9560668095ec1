/*
 * A slanted pencil in outline, its tip at the lower left.
 */
import { icon } from './icon';

export const IcEditOutline24 = icon(24, {
  line: 'm4 20 .9-4.2L16.1 4.6a2.1 2.1 0 0 1 3 0l.3.3a2.1 2.1 0 0 1 0 3L8.2 19.1ZM14 6.7l3.3 3.3',
});
