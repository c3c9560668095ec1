/*
 * Feeds made-up trails of points to `createPull` and checks both of its answers: the direction
 * while a finger moves, and the pages turned when it lets go. The table runs whole movements
 * through the helper `pull`; the last test takes a single step along or across the axis.
 */
import { createPull, type Point } from './pull';

const PAGE = 800;

/** Moves upwards through these places, a step each 20 ms or as told. */
function pull(places: number[], step = 20, rest = 0) {
  // Screen y grows downwards, so a place is negated: 40 becomes y = -40, which counts as 40 pixels
  // forward.
  const at = (index: number): Point => ({ x: 0, y: -(places[index] ?? 0), time: index * step });
  const moved = createPull('y', at(0));
  places.forEach((_, index) => index > 0 && moved.move(at(index)));
  return moved.turns((places.length - 1) * step + rest, PAGE);
}

// In the last row only the points from 60 ms on count at the end: from 300 back to 150 in 60 ms is
// -2.5 pixels a millisecond, against a distance of +150, so no page turns.
test.each([
  ['a short flick turns the page', pull([0, 10, 25, 40]), 1],
  ['a flick down turns it back', pull([0, -10, -25, -40]), -1],
  ['on a slow machine, where its steps come late, too', pull([0, 50, 120], 300), 1],
  ['and where one step tells of it all', pull([0, 60], 90), 1],
  ['a finger that rests before it lets go does not flick', pull([0, 20, 40, 60], 20, 300), 0],
  ['a long, slow pull turns the page', pull([0, 60, 120, 180], 200, 300), 1],
  ['what is thrown back stays', pull([0, 100, 200, 300, 250, 200, 150]), 0],
])('%s', (_, turns, expected) => expect(turns).toBe(expected));

test('only a movement along the pager pulls it', () => {
  const start = { x: 100, y: 100, time: 0 };
  const move = (axis: 'x' | 'y', x: number, y: number) =>
    createPull(axis, start).move({ x, y, time: 10 });
  expect(move('y', 101, 98)).toBe(0);
  expect(move('y', 110, 60)).toBe(1);
  expect(move('y', 60, 110)).toBeUndefined();
  expect(move('x', 140, 110)).toBe(-1);
});
