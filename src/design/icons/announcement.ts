/*
 * A megaphone in outline; its horn points along the text, so it mirrors in right-to-left layouts.
 */
import { icon } from './icon';

export const IcAnnouncementOutline24 = icon(24, {
  line: 'M3.25 10.5a2 2 0 0 1 2-2h4l8.25-4.35a1 1 0 0 1 1.5.9v12.9a1 1 0 0 1-1.5.9L9.25 14.5h-4a2 2 0 0 1-2-2Zm6-2v6M6 14.75l.9 4.4a1.5 1.5 0 0 0 1.5 1.2h.35a1.5 1.5 0 0 0 1.45-1.9l-.95-3.7m12.25-4.5v2.5',
  points: true,
});
