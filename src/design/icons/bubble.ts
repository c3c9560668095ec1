/*
 * Speech bubbles, one in outline and one filled, the latter at several default sizes.
 */
import { icon } from './icon';

/**
 * One path serves each filled size: it stays on the 24-unit grid and the view box scales it, so an
 * edit here changes them all.
 */
const bubbleSolid = {
  solid:
    'M2.13 11.5A8.7 8.7 0 0 1 5 5.18a10.7 10.7 0 0 1 7-2.55c2.71 0 5.27 1 7 2.55a8.7 8.7 0 0 1 2.87 6.32A8.7 8.7 0 0 1 19 17.82a10.7 10.7 0 0 1-7 2.56c-1.14 0-2-.19-2.92-.51a10 10 0 0 1-5.1 1.25.87.87 0 0 1-.65-1.43c.73-.83 1-1.52 1.08-2.46a8.4 8.4 0 0 1-2.28-5.73',
};

export const IcBubbleOutline24 = icon(24, {
  line: 'M12 3.5c-5.1 0-9 3.55-9 8 0 2.1.85 4 2.3 5.4A5.5 5.5 0 0 1 4 20.25c1.9.05 3.6-.45 5-1.35q1.42.6 3 .6c5.1 0 9-3.55 9-8s-3.9-8-9-8',
});
export const IcBubbleFill12 = icon(12, bubbleSolid);
export const IcBubbleFill14 = icon(14, bubbleSolid);
export const IcBubbleFill16 = icon(16, bubbleSolid);
export const IcBubbleFill20 = icon(20, bubbleSolid);
export const IcBubbleFill24 = icon(24, bubbleSolid);
