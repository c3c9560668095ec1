/*
 * Composes the slot machine's symbols and the mistletoe as strings of SVG markup, built once when
 * the module loads. Small helpers return repeated parts, and the larger drawings insert them into
 * their templates. Shapes name their fills by id: the gradients stand in DEFINITIONS, while the
 * filters volume and small come from the material module, so a drawing needs both in its defs.
 * Within a drawing, later shapes cover earlier ones, which makes the order of the lines part of
 * the picture.
 */
import { between, randomFrom, ribbon, times } from '../../server/drawing/svg';
import { gold, solid } from './material';

const K =
  'M8.9 6.15a.95.95 0 0 0-1.9 0v8a.95.95 0 0 0 1.9 0v-2.88l.73-.67 2.84 4.1a.95.95 0 1 0 1.56-1.1l-3-4.3 2.66-2.45a.95.95 0 0 0-1.28-1.4L8.9 8.68z';

/**
 * Ten corners, 36 degrees apart, lie in turn on an outer and an inner circle, which gives five
 * points.
 */
const star = (x: number, y: number, size: number) => {
  const points = Array.from({ length: 10 }, (_, index) => {
    const reach = index % 2 === 0 ? size : size * 0.48;
    // The angle runs clockwise from the top, and y is subtracted because it grows downwards in
    // SVG. For star(50, 13, 10.5) the first corner is 50,2.5 and the next lies 10.5 × 0.48 = 5.04
    // from the centre.
    const angle = (index * Math.PI) / 5;
    return `${x + Math.sin(angle) * reach},${y - Math.cos(angle) * reach}`;
  });
  return `<polygon points="${points.join(' ')}" fill="url(#gold)" stroke="#ffd76a" stroke-width="2" stroke-linejoin="round" filter="url(#small)"/>`;
};

/**
 * The ellipse turns about its own centre, so changing the angle does not move it.
 */
const shine = (x: number, y: number, width: number, height: number, turn = -35) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${height}" transform="rotate(${turn} ${x} ${y})" fill="#fff" opacity=".7"/>`;

/**
 * The 36 marks on the rim are one small bar turned by 10 degrees each time, a full circle. The
 * transforms around the letter work from right to left: its middle at 10.5,10.15 goes to the
 * origin, is enlarged 4.6 times and then placed at 50,51.
 */
const coin = `
  <circle cx="50" cy="50" r="41" fill="url(#gold)" filter="url(#volume)"/>
  ${times(36, (index) => `<rect x="49.2" y="10.4" width="1.6" height="4" rx=".8" fill="#9c5410" opacity=".45" transform="rotate(${index * 10} 50 50)"/>`)}
  <circle cx="50" cy="50" r="32.5" fill="#8a0f34"/>
  <circle cx="50" cy="50.6" r="31" fill="url(#pink)"/>
  <path d="M22 44a29 29 0 0 1 52-12c-12-2-34 1-52 12" fill="#fff" opacity=".22"/>
  <g filter="url(#small)"><g transform="translate(50 51) scale(4.6) translate(-10.5 -10.15)">
    <path d="${K}" fill="url(#gold)" stroke="#ffe9a6" stroke-width=".25"/>
  </g></g>
  ${shine(27, 25, 6.5, 2.4, -45)}`;

/**
 * The arms come first so that the body hides their inner ends: 27,61 lies about 24.4 from the
 * body's centre, inside its radius of 25.5. Scarf, hat and face follow on top.
 */
