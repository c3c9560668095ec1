/*
 * Three horizontal lines of equal length, one above the other.
 */
import { icon } from './icon';

export const IcListOutline24 = icon(24, { line: 'M4 6.5h16M4 12h16M4 17.5h16' });
