/*
 * Describes each hair style as guide curves and a recipe that turns them into back, front and over
 * layers. A recipe receives the drawing tools for one look and returns markup, so colours, jitter
 * and most of the sway are settled by the caller. Guides are listed in the order they are blended,
 * which is also the painting order unless a helper reverses them. Coordinates are in head space,
 * with x 0 in the middle and y growing downwards.
 */
import type { HairStyle } from './pictureRecords';
import { between, type Point, type Random, type ribbon, round, times } from './svg';

/**
 * The figure paints `back` before the body and `front` over the face, where it is also reused as a
 * cast shadow. A headscarf suppresses all three drawn layers, but `defs` is still written out.
 */
export interface HairLayers {
  defs: string;
  back: string;
  front: string;
  /** Falls over the clothes. */
  over: string;
}

/**
 * A cubic curve: root, two control points, tip. Sway and jitter rely on this order, because they
 * leave the root alone and move the tip furthest.
 */
export type Curve = readonly [Point, Point, Point, Point];
export interface Guide {
  curve: Curve;
  width: number;
}

const guide = (width: number, ...curve: Curve): Guide => ({ curve, width });
/**
 * Flips x but keeps the list order, so a list that runs from the face outwards still does so on
 * the other side.
 */
const mirrored = (guides: Guide[]): Guide[] =>
  guides.map(({ curve, width }) => ({
    width,
    curve: curve.map(([x, y]) => [-x, y] as const) as unknown as Curve,
  }));

/** The curtain of hair left of the parting, from the face outwards. */
const curtain = (length: number, parting: number, wave = 0): Guide[] => [
  guide(
    28,
    [parting, -124],
    [-34 - wave, -140],
    [-104 - wave, -96],
    [-98 + wave, Math.min(length, 52)],
  ),
  guide(48, [parting, -170], [-70, -206], [-144 - wave * 2, -60], [-106 + wave, length * 0.86]),
  guide(
    58,
    [parting, -212],
    [-84 - wave, -226],
    [-154 - wave * 2, -30 + wave],
    [-118 - wave, length],
  ),
];

const FRINGE: Guide[] = [
  guide(36, [0, -190], [-84, -192], [-112, -100], [-99, 4]),
  guide(40, [0, -188], [-58, -178], [-66, -100], [-60, -34]),
  guide(40, [0, -188], [-6, -170], [-6, -110], [-4, -42]),
  guide(40, [0, -188], [58, -178], [66, -100], [60, -34]),
  guide(36, [0, -190], [84, -192], [112, -100], [99, 4]),
];

/**
 * The roots sit close together at x 44 to 50, and the tips fan out from -108 to 107, so most of
 * the hair crosses the forehead to the left.
 */
const SWEPT: Guide[] = [
  guide(40, [44, -196], [-76, -262], [-146, -130], [-108, 0]),
  guide(44, [46, -192], [-60, -246], [-112, -150], [-88, -56]),
  guide(46, [48, -186], [-20, -216], [-66, -140], [-46, -66]),
  guide(40, [50, -180], [20, -196], [-16, -140], [2, -82]),
  guide(34, [50, -178], [74, -190], [62, -130], [70, -86]),
  guide(34, [50, -190], [108, -226], [134, -110], [107, 0]),
];

/**
 * Starts left of the middle and sweeps right; the short side beyond the parting is covered by the
 * separate list below.
 */
const SIDE_PART: Guide[] = [
  guide(46, [-46, -190], [34, -252], [146, -190], [112, 26]),
  guide(44, [-44, -154], [24, -222], [118, -176], [110, 2]),
  guide(32, [-42, -116], [0, -168], [84, -150], [98, -34]),
];

const SIDE_PART_REST: Guide[] = [
  guide(42, [-46, -180], [-84, -212], [-134, -120], [-110, 24]),
  guide(28, [-42, -118], [-66, -140], [-100, -104], [-103, -14]),
];

const NAPE: Guide[] = [
  guide(34, [86, -60], [100, 20], [84, 70], [94, 108]),
  guide(38, [64, -60], [78, 40], [70, 80], [62, 122]),
];

/**
 * Roots follow the hairline from ear to ear and tips meet near the crown, the reverse of a fringe.
 * Styles that tie or slick the hair back share it.
 */
const BACKWARDS: Guide[] = [
  guide(24, [-110, -16], [-124, -90], [-104, -190], [-24, -206]),
  guide(30, [-84, -108], [-106, -150], [-70, -206], [6, -208]),
  guide(34, [-28, -136], [-50, -170], [-20, -214], [34, -206]),
  guide(34, [28, -136], [22, -170], [36, -210], [60, -198]),
  guide(30, [84, -108], [98, -140], [96, -180], [70, -196]),
  guide(24, [110, -16], [124, -90], [116, -170], [60, -200]),
];