const snowman = `
  <g stroke="#7a4a34" stroke-width="3" stroke-linecap="round" fill="none">
    <path d="M27 61 12 50m5 3.500-1-6.500M73 61l15-11m-5 3.500 1-6.500"/></g>
  <circle cx="50" cy="69" r="25.500" fill="url(#snow)" filter="url(#volume)"/>
  <circle cx="50" cy="39" r="18.500" fill="url(#snow)" filter="url(#volume)"/>
  <g filter="url(#small)">
    <path d="M58 53c6 2 8 10 7 21l-9-1c1-8 0-13-4-17z" fill="url(#pink)"/>
    <path d="M32.500 47c9 8 26 8 35 0l2 7c-10 9-29 9-39 0z" fill="url(#pink)"/>
  </g>
  <path d="M56.500 70.500h8.500" stroke="#fff" stroke-width="2" opacity=".7"/>
  <g filter="url(#small)">
    <path d="M37 25 40 8.500c.3-2 1.500-3 3.500-3h14c2 0 3.200 1 3.500 3L64 25z" fill="url(#plum)"/>
    <path d="M37.700 20.500h25.500l.8 5H37z" fill="url(#pink)"/>
    <rect x="29" y="23.500" width="43" height="5.500" rx="2.700" fill="url(#plum)"/>
  </g>
  <g fill="#2a1430"><circle cx="43" cy="36.500" r="2.600"/><circle cx="57" cy="36.500" r="2.600"/>
    <circle cx="47" cy="68" r="2.300"/><circle cx="47" cy="78" r="2.300"/></g>
  <g fill="#fff"><circle cx="42.300" cy="35.600" r=".8"/><circle cx="56.300" cy="35.600" r=".8"/></g>
  <path d="M49 40.500c5-1.500 12 .8 15 3.200-5 1.600-11.500 2.300-15 1.300z" fill="url(#orange)" filter="url(#small)"/>
  <g fill="#ff7d95" opacity=".5"><circle cx="38.500" cy="43" r="3"/></g>`;

/**
 * Both arguments are gradient ids from DEFINITIONS, and an id that is not there would leave its
 * parts unpainted. The patch colours the toe, the heel and the two stripes, while the cuff stays
 * the same for every sock.
 */
const sock = (fill: string, patch: string) => `
  <path d="M34 24h26v33c0 5 3 7 9 11 8 5 9 11 6 16-3 6-11 7-18 3L38 76c-4-2-5-5-5-10z" fill="url(#${fill})" filter="url(#volume)"/>
  <g fill="url(#${patch})"><path d="M33.200 60c6-1.500 11 2 12 7 .7 4-1 8-4.500 10.500L38 76c-4-2-5-5-5-10z"/>
    <path d="M64.500 88.800c-1.500-6.500 2-13.500 8.300-18 4.200 4 4.700 8.900 2.200 13.200-2 4-6 5.600-10.500 4.800"/></g>
  <g fill="none" stroke="url(#${patch})" stroke-width="4"><path d="M34 41.500h26M34 50h26"/></g>
  <rect x="29.500" y="13" width="35" height="15.500" rx="7.700" fill="url(#snow)" filter="url(#small)"/>`;

/**
 * The green sock leans to the right and is drawn first, so the pink one lies over it where they
 * meet.
 */
const socks = `
  <g transform="rotate(13 50 50) translate(13 -1) scale(.9)">${sock('green', 'gold')}</g>
  <g transform="rotate(-5 50 50) translate(-12 7) scale(.95)">${sock('pink', 'snow')}</g>`;

/**
 * The lid reaches down to 50 and covers the top of the box, which begins at 47. Of the dark band
 * from 47 to 54 only the last four units show, as the lid's shadow. The knot comes after both
 * loops of the bow to hide where they join.
 */
const present = `
  <path d="M16 47h68v36c0 4-2.500 6.500-6.500 6.500h-55c-4 0-6.500-2.500-6.500-6.500z" fill="url(#pink)" filter="url(#volume)"/>
  <path d="M16 47h68v7H16z" fill="#5c0a26" opacity=".35"/>
  <rect x="42" y="46" width="16" height="43.500" fill="url(#gold)"/>
  <rect x="11" y="33" width="78" height="17" rx="4.500" fill="url(#pinkLight)" filter="url(#volume)"/>
  <rect x="41" y="33" width="18" height="17" fill="url(#gold)" filter="url(#small)"/>
  <g filter="url(#volume)"><path d="M49 32C40 33 22 32 21 22c-.8-8 9-12 17-6 6 4.500 10 11 11 16" fill="url(#gold)"/>
    <path d="M51 32c9 1 27 0 28-10 .8-8-9-12-17-6-6 4.500-10 11-11 16" fill="url(#gold)"/></g>
  <g fill="#9c5410" opacity=".5"><path d="M44 29c-6 0-15-1-15.500-6.500-.4-4 4-5.500 8-2.700 4 2.700 6.500 6 7.500 9.200M56 29c6 0 15-1 15.500-6.500.4-4-4-5.500-8-2.700-4 2.700-6.500 6-7.500 9.200"/></g>
  <rect x="43.500" y="23.500" width="13" height="12" rx="4.500" fill="url(#gold)" filter="url(#small)"/>
  ${[
    [26, 63],
    [33, 78],
    [68, 61],
    [75, 76],
  ]
    .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="2.600" fill="#ffd3dc" opacity=".75"/>`)
    .join('')}`;

/**
 * One layer of branches, symmetrical about x = 50, where width is half of the lower edge.
 */
const tier = (top: number, bottom: number, width: number) => {
  const left = 50 - width;
  // Four scallops span the hem. For tier(36, 80, 35) the left end is 15 and each step 17.5, so the
  // hem ends at 15 + 4 × 17.5 = 85, the mirror image of 15.
  const step = (width * 2) / 4;
  const hem = times(4, () => `q${step / 2} 7 ${step} 0`);
  // The right side repeats the left one mirrored: a control point at left + 9 becomes 100 - (left
  // + 9), which is 91 - left, and 46 becomes 54.
  return `<path d="M50 ${top}C46 ${top + 12} ${left + 9} ${bottom - 8} ${left} ${bottom}${hem}C${
    91 - left
  } ${bottom - 8} 54 ${top + 12} 50 ${top}" fill="url(#green)" filter="url(#volume)"/>`;
};

