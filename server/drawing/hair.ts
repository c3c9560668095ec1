/*
 * Turns a look's hair style and colour into SVG layers. It prepares the colour gradients and a set
 * of drawing tools bound to this look, then hands the tools to the chosen style, which decides
 * what goes into each layer. Locks are blended from neighbouring guides, jittered, swayed and
 * finally shifted with the turn of the face. The tools share one random generator, so adding or
 * reordering calls changes the jitter of what is drawn after them.
 */
import type { Look } from './pictureRecords';
import { type Curve, type Ends, type Guide, HAIR_STYLES, type HairLayers } from './hairStyles';
import { HAIR } from './palette';
import { between, gradient, mix, randomFrom, ribbon, round, times, type Point } from './svg';

/**
 * Coordinates must stay absolute `x,y` pairs, because `turned` reads each pair as a position on
 * the head.
 */
const CAP =
  'M-107,20C-134,-80 -100,-212 0,-212C100,-212 134,-80 107,20C101,-26 96,-74 64,-104C38,-127 -38,-127 -64,-104C-96,-74 -101,-26 -107,20Z';

function lerpGuide(guides: Guide[], position: number): Guide {
  // Capping the index lets position 1 use the last pair in full. With five guides, position 0.6
  // gives 2.4, so guide 2 is blended 0.4 of the way to guide 3. A single guide has no pair and
  // throws.
  const index = Math.min(Math.floor(position * (guides.length - 1)), guides.length - 2);
  const share = position * (guides.length - 1) - index;
  const [from, to] = [guides[index], guides[index + 1]];
  if (!from || !to) throw new Error('A lock of hair needs two guides');
  const curve = from.curve.map(([x, y], point) => {
    const [tx, ty] = to.curve[point] ?? [x, y];
    return [x + (tx - x) * share, y + (ty - y) * share] as const;
  });
  return { curve: curve as unknown as Curve, width: from.width + (to.width - from.width) * share };
}

/** Moves the hairline with the face and leaves the skull where it is. */
const turned = (path: string, turn: number) =>
  path.replace(/(-?[\d.]+),(-?[\d.]+)/g, (_, left: string, top: string) => {
    const [x, y] = [Number(left), Number(top)];
    // The shift fades to nothing at 118 either side of the middle and at -214 or higher. A point
    // at 59,-164 gets 0.75 × 0.5 = 0.375, so a turn of 1 moves it 9 units.
    const front = Math.max(0, 1 - (x / 118) ** 2) * Math.min(1, Math.max(0, (y + 214) / 100));
    return `${round(x + turn * 24 * front)},${y}`;
  });

export function hairOf(look: Look, id: string, sway: number, turn: number): HairLayers {
  const { style, colour } = look.hair;
  const tones = HAIR[colour];
  // Sway and turn are left out of the seed, so one look starts from the same seed in every pose.
  const random = randomFrom(`${style}${colour}${look.eyes}`);
  const fills = [0, 1, 2].map((shift) => `url(#${id}h${shift})`);
  // The gradients repeat in threes; index 4 takes the second one.
  const fill = (index: number) => fills[index % fills.length] ?? tones.base;
  const defs = [0, 1, 2]
    .map((shift) => {
      const shine = mix(tones.base, tones.light, 0.75 - shift * 0.27);
      const body = mix(tones.base, tones.dark, shift * 0.3);
      return gradient(
        `${id}h${shift}`,
        [
          [0, tones.dark],
          [0.1, body],
          [0.17 + shift * 0.012, shine],
          [0.27, body],
          [0.42, mix(body, tones.dark, 0.6)],
          [0.72, body],
          [1, mix(body, tones.light, 0.35)],
        ],
        'gradientUnits="userSpaceOnUse" x1="-40" y1="-215" x2="30" y2="330"',
      );
    })
    .join('');

  const moved = ([a, b, c, [x, y]]: Curve): Curve => {
    // Hair at -60 or higher stays still, and the pull grows downwards: a tip at 190 moves by the
    // full sway, one at 400 by 1.84 times as much. The root is never moved.
    const reach = Math.max(0, y + 60) / 250;
    return [a, b, [c[0] + sway * reach * 0.6, c[1]], [x + sway * reach, y]];
  };
  const strands = (guides: Guide[], count: number, mess = 1, ends: Ends = {}) =>
    times(count, (index) => {
      // Needs a count of at least 2, since a single lock would divide 0 by 0 and find no guide.
      // The first and last locks follow the outermost guides, and later locks are painted over
      // earlier ones.
      const { curve, width } = lerpGuide(guides, index / (count - 1));
      const jitter = (point: Point, amount: number): Point => [
        point[0] + between(random, -amount, amount) * mess,
        point[1] + between(random, -amount, amount) * mess,
      ];
      const path = ribbon(
        moved([curve[0], jitter(curve[1], 5), jitter(curve[2], 6), jitter(curve[3], 9)]),
        width,
        ends,
      );
      return `<path d="${turned(path, turn)}" fill="${fill(index + Math.floor(random() * 2))}"/>`;
    });
  const ropes = (guides: Guide[]) =>
    times(12, (index) => {
      // Reversed so that the rope nearest the face in a curtain is painted last. Guide widths are
      // ignored; the stroke widths set the thickness.
      const { curve } = lerpGuide([...guides].reverse(), index / 11);
      const [start, ...rest] = moved(curve).map((point) => point.map(round).join(','));
      const path = `M${start}C${rest.join(' ')}`;
      return `<g fill="none" stroke-linecap="round"><path d="${path}" stroke="${tones.dark}" stroke-width="21"/><path d="${path}" stroke="${fill(index)}" stroke-width="16"/>
        <path d="${path}" stroke="${tones.light}" stroke-width="9" stroke-dasharray="2 12" stroke-linecap="butt" opacity=".35"/></g>`;
    });
  const cap = `<path d="${turned(CAP, turn)}" fill="${fill(2)}"/>`;
  // `length` is the height where the bottom corners sit and `width` is half the breadth there. The
  // bottom swings by the full sway while the top corners stay fixed.
  const mass = (length: number, width: number) =>
    `<path d="M-108,-90C${-width - 12},20 ${-width - 8 + sway * 0.4},${length * 0.6} ${-width + sway},${length}Q${sway},${length + 26} ${width + sway},${length}C${width + 8 + sway * 0.4},${length * 0.6} ${width + 12},20 108,-90C90,-190 -90,-190 -108,-90Z" fill="${tones.dark}"/>`;
  const shades = [tones.base, mix(tones.base, tones.dark, 0.45), mix(tones.base, tones.light, 0.1)];
  const curls = (spots: [number, number, number][]) =>
    spots
      .map(
        ([x, y, r], index) =>
          `<circle cx="${round(x)}" cy="${round(y)}" r="${round(r)}" fill="${shades[index % 3]}"/>
          <path d="M${round(x - r * 0.5)},${round(y - r * 0.1)}a${round(r * 0.5)},${round(r * 0.5)} 0 0 1 ${round(r * 0.85)},${round(-r * 0.2)}" fill="none" stroke="${tones.light}" stroke-width="2.6" stroke-linecap="round" opacity="${index % 3 ? 0.28 : 0.55}"/>`,
      )
      .join('');
  return {
    defs,
    ...HAIR_STYLES[style]({
      strands,
      ropes,
      cap,
      mass,
      curls,
      random,
      fill,
      dark: tones.dark,
      sway,
    }),
  };
}
