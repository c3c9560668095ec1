/*
 * A cross of two diagonal strokes, centred on the grid.
 */
import { icon } from './icon';

export const IcCloseOutline24 = icon(24, { line: 'm5.75 5.75 12.5 12.5m0-12.5-12.5 12.5' });
