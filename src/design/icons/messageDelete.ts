/*
 * The contour of the outlined speech bubble with a small cross inside.
 */
import { icon } from './icon';

export const IcMessageDeleteOutline24 = icon(24, {
  line: 'M12 3.5c-5.1 0-9 3.55-9 8 0 2.1.85 4 2.3 5.4A5.5 5.5 0 0 1 4 20.25c1.9.05 3.6-.45 5-1.35q1.42.6 3 .6c5.1 0 9-3.55 9-8s-3.9-8-9-8M9.6 9.1l4.8 4.8m0-4.8-4.8 4.8',
});
