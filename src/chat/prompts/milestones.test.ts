/*
 * Filters the counts 0 to 320, which takes in both changes of step, at 10 and at 100.
 */
import { isMilestone } from './milestones';

test('every message counts at first, then every tenth, then every hundredth', () => {
  const counts = Array.from({ length: 321 }, (_, count) => count).filter(isMilestone);
  expect(counts).toEqual([
    ...[0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 20, 30, 40, 50, 60, 70, 80, 90],
    ...[100, 200, 300],
  ]);
});