/**
 * Centre and gradient id of each bauble. They are painted after all the tiers, so none is hidden
 * by a branch.
 */
const BAUBLES = [
  [41, 38, 'pink'],
  [57, 43, 'gold'],
  [34, 57, 'gold'],
  [50, 57, 'pink'],
  [65, 61, 'snow'],
  [28, 76, 'pink'],
  [43, 77, 'snow'],
  [58, 78, 'gold'],
  [72, 76, 'pink'],
] as const;

/**
 * The tiers go from the lowest to the highest, each overlapping the top of the one before. The
 * light spot on a bauble sits up and to the left, matching the light in the gradients.
 */
const tree = `
  <rect x="43.500" y="78" width="13" height="15" rx="2.500" fill="url(#wood)" filter="url(#small)"/>
  ${tier(36, 80, 35)}${tier(23, 61, 28)}${tier(10, 42, 20)}
  ${BAUBLES.map(
    ([x, y, fill]) =>
      `<circle cx="${x}" cy="${y}" r="3.900" fill="url(#${fill})" filter="url(#small)"/><circle cx="${x - 1.2}" cy="${y - 1.4}" r="1" fill="#fff" opacity=".9"/>`,
  ).join('')}
  ${star(50, 13, 10.5)}`;

/**
 * The circles carry no fill of their own and take it from the group in santa. Sharing that group
 * also gives beard and curls one common outline and shadow. The list mirrors itself about x = 50:
 * 24 and 76, 27 and 73, 36 and 64.
 */
const beardCurls = [
  [24, 60, 9],
  [27, 72, 10],
  [36, 82, 10.5],
  [50, 86, 11],
  [64, 82, 10.5],
  [73, 72, 10],
  [76, 60, 9],
]
  .map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}"/>`)
  .join('');

/**
 * The beard lies at the back and the face covers its upper part. The hat's brim then hides the
 * edge between hat and forehead, and the moustache and nose come last.
 */
const santa = `
  <g fill="url(#snow)" filter="url(#volume)"><path d="M20 52h60c1 22-10 42-30 42S19 74 20 52"/>${beardCurls}</g>
  <path d="M27 40h46v15c0 13-10 20-23 20S27 68 27 55z" fill="url(#skin)"/>
  <g fill="#ff6f86" opacity=".55"><circle cx="33.500" cy="57" r="5"/><circle cx="66.500" cy="57" r="5"/></g>
  <g filter="url(#volume)"><path d="M20 40C20 17 36 5 54 6c17 1 30 12 35 30 1 4-1 7-4 8l-5-9c-2-3-5-4-7-4l5 9z" fill="url(#pink)"/></g>
  <path d="M74 30c-6-10-16-15-26-16" stroke="#7d0c2c" stroke-width="2.500" stroke-linecap="round" opacity=".45" fill="none"/>
  <circle cx="87" cy="46" r="7.800" fill="url(#snow)" filter="url(#volume)"/>
  <rect x="16" y="33" width="66" height="14" rx="7" fill="url(#snow)" filter="url(#volume)"/>
  <g fill="#2a1430"><circle cx="41" cy="53.500" r="3"/><circle cx="59" cy="53.500" r="3"/></g>
  <g fill="#fff"><circle cx="40" cy="52.400" r="1"/><circle cx="58" cy="52.400" r="1"/></g>
  <path d="M46 73c2.500 3 5.500 3 8 0z" fill="#8a1230"/>
  <g fill="url(#snow)" filter="url(#small)"><path d="M50 65c-6-4-12-2-16 2-3 3-7 3-9 1 2 8 18 11 25 4 7 7 23 4 25-4-2 2-6 2-9-1-4-4-10-6-16-2"/></g>
  <circle cx="50" cy="61" r="5" fill="url(#nose)" filter="url(#small)"/>`;

