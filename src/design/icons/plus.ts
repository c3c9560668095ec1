/*
 * A plus sign of two strokes, centred on the grid.
 */
import { icon } from './icon';

export const IcPlusOutline24 = icon(24, { line: 'M12 4.5v15M4.5 12h15' });
