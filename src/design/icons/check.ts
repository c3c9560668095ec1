/*
 * A bare tick, a filled disc with a tick, and an empty circle.
 */
import { icon } from './icon';

/**
 * The tick is a subpath of its own, which the even-odd fill leaves open, so the background shows
 * through.
 */
const checkDisc = {
  solid:
    'M2.13 12a9.88 9.88 0 1 1 19.75 0 9.88 9.88 0 0 1-19.75 0m6.36-.34a1.05 1.05 0 1 0-1.48 1.48l2.9 2.9a1.05 1.05 0 0 0 1.51-.03l5.6-6.1a1.05 1.05 0 0 0-1.54-1.42l-4.86 5.3z',
};

export const IcCheckOutline24 = icon(24, { line: 'M4.75 12.75 9.5 17.5 19.25 7' });
export const IcCheckedFill24 = icon(24, checkDisc);
export const IcCompleted2Fill16 = icon(16, checkDisc);
export const IcCompleted2Fill20 = icon(20, checkDisc);
export const IcCompletedUnselectedOutline16 = icon(16, {
  line: 'M3 12a9 9 0 1 0 18 0 9 9 0 1 0-18 0',
});
