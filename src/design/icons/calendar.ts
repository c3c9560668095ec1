/*
 * A calendar sheet with a header line and two binding strokes.
 */
import { icon } from './icon';

export const IcCalendarOutline24 = icon(24, {
  line: 'M7.5 5h9a4 4 0 0 1 4 4v7.75a4 4 0 0 1-4 4h-9a4 4 0 0 1-4-4V9a4 4 0 0 1 4-4m-3.75 5h16.5M8 3v3.75M16 3v3.75',
});