const QUIFF: Guide[] = [
  guide(30, [-94, -66], [-120, -130], [-104, -196], [-30, -212]),
  guide(42, [-64, -112], [-92, -176], [-40, -232], [40, -224]),
  guide(46, [-14, -120], [-40, -190], [20, -240], [84, -210]),
  guide(42, [40, -116], [34, -176], [80, -216], [114, -166]),
  guide(28, [92, -66], [106, -110], [118, -140], [108, -178]),
];

/**
 * Holds the left side only; the receding style mirrors it for the right.
 */
const TEMPLES: Guide[] = [
  guide(14, [-66, -146], [-92, -128], [-103, -60], [-98, 8]),
  guide(24, [-80, -134], [-108, -108], [-114, -40], [-103, 26]),
];

/**
 * Taken from the parameter of `ribbon` itself, so the two cannot drift apart.
 */
export type Ends = Parameters<typeof ribbon>[2];

interface Comb {
  strands: (guides: Guide[], count: number, mess?: number, ends?: Ends) => string;
  ropes: (guides: Guide[]) => string;
  curls: (spots: [number, number, number][]) => string;
  mass: (length: number, width: number) => string;
  cap: string;
  /**
   * The same generator that jitters the strands, so numbers drawn here also change later locks.
   */
  random: Random;
  fill: (index: number) => string;
  dark: string;
  sway: number;
}

/**
 * `length` is the height where the outer locks end. The guide nearest the face stops at 52 at
 * most, so with length 400 the three tips lie at 52, 344 and 400 and the face stays open. Passing
 * `ends` replaces the default object as a whole; the wavy style therefore sends no `blunt` value.
 */
function bothSides(
  comb: Comb,
  length: number,
  count: number,
  parting = 16,
  wave = 0,
  ends: Ends = { root: 0.05, blunt: 0.1 },
) {
  const draw = (guides: Guide[]) => comb.strands([...guides].reverse(), count, 1, ends);
  // The parting is negated before mirroring so that both halves grow from the same line: -16 flips
  // back to 16.
  return draw(curtain(length, parting, wave)) + draw(mirrored(curtain(length, -parting, wave)));
}

const ring = (
  random: Random,
  count: number,
  reach: number,
  size: number,
): [number, number, number][] =>
  Array.from({ length: count }, (_, index) => {
    // Runs from 1.12π to -0.12π, over the crown and slightly below the centre on both sides.
    // Before the random spread, a reach of 134 puts the middle curl at y -204 and the end curls
    // near -10. A count of 1 would divide by zero.
    const angle = Math.PI * (1.12 - (index / (count - 1)) * 1.24);
    const away = reach * between(random, 0.93, 1.06);
    return [
      Math.cos(angle) * away,
      -62 - Math.sin(angle) * away * 1.06,
      size * between(random, 0.85, 1.15),
    ];
  });

const none = { back: '', front: '', over: '' };

/**
 * The record type demands an entry for each hair style, so a newly added style will not compile
 * until it has a recipe here.
 */
