/*
 * A bank card in outline with a stripe and a short line.
 */
import { icon } from './icon';

export const IcCardOutline24 = icon(24, {
  line: 'M6.25 5h11.5a3.5 3.5 0 0 1 3.5 3.5v7a3.5 3.5 0 0 1-3.5 3.5H6.25a3.5 3.5 0 0 1-3.5-3.5v-7A3.5 3.5 0 0 1 6.25 5M3 9.75h18m-14.25 5h3.5',
});
