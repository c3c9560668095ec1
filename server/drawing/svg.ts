/**
 * Supplies the drawing code with repeatable random numbers, colour mixing, gradients and curved
 * strips, all returned as plain numbers or SVG text. A generator from `randomFrom` is handed along
 * to the helpers, and each call moves it on, so adding or reordering calls changes everything
 * drawn after them. Coordinates go through `round` only when they are written out, which keeps the
 * geometry exact until then.
 */
export type Point = readonly [number, number];

export type Random = () => number;

/** The same seed gives the same picture on every run. */
export function randomFrom(seed: string): Random {
  // The seed is hashed into 32 bits; `Math.imul` keeps each product within them. Each generator
  // has a state of its own.
  let state = 2166136261;
  for (const char of seed) state = Math.imul(state ^ char.charCodeAt(0), 16777619);
  return () => {
    state = Math.imul(state ^ (state >>> 15), 1 | state);
    state ^= state + Math.imul(state ^ (state >>> 7), 61 | state);
    // `>>> 0` makes the number unsigned, so the result is at least 0 and always below 1.
    return ((state ^ (state >>> 14)) >>> 0) / 4294967296;
  };
}

export const between = (random: Random, low: number, high: number) => low + (high - low) * random();

export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/**
 * Reads two digits at 1, 3 and 5, so a short form such as "#fff" will not do.
 */
const channels = (colour: string) =>
  [1, 3, 5].map((start) => Number.parseInt(colour.slice(start, start + 2), 16));

/** A colour between two "#rrggbb" colours. */
export function mix(from: string, to: string, amount: number): string {
  // Amount 0 gives `from` and 1 gives `to`. Halfway from 00 to ff is 127.5, rounded to 128 and
  // written as 80; padding keeps small values at two digits.
  const target = channels(to);
  const mixed = channels(from).map((value, index) =>
    Math.round(value + ((target[index] ?? value) - value) * amount)
      .toString(16)
      .padStart(2, '0'),
  );
  return `#${mixed.join('')}`;
}

export const darker = (colour: string, amount: number) => mix(colour, '#120a1e', amount);
export const lighter = (colour: string, amount: number) => mix(colour, '#fff4e6', amount);

export const round = (value: number) => Math.round(value * 10) / 10;

export function verticalGradient(id: string, stops: [number, string, number?][], box = '') {
  return gradient(id, stops, `x1="0" y1="0" x2="0" y2="1" ${box}`);
}

export function gradient(id: string, stops: [number, string, number?][], attributes: string) {
  const marks = stops.map(
    ([offset, colour, opacity = 1]) =>
      `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
  );
  return `<linearGradient id="${id}" ${attributes}>${marks.join('')}</linearGradient>`;
}

export function glow(id: string, colour: string, strength = 1) {
  return `<radialGradient id="${id}"><stop offset="0" stop-color="${colour}" stop-opacity="${strength}"/>
    <stop offset=".4" stop-color="${colour}" stop-opacity="${strength * 0.45}"/>
    <stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>`;
}

/** A tapering strip along a curve: a lock of hair, a leaf, a strand of a braid. */
export function ribbon(
  [start, bend, sweep, tip]: readonly [Point, Point, Point, Point],
  width: number,
  { root = 0.22, blunt = 0, ripple = 0 }: { root?: number; blunt?: number; ripple?: number } = {},
): string {
  // A rippled strip needs more points, or its two and a half waves would be lost between them.
  const steps = ripple ? 22 : 9;
  const left: Point[] = [];
  const right: Point[] = [];
  for (let step = 0; step <= steps; step += 1) {
    const t = step / steps;
    const u = 1 - t;
    const at = (axis: 0 | 1) =>
      u * u * u * start[axis] +
      3 * u * u * t * bend[axis] +
      3 * u * t * t * sweep[axis] +
      t * t * t * tip[axis];
    const slope = (axis: 0 | 1) =>
      3 * u * u * (bend[axis] - start[axis]) +
      6 * u * t * (sweep[axis] - bend[axis]) +
      3 * t * t * (tip[axis] - sweep[axis]);
    // Where control points coincide the slope can be zero; 1 then avoids a division by zero.
    const length = Math.hypot(slope(0), slope(1)) || 1;
    // With `root` 0.22 the strip starts at about 73% of its width, is widest near t 0.36 and
    // closes to a point at the tip, unless `blunt` sets a least width.
    const half = (width / 2) * Math.max(Math.sin(Math.PI * (root + (1 - root) * t)) ** 0.7, blunt);
    const [nx, ny] = [(-slope(1) / length) * half, (slope(0) / length) * half];
    // Multiplying by t holds the root still and lets the wave grow towards the tip.
    const wave = Math.sin(t * 5 * Math.PI) * ripple * t;
    const [x, y] = [at(0) - (slope(1) / length) * wave, at(1) + (slope(0) / length) * wave];
    left.push([x + nx, y + ny]);
    // Added in front, so this side runs from tip to root and the outline closes in one round.
    right.unshift([x - nx, y - ny]);
  }
  return `M${smooth(left)}L${smooth(right)}Z`;
}

/** Runs through the middle of each stretch, so that no corner shows. */
function smooth(points: Point[]): string {
  return points
    .map(([x, y], index) => {
      const next = points[index + 1];
      // The first point has no command of its own, because `ribbon` writes M or L before it.
      if (index === 0) return `${round(x)},${round(y)}`;
      if (!next) return `L${round(x)},${round(y)}`;
      return `Q${round(x)},${round(y)} ${round((x + next[0]) / 2)},${round((y + next[1]) / 2)}`;
    })
    .join('');
}
