/*
 * An arrow rising out of an open tray, in outline.
 */
import { icon } from './icon';

export const IcUploadOutline24 = icon(24, {
  line: 'M12 15.5V3.75m-4.75 4.5L12 3.5l4.75 4.75m-13 7.25v2a3 3 0 0 0 3 3h10.5a3 3 0 0 0 3-3v-2',
});