export const HAIR_STYLES: Record<HairStyle, (comb: Comb) => Omit<HairLayers, 'defs'>> = {
  long: (comb) => ({
    back: comb.mass(400, 126),
    front: comb.cap + bothSides(comb, 400, 15),
    over: '',
  }),
  wavy: (comb) => ({
    back: comb.mass(330, 140),
    front: comb.cap + bothSides(comb, 340, 14, 30, 24, { root: 0.02, ripple: 11 }),
    over: '',
  }),
  // The fringe comes after the side curtains so that it lies over their roots.
  bob: (comb) => ({
    back: comb.mass(112, 124),
    front: comb.cap + bothSides(comb, 118, 7, 0) + comb.strands(FRINGE, 13),
    over: '',
  }),
  pixie: (comb) => ({
    back: comb.mass(30, 104),
    front: comb.cap + comb.strands(SWEPT, 15, 1.3),
    over: '',
  }),
  tousled: (comb) => ({
    back: comb.mass(30, 102),
    front:
      comb.cap + comb.strands(SWEPT, 17, 2.2) + comb.strands(mirrored(SWEPT).slice(0, 3), 5, 3),
    over: '',
  }),
  slick: (comb) => ({
    back: comb.mass(10, 98),
    front: comb.cap + comb.strands(BACKWARDS, 19, 0.5, { root: 0.02 }),
    over: '',
  }),
  // The short side is painted first, letting the long sweep cover the parting. The nape locks go
  // behind the body with the mass.
  shag: (comb) => ({
    back: comb.mass(20, 88) + comb.strands(NAPE, 6) + comb.strands(mirrored(NAPE), 6),
    front:
      comb.cap +
      comb.strands(SIDE_PART_REST, 7, 1, { root: 0.02, ripple: 4 }) +
      comb.strands(SIDE_PART, 12, 1, { root: 0.02, ripple: 6 }),
    over: '',
  }),
  curls: (comb) => ({
    back: comb.mass(10, 100),
    front:
      comb.cap + comb.curls([...ring(comb.random, 19, 134, 33), ...ring(comb.random, 15, 116, 24)]),
    over: '',
  }),
  // The back rings reach 164, well past the cap's half width of 107, and form the outline around
  // the head; the smaller front rings cover the hairline.
  puff: (comb) => ({
    back: comb.curls([...ring(comb.random, 25, 164, 44), ...ring(comb.random, 21, 134, 46)]),
    front:
      comb.cap + comb.curls([...ring(comb.random, 23, 142, 30), ...ring(comb.random, 19, 124, 20)]),
    over: '',
  }),
  // The circle spans y -270 to -158, so its lower part disappears behind the cap, whose top is at
  // -212.
  bun: (comb) => ({
    back: `<circle cy="-214" r="56" fill="${comb.dark}"/>${comb.strands(
      [
        guide(34, [-46, -206], [-40, -268], [30, -276], [48, -214]),
        guide(40, [-42, -196], [-20, -226], [20, -226], [44, -196]),
      ],
      6,
      1,
      { blunt: 0.5 },
    )}`,
    front:
      comb.cap +
      comb.strands(BACKWARDS, 19, 0.5, { root: 0.02 }) +
      comb.strands(
        [
          guide(12, [-84, -90], [-112, -50], [-112, 10], [-98, 66]),
          guide(9, [-90, -80], [-122, -40], [-120, 20], [-112, 44]),
        ],
        3,
      ) +
      comb.strands(
        [
          guide(12, [84, -90], [112, -50], [112, 10], [98, 66]),
          guide(9, [90, -80], [122, -40], [120, 20], [112, 44]),
        ],
        3,
      ),
    over: '',
  }),
  braid: (comb) => ({
    back: comb.mass(100, 116),
    front: comb.cap + bothSides(comb, 92, 8, -22),
    over: times(9, (index) => {
      // The first link hangs at 112,92, level with where the side locks end, and the ninth at y
      // 356. Sway is scaled by the index, so the top stays attached while the end swings.
      const [x, y] = [112 + Math.sin(index / 3) * 14 + comb.sway * (index / 9), 92 + index * 33];
      // Links shrink from 1 to 0.64 down the braid.
      const size = 1 - index * 0.045;
      return `<g transform="translate(${round(x)},${round(y)}) scale(${round(size * 10) / 10 || 1})"><ellipse cx="-13" rx="17" ry="27" transform="rotate(-32)" fill="${comb.fill(index + 1)}"/><ellipse cx="13" cy="8" rx="17" ry="27" transform="rotate(32)" fill="${comb.fill(index)}"/></g>`;
    }),
  }),
  // Sway is added to the tips here on top of what `strands` applies, so a tip at 210 moves about
  // 2.08 times the sway.
  ponytail: (comb) => ({
    back: comb.strands(
      [
        guide(70, [20, -190], [170, -260], [210, -40], [150 + comb.sway, 210]),
        guide(74, [20, -180], [130, -200], [165, -10], [122 + comb.sway, 150]),
      ],
      9,
      1.5,
    ),
    front:
      comb.cap +
      comb.strands(BACKWARDS, 19, 0.5, { root: 0.02 }) +
      comb.strands(
        [
          guide(18, [-70, -96], [-116, -70], [-112, 10], [-92, 70]),
          guide(10, [-78, -90], [-126, -50], [-124, 20], [-110, 50]),
        ],
        3,
      ),
    over: '',
  }),
  locs: (comb) => ({
    back: comb.mass(200, 118),
    front: comb.cap + comb.ropes(curtain(250, 8)) + comb.ropes(mirrored(curtain(250, -8))),
    over: '',
  }),
  // Cap only, without locks. The scaling lowers its top from -212 to about -190, which keeps it
  // close to the skull.
  buzz: (comb) => ({
    ...none,
    front: `<g transform="translate(0,-8) scale(.96,.86)">${comb.cap}</g>`,
  }),
  quiff: (comb) => ({
    ...none,
    front: `<g transform="translate(0,-2) scale(.98,.93)">${comb.cap}</g>${comb.strands(QUIFF, 19, 2, { root: 0.14 })}`,
  }),
  // Leaves out the cap, so the crown stays bare and only the temples carry hair.
  receding: (comb) => ({
    ...none,
    front:
      comb.strands(TEMPLES, 7, 1, { blunt: 0.3 }) +
      comb.strands(mirrored(TEMPLES), 7, 1, { blunt: 0.3 }),
  }),
  bald: () => none,
};
