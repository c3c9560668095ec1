/*
 * A cross in a circle, in outline or cut out of a filled disc.
 */
import { icon } from './icon';

/**
 * Shared by both filled sizes; the even-odd fill keeps the cross open.
 */
const closeDisc = {
  solid:
    'M2.13 12a9.88 9.88 0 1 1 19.75 0 9.88 9.88 0 0 1-19.75 0m7.36-4a1.05 1.05 0 1 0-1.48 1.5l2.5 2.5-2.5 2.5A1.05 1.05 0 1 0 9.49 16L12 13.47 14.5 16a1.05 1.05 0 1 0 1.5-1.48L13.47 12 16 9.5A1.05 1.05 0 1 0 14.51 8L12 10.53z',
};

export const IcResetOutline24 = icon(24, {
  line: 'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0m6-3 6 6m0-6-6 6',
});
export const IcResetFill16 = icon(16, closeDisc);
export const IcResetFill20 = icon(20, closeDisc);
