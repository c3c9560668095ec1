/*
 * Chevrons to the left and right that mirror in right-to-left layouts.
 */
import { icon } from './icon';

export const IcAngleLeftOutline24 = icon(24, { line: 'M14.75 5 8 12l6.75 7', points: true });
export const IcAngleRightOutline14 = icon(14, { line: 'M9.25 5 16 12l-6.75 7', points: true });
