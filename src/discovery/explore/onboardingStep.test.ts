/*
 * Checks that positive whole numbers are kept and other values give 0.
 */
import { onboardingStep } from './onboardingStep';

test.each([
  [0, 0],
  [1, 1],
  [5, 5],
  [null, 0],
  ['2', 0],
  [-1, 0],
])('a device that stores %j is at hint %i', (stored, step) => {
  expect(onboardingStep(stored)).toBe(step);
});