/** What the reels show, in the order of the result tiers. */
export const SYMBOLS = { kep: coin, snowman, socks, present, tree, santa };

/**
 * The leaf is drawn along the x axis from the origin, then turned and moved to its stem near the
 * middle of the 116 wide grid. For leaf(4, 42, 14) the stem is at 72 and the tip at about 114, so
 * a longer leaf there would be cut off. The vein stops 4 units before the tip.
 */
const leaf = (turn: number, length: number, x = 0) =>
  `<g transform="translate(${58 + x} 17) rotate(${turn})"><path d="${ribbon(
    [
      [2, 0],
      [length * 0.3, -5],
      [length * 0.7, -4],
      [length, 1],
    ],
    12,
    { root: 0.1 },
  )}" fill="url(#green)" filter="url(#small)"/><path d="M4 0Q${length * 0.5} -5 ${length - 4} 0" stroke="#c9f2bb" stroke-width=".7" opacity=".6" fill="none"/></g>`;

/**
 * Returns the part and a copy reflected by x → 116 - x, so a stem at 72 gets its twin at 44. The
 * 116 must equal the width of the grid.
 */
const mirrored = (part: string) => `${part}<g transform="matrix(-1 0 0 1 116 0)">${part}</g>`;

function mistletoe(): string {
  const random = randomFrom('berries');
  // The berries stand in mirrored places, such as 33 and 83, but are placed singly: through
  // mirrored both of a pair would have the same radius.
  const berry = (x: number, y: number) =>
    `<circle cx="${x}" cy="${y}" r="${between(random, 2.9, 3.5)}" fill="url(#snow)" filter="url(#small)"/>`;
  return `
    ${mirrored(`${leaf(-14, 34, 14)}${leaf(22, 30, 15)}${leaf(4, 42, 14)}${leaf(-30, 24, 4)}${leaf(38, 23, 4)}`)}
    <g filter="url(#small)"><path d="M56 19 46 34l7-1.500 3 2.500 4-15zM60 19l10 15-7-1.500-3 2.500-4-15z" fill="url(#pink)"/></g>
    <g filter="url(#small)"><path d="M57 18C50 20 38 19 38 11c0-6 7-7 12-3 4 3 6 7 7 10M59 18c7 2 19 1 19-7 0-6-7-7-12-3-4 3-6 7-7 10" fill="url(#pink)"/>
      <circle cx="58" cy="17" r="4.600" fill="url(#gold)"/></g>
    ${berry(33, 24)}${berry(27.5, 19)}${berry(83, 24)}${berry(88.5, 19)}${berry(84, 13)}${berry(32, 13)}`;
}

/** Above the title of the slot machine. */
export const MISTLETOE = mistletoe();

/**
 * The ids must be unique within this list but may recur in the wheel's, because a drawing receives
 * just one of the two sets.
 */
export const DEFINITIONS = [
  gold('gold'),
  solid('pink', '#ff7a93', '#fb3458', '#a80f3a'),
  solid('pinkLight', '#ff9db0', '#ff4b6c', '#c41a48'),
  solid('plum', '#6d3a72', '#43204e', '#24102e'),
  solid('snow', '#ffffff', '#f1ecfa', '#b9aed6'),
  solid('green', '#5fd08c', '#1c9a63', '#0a5446'),
  solid('orange', '#ffc061', '#ff8a2b', '#d9561a'),
  solid('wood', '#a8664a', '#7a4234', '#4a2426'),
  solid('skin', '#ffe2cd', '#ffc9ac', '#ee9c86'),
  solid('nose', '#ffb0a6', '#f97d76', '#d84e56'),
].join('');
