/*
 * A nearly closed circle with an arrowhead, not mirrored in right-to-left layouts.
 */
import { icon } from './icon';

export const IcRefreshOutline24 = icon(24, {
  line: 'M19.8 9.25a8.5 8.5 0 1 0 .5 4m-.05-8.75v4.9h-4.9',
});
