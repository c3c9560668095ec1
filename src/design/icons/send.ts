/*
 * A filled paper plane, which mirrors in right-to-left layouts, and a rounded square, which would
 * look the same mirrored.
 */
import { icon } from './icon';

export const IcSendFill24 = icon(24, {
  solid:
    'm4.68 3.46 16.2 7.75a.87.87 0 0 1 0 1.58l-16.2 7.75a.87.87 0 0 1-1.22-1.03L5.59 12 3.46 4.49a.87.87 0 0 1 1.22-1.03m2.82 7.66a.87.87 0 1 0 0 1.76h5a.87.87 0 1 0 0-1.76z',
  points: true,
});
export const IcStopFill24 = icon(24, {
  solid: 'M8.5 5.5h7a3 3 0 0 1 3 3v7a3 3 0 0 1-3 3h-7a3 3 0 0 1-3-3v-7a3 3 0 0 1 3-3',
});
