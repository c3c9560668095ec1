/*
 * A plus sign inside a rounded square, in outline.
 */
import { icon } from './icon';

export const IcNewOutline24 = icon(24, {
  line: 'M8.25 3.25h7.5a5 5 0 0 1 5 5v7.5a5 5 0 0 1-5 5h-7.5a5 5 0 0 1-5-5v-7.5a5 5 0 0 1 5-5M12 8v8m-4-4h8',
});
