/*
 * A bin in outline with a lid, a handle and two grooves.
 */
import { icon } from './icon';

export const IcTrashOutline24 = icon(24, {
  line: 'M4 6.5h16M9 6.25V5a1.75 1.75 0 0 1 1.75-1.75h2.5A1.75 1.75 0 0 1 15 5v1.25m-9.25.25.8 11.9a2.5 2.5 0 0 0 2.5 2.35h5.9a2.5 2.5 0 0 0 2.5-2.35l.8-11.9M10 11v5.25M14 11v5.25',
});
