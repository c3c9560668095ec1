/*
 * Chooses the shape of a face and draws its outline and features as SVG. faceOf draws the shape
 * from a generator seeded by the look, so the functions that ask for it separately agree without
 * passing it around. headOutline gives the contour, and features puts together cheeks, folds,
 * nose, mouth and eyes for a given turn and state of the eyelids. Coordinates start between the
 * eyes: y = 0 is the eye line, negative y is up, and a positive turn moves things to the viewer's
 * right.
 */
import type { Face, Look, Mood } from './pictureRecords';
import { HAIR, SKIN } from './palette';
import { darker, lighter, mix, randomFrom, round, times } from './svg';

/** What moves in a video; a picture holds it still. */
export interface Motion {
  /** 1 is open, 0 is shut. */
  eyesOpen: number;
  /** Sideways, in head units. */
  sway: number;
  /** How much further than in the picture the head is turned. */
  turn: number;
}

/**
 * Meant for scale factors, where hundredths still show: 0.9184 becomes 0.92.
 */
const round2 = (value: number) => Math.round(value * 100) / 100;

export const STILL: Motion = { eyesOpen: 1, sway: 0, turn: 0 };

/**
 * One list of choices for each part of a face; naming a value twice doubles its chance.
 */
type Chance = { [Part in keyof Face]: readonly Face[Part][] };

const ANYONE = {
  eyes: ['almond', 'round', 'narrow', 'hooded', 'drooping', 'upturned'],
  nose: ['button', 'straight', 'hooked', 'broad', 'long', 'upturned'],
  mouth: ['even', 'full', 'thin', 'wide', 'small'],
} as const;
/**
 * Oval stands twice in the list and so comes up in two of five draws.
 */
const WOMEN: Chance = {
  ...ANYONE,
  head: ['oval', 'round', 'heart', 'long', 'oval'],
  brows: ['soft', 'arched', 'straight'],
};
/**
 * The narrower choice of mouths has to follow the spread, or the general list would replace it.
 */
const MEN: Chance = {
  ...ANYONE,
  head: ['square', 'long', 'oval', 'gaunt', 'round'],
  brows: ['straight', 'angled', 'soft'],
  mouth: ['even', 'thin', 'wide'],
};

/**
 * A stated sex decides. Without one the build does, with slight and soft read as a woman.
 */
const isWoman = ({ build, sex }: Look) =>
  sex ? sex === 'woman' : build === 'slight' || build === 'soft';

/**
 * Gives the same face for the same look on each call, because the generator is made afresh from
 * the seed. The parts are drawn in the order written, so reordering them or changing the length of
 * a list gives existing seeds other faces. Parts set in look.face are spread last and win over
 * chance.
 */
export function faceOf(look: Look): Face {
  const { eyes, hair, skin, build } = look;
  // Looks without a seed get one from their own traits, so they too stay the same from one drawing
  // to the next.
  const random = randomFrom(look.seed ?? `${eyes}${hair.colour}${skin}${build}`);
  const chance = isWoman(look) ? WOMEN : MEN;
  const one = <T>(options: readonly T[]): T => options[Math.floor(random() * options.length)] as T;
  // Both branches for the head use one draw, so the build does not disturb the parts after it. The
  // pear shape is reachable by chance for a stout build alone.
  return {
    head: build === 'stout' ? one(['round', 'pear']) : one(chance.head),
    eyes: one(chance.eyes),
    brows: one(chance.brows),
    nose: one(chance.nose),
    mouth: one(chance.mouth),
    ...look.face,
  };
}

/**
 * Half widths at four heights, then the distance from the eye line down to the tip of the chin.
 */
interface Head {
  temple: number;
  cheek: number;
  jaw: number;
  chin: number;
  length: number;
}

const HEADS: Record<Face['head'], Head> = {
  oval: { temple: 98, cheek: 99, jaw: 76, chin: 28, length: 136 },
  round: { temple: 103, cheek: 110, jaw: 89, chin: 34, length: 130 },
  square: { temple: 101, cheek: 103, jaw: 90, chin: 46, length: 145 },
  long: { temple: 92, cheek: 90, jaw: 74, chin: 34, length: 160 },
  heart: { temple: 107, cheek: 104, jaw: 66, chin: 17, length: 132 },
  gaunt: { temple: 97, cheek: 97, jaw: 66, chin: 34, length: 152 },
  pear: { temple: 96, cheek: 109, jaw: 99, chin: 46, length: 140 },
};

/**
 * Other drawings, such as beards and mouths, take their measures from here so that they fit the
 * outline.
 */
export const headOf = (look: Look) => HEADS[faceOf(look).head];

/** The head's outline; the eyes stand on y = 0. `turn` is -1 to 1, to the viewer's right. */
export function headOutline(look: Look, turn = 0): string {
  const { temple, cheek, jaw, chin, length } = headOf(look);
  // The chin swings further than the jaw when the head turns, which gives the impression of depth.
  const tip = turn * 22;
  // Works out one side's points, with side -1 giving negative x. For an oval head at turn 0.5 the
  // right chin point is 28 + 11 = 39 and the left -28 + 11 = -17, while the right cheek draws in
  // from 99 to 94.5.
  const half = (side: 1 | -1) => {
    // Zero on the side that comes nearer, so foreshortening affects just the side turned away.
    const away = Math.max(0, side * turn);
    const x = (value: number, shift = 0) => round(side * value + turn * shift);
    return {
      temple: x(temple - away * 5),
      socket: x(Math.min(temple, cheek) - away * 13),
      bone: x(cheek - away * 9),
      above: x(jaw - away * 8 + (cheek - jaw) * 0.36, 7),
      jaw: x(jaw - away * 8, 9),
      below: x(jaw - away * 8 - (cheek - jaw) * 0.4 - 3, 11),
      chin: x(chin, 22),
    };
  };
  const [left, right] = [half(-1), half(1)];
  // The jaw corner lies at a fixed share of the length: about y = 73 for an oval head of 136. The
  // control points above and below it shape the bend.
  const corner = length * 0.54;
  const [high, low] = [round(corner - 24), round(corner + (length - corner) * 0.42)];
  // Goes down the left side to the chin, up the right and over the skull. The crown stays at y =
  // -168 whatever the head, so hair and hats need no fitting in height.
  return `M${left.temple},-44C${left.temple},-20 ${left.socket},-8 ${left.bone},18C${left.bone},34 ${left.above},${high} ${left.jaw},${round(corner)}
    C${left.below},${low} ${left.chin},${length} ${round(tip)},${length}C${right.chin},${length} ${right.below},${low} ${right.jaw},${round(corner)}
    C${right.above},${high} ${right.bone},34 ${right.bone},18C${right.socket},-8 ${right.temple},-20 ${right.temple},-44
    C${right.temple},-124 62,-168 0,-168C-62,-168 ${left.temple},-124 ${left.temple},-44Z`;
}

/** Heights of the lids and the outer corner, and how wide the eye is. */
const EYES: Record<Face['eyes'], { top: number; bottom: number; corner: number; width: number }> = {
  almond: { top: -20, bottom: 13, corner: -6, width: 1.04 },
  round: { top: -26, bottom: 18, corner: -1, width: 0.98 },
  narrow: { top: -12, bottom: 10, corner: -7, width: 1.06 },
  hooded: { top: -14, bottom: 13, corner: -2, width: 1.02 },
  drooping: { top: -19, bottom: 15, corner: 6, width: 1.02 },
  upturned: { top: -18, bottom: 12, corner: -13, width: 1.06 },
};

/**
 * Draws a right eye around its own centre; features mirrors it for the left and hands over a turn
 * with the matching sign. The id names a clip path and must differ for each eye in the document.
 */
function eye(look: Look, motion: Motion, turn: number, id: string): string {
  const tones = SKIN[look.skin];
  const woman = isWoman(look);
  const { eyes } = faceOf(look);
  const { top: lid, bottom, corner } = EYES[eyes];
  const hairy = darker(HAIR[look.hair.colour].dark, 0.55);
  const lash =
    look.skin === 'ghost' ? '#2e5877' : woman ? hairy : mix(tones.shade, '#1a0f18', 0.72);
  // A grin or a lid nearly shut is drawn as one line and returns early. The grin's control point
  // at -27.2 bends it upwards, and that of a blink at 14.4 lets it sag.
  if (look.mood === 'grin' || motion.eyesOpen < 0.2) {
    const arch = look.mood === 'grin' ? -17 : 9;
    return `<path d="M-26,3Q2,${arch * 1.6} 29,${corner / 2}" fill="none" stroke="${lash}" stroke-width="${woman ? 6 : 5}" stroke-linecap="round"/>
      ${woman ? `<path d="M27,${corner / 2}l9,-6" stroke="${lash}" stroke-width="3.5" stroke-linecap="round"/>` : ''}
      <path d="M-18,16Q4,21 22,13" fill="none" stroke="${tones.shade}" stroke-width="2.5" opacity=".5" stroke-linecap="round"/>`;
  }
  // Positive values lower the upper lid and negative ones raise it. Grin needs no entry because it
  // has returned above.
  const mood = { stern: 4, smirk: 3, wonder: -5, calm: 1, smile: 0, shy: 1 }[look.mood];
  // Scaling the lid's height by eyesOpen brings it towards the eye line as the eye closes. A calm
  // almond eye has -20 + 1 = -19 when open and about half that at 0.5.
  const top = round((lid + mood) * motion.eyesOpen);
  // Serves both as the fill and as the clip, so the lids cut off the iris just where the white
  // ends.
  const white = `M-27,6C-19,${top + 3} 7,${top - 6} 29,${corner}C23,${bottom - 1} -10,${bottom + 4} -27,6Z`;
  const glowing = look.skin === 'android';
  const upper = `M-28,7C-20,${top + 2} 6,${top - 8} 30,${corner}`;
  const crease = eyes === 'hooded' ? 3 : 9;
  // Inside the clip lie the iris, which slides with the turn, and the shadow of the lid. The
  // highlights, lashes and creases come after the clipped group because they may cross the edge of
  // the eye.
  return `<clipPath id="${id}"><path d="${white}"/></clipPath>
    <path d="${white}" fill="${glowing ? '#cfdcff' : '#fbf6f3'}"/>
    <g clip-path="url(#${id})">
      <g transform="translate(${round(turn * 7 + 1)},${eyes === 'round' ? -3 : -2})">
        <circle r="15.5" fill="${darker(look.eyes, 0.62)}"/><circle r="13.6" fill="${look.eyes}"/>
        <ellipse cy="6" rx="10" ry="7" fill="${lighter(look.eyes, 0.5)}" opacity=".75"/>
        <circle r="6.8" fill="${glowing ? '#eaffff' : '#120c18'}"/>
      </g>
      <path d="${upper}L32,${corner + 8}C8,${top + 4} -18,${top + 12} -30,13Z" fill="#2a1633" opacity=".35"/>
    </g>
    <circle cx="${round(turn * 7 - 4)}" cy="-8" r="4.2" fill="#fff"/><circle cx="${round(turn * 7 + 7)}" cy="4" r="2" fill="#fff" opacity=".8"/>
    ${
      woman
        ? `<path d="M-29,8C-22,${top + 1} 5,${top - 12} 38,${corner - 7}C14,${top + 1} -17,${top + 4} -29,8Z" fill="${lash}"/>`
        : `<path d="${upper}" fill="none" stroke="${lash}" stroke-width="4.4" stroke-linecap="round"/>`
    }
    <path d="M-14,${bottom + 1}Q8,${bottom + 4} 24,${corner + 8}" fill="none" stroke="${mix(tones.shade, lash, 0.3)}" stroke-width="1.8" opacity=".55" stroke-linecap="round"/>
    <path d="M-21,${top - crease / 2}Q4,${top - crease - 9} 32,${corner - crease}" fill="none" stroke="${tones.shade}" stroke-width="${eyes === 'hooded' ? 6 : 2.6}" opacity=".65" stroke-linecap="round"/>`;
}

/**
 * Lean is a rotation in degrees and lift a shift in height, where negative means up. On the right
 * side a negative lean drops the inner end of the brow, as in a stern look; the mirrored group
 * does the same on the left.
 */
const BROW_LEAN: Record<Mood, [lean: number, lift: number]> = {
  smile: [2, -1],
  smirk: [-5, 1],
  grin: [4, -6],
  calm: [-1, 0],
  stern: [-10, 5],
  wonder: [7, -8],
  shy: [9, -2],
};

/** Heights of the inner end, the arch and the outer end. */
const BROWS: Record<Face['brows'], [inner: number, arch: number, outer: number]> = {
  soft: [-32, -44, -31],
  straight: [-34, -38, -35],
  arched: [-30, -54, -30],
  angled: [-26, -44, -41],
};

function brow(look: Look, side: number): string {
  const [lean, lift] = BROW_LEAN[look.mood];
  const [inner, arch, outer] = BROWS[faceOf(look).brows];
  const woman = isWoman(look);
  // Thickness in head units; an explicit look.brows takes precedence over the default by sex.
  const weight = { thin: 6, full: 11, bushy: 18 }[look.brows ?? (woman ? 'thin' : 'full')];
  // A smirk raises the right brow alone, by 8 units, and turns its lean around, so -5 becomes 5 on
  // that side.
  const raised = look.mood === 'smirk' && side > 0 ? -8 : 0;
  const hair = HAIR[look.hair.colour];
  const colour = look.hair.style === 'bald' ? hair.base : mix(hair.dark, hair.base, 0.35);
  // The transform rotates first and shifts afterwards, so lift stays vertical whatever the lean.
  return `<path transform="translate(0,${lift + raised + (woman ? -4 : 2)}) rotate(${raised ? -lean : lean})" fill="${colour}" opacity=".93"
    d="M-28,${inner + weight / 2}C-29,${inner - weight / 2} 2,${arch - weight / 2} 37,${outer}C10,${arch + weight * 0.7} -8,${arch + 6 + weight * 0.6} -28,${inner + weight / 2}Z"/>`;
}

/** Half the width at the nostrils, where the nose ends, its bump, its tip, and how far nostrils show. */
const NOSES: Record<
  Face['nose'],
  { w: number; end: number; bump: number; tip: number; open: number }
> = {
  button: { w: 12, end: 42, bump: -3, tip: 8, open: 0.5 },
  straight: { w: 14, end: 48, bump: 1, tip: 7, open: 0.35 },
  hooked: { w: 15, end: 52, bump: 9, tip: 8, open: 0.15 },
  broad: { w: 23, end: 48, bump: 0, tip: 12, open: 0.6 },
  long: { w: 14, end: 58, bump: 3, tip: 8, open: 0.25 },
  upturned: { w: 14, end: 41, bump: -5, tip: 9, open: 1 },
};

/**
 * Drawn as if turned to the right and flipped by way for the other direction, which is why the
 * shapes inside use the size of the turn without its sign.
 */
function nose(look: Look, turn: number): string {
  const { shade, light } = SKIN[look.skin];
  const kind = NOSES[faceOf(look).nose];
  const grown = isWoman(look) ? 0.92 : 1.12;
  // Sex changes the width alone: a straight nose is 14 * 1.12 = 15.68 to a side on a man, and ends
  // at 48 on anyone.
  const [w, end, tip] = [kind.w * grown, kind.end, kind.tip];
  const way = turn < 0 ? -1 : 1;
  // The bump bends the ridge outwards or inwards: facing front, a hooked nose has 6 + 7.2 = 13.2
  // and an upturned one 2.
  const ridge = 6 + kind.bump * 0.8 + Math.abs(turn) * 5;
  const line = mix(shade, '#2a0f1c', 0.32);
  const far = round(w + Math.abs(turn) * 4);
  // The line along the ridge grows stronger with the turn and with a raised bump, up to 0.75.
  // Facing front, a hooked nose has 0.46 and a button nose 0.1.
  return `<g transform="translate(${round(turn * 27)},0) scale(${way},1)">
    <path d="M5,-16C${ridge},0 ${ridge},${end - 30} ${far},${end - 8}C${far + 2},${end + 2} 6,${end + 5} 0,${end + 3}C7,${end - 14} 3,8 5,-16Z" fill="${shade}" opacity=".38"/>
    <path d="M6,-14C${ridge + 1},2 ${ridge + 1},${end - 30} ${round(tip + Math.abs(turn) * 9)},${end - 12}" fill="none" stroke="${line}" stroke-width="2.8" stroke-linecap="round" opacity="${round(Math.min(0.75, 0.1 + Math.abs(turn) + Math.max(0, kind.bump) * 0.04))}"/>
    <path d="M${round(-w)},${end - 10}Q${round(-w - 4)},${end + 3} ${round(-w + 8)},${end + 1}M${far},${end - 10}Q${far + 4},${end + 3} ${far - 7},${end + 1}M${-tip},${end + 2}Q0,${end + 8 - kind.open * 4} ${tip},${end + 2}" fill="none" stroke="${line}" stroke-width="3" stroke-linecap="round" opacity=".72"/>
    <g fill="${darker(shade, 0.55)}" opacity="${kind.open * 0.7}"><ellipse cx="${round(-w * 0.5)}" cy="${end}" rx="4" ry="2.6"/><ellipse cx="${round(w * 0.5)}" cy="${end}" rx="4" ry="2.6"/></g>
    <ellipse cx="-1" cy="${end - 13}" rx="${tip * 0.7}" ry="${tip * 0.8}" fill="${light}" opacity=".6"/><path d="M0,-6V${end - 26}" stroke="${light}" stroke-width="5" stroke-linecap="round" opacity=".28"/>
  </g>`;
}

/**
 * Factors on the width set by the mood and on the thickness of the lips.
 */
const MOUTHS: Record<Face['mouth'], { width: number; lips: number }> = {
  even: { width: 1, lips: 1 },
  full: { width: 1, lips: 1.5 },
  thin: { width: 1.06, lips: 0.5 },
  wide: { width: 1.3, lips: 0.9 },
  small: { width: 0.78, lips: 1.15 },
};

function mouth(look: Look, turn: number): string {
  const tones = SKIN[look.skin];
  const woman = isWoman(look);
  const { width: wide, lips: fullness } = MOUTHS[faceOf(look).mouth];
  // Age and sex thin the lips together: full lips on an old man come to 1.5 * 0.6 * 0.8 = 0.72.
  const thick = fullness * (look.age === 'old' ? 0.6 : 1) * (woman ? 1 : 0.8);
  const lips = look.lips ?? mix(tones.base, tones.lips, woman ? 0.8 : 0.26);
  const line = mix(darker(tones.lips, 0.5), tones.shade, woman ? 0 : 0.3);
  const { length } = headOf(look);
  // The height follows the head's length, which keeps the mouth between nose and chin: 86.8 for an
  // oval head, 94 for a long one. At a full turn the mouth is 12 per cent narrower.
  const at = `translate(${round(turn * 23)},${round(46 + length * 0.3)}) scale(${round2(1 - Math.abs(turn) * 0.12)},1)`;
  const fangs = look.extras?.includes('fangs')
    ? '<path d="M-15,-1l3.5,10l4.5,-8zM15,-1l-3.5,10l-4.5,-8z" fill="#fff"/>'
    : '';
  // Open mouths have teeth and a dark inside, so they return here, and the tables below need no
  // entry for these moods.
  if (look.mood === 'grin' || look.mood === 'wonder') {
    const [width, depth] = look.mood === 'grin' ? [33 * wide, 25] : [15 * wide, 16];
    const shape = `M${-width},-5Q0,4 ${width},-5C${width * 0.8},${depth} ${-width * 0.8},${depth} ${-width},-5Z`;
    return `<g transform="${at}"><path d="${shape}" fill="#5b1a26" stroke="${woman ? lips : line}" stroke-width="${woman ? 2.5 + thick * 3 : 2.5}" stroke-linejoin="round"/>
      <path d="M${-width + 4},-3Q0,5 ${width - 4},-3L${width - 9},5Q0,11 ${-width + 9},5Z" fill="#fffaf5"/>
      <path d="M${-width - 6},-9l5,6M${width + 6},-9l-5,6" stroke="${tones.shade}" stroke-width="3" stroke-linecap="round" opacity=".6"/></g>`;
  }
  // The corners sit at minus half the curve, so a smile lifts them by 4.5 and a stern mouth, with
  // -3, lowers them by 1.5.
  const curve = { smile: 9, smirk: 6, calm: 2, stern: -3, shy: 6 }[look.mood];
  const width = { smile: 30, smirk: 27, calm: 25, stern: 26, shy: 21 }[look.mood] * wide;
  // Raises the right corner alone, which makes a smirk lopsided: the left is at -3 and the right
  // at -11.
  const right = look.mood === 'smirk' ? -8 : 0;
  const [left, end] = [-curve / 2, -curve / 2 + right];
  // Upper lip, lower lip and shine are painted before the line between the lips, which covers the
  // seam where the two shapes meet.
  return `<g transform="${at}">
    <path d="M${-width},${left}C-14,${-3 - 6 * thick} -6,${-3 - 6 * thick} 0,${-2 - 4 * thick}C6,${-3 - 6 * thick} 14,${-3 - 6 * thick} ${width},${end}Q0,${curve + 3} ${-width},${left}Z" fill="${lips}"/>
    <path d="M${-width + 4},${left + 1}Q0,${curve + 5 + 18 * thick} ${width - 4},${end + 1}Q0,${curve + 3} ${-width + 4},${left + 1}Z" fill="${lighter(lips, 0.13)}"/>
    ${woman ? `<ellipse cx="-3" cy="${curve + 3 + thick}" rx="8" ry="2.2" fill="#fff" opacity=".28"/>` : ''}
    <path d="M${-width - 2},${left - 1}Q0,${curve + 4} ${width + 2},${end - 1}" fill="none" stroke="${line}" stroke-width="3.2" stroke-linecap="round"/>
    ${fangs}<path d="M-9,${round(curve + 12 + 8 * thick)}Q0,${round(curve + 16 + 8 * thick)} 9,${round(curve + 12 + 8 * thick)}" fill="none" stroke="${tones.shade}" stroke-width="3" stroke-linecap="round" opacity=".4"/>
  </g>`;
}

/**
 * An unstated age counts as adult and gives no lines. Any other gets the folds by the mouth and
 * under the eyes, and old age adds the forehead, the corners of the eyes and the cheeks.
 */
function lines(look: Look): string {
  if (!look.age || look.age === 'adult') return '';
  const old = look.age === 'old';
  const marks = [
    'M-40,58Q-50,74 -44,92',
    'M40,58Q50,74 44,92',
    'M-77,14Q-70,22 -60,23',
    'M77,14Q70,22 60,23',
  ];
  if (old)
    marks.push(
      'M-52,-78Q0,-88 52,-78',
      'M-40,-94Q0,-102 40,-94',
      'M-88,-2l-11,-6M-89,5l-12,1M88,-2l11,-6M89,5l12,1',
      'M-66,28Q-52,36 -32,29M66,28Q52,36 32,29',
    );
  return `<path d="${marks.join('')}" fill="none" stroke="${SKIN[look.skin].shade}" stroke-width="3" stroke-linecap="round" opacity="${old ? 0.6 : 0.38}"/>`;
}

function marks(look: Look): string {
  const { shade } = SKIN[look.skin];
  // Seeding with the eye colour keeps the freckles in place when the same look is drawn again; a
  // shared generator would scatter them anew.
  const random = randomFrom(look.eyes);
  const parts: string[] = [];
  for (const extra of look.extras ?? []) {
    if (extra === 'freckles')
      parts.push(
        times(30, (index) => {
          // Odd and even freckles go to opposite sides, between 14 and 76 units from the middle,
          // which leaves the bridge of the nose free.
          const x = (index % 2 ? 1 : -1) * (14 + random() * 62);
          return `<circle cx="${round(x)}" cy="${round(24 + random() * 26)}" r="${round(1.3 + random() * 1.5)}" fill="${mix(shade, '#8a3d1e', 0.4)}" opacity=".6"/>`;
        }),
      );
    if (extra === 'scar')
      parts.push(`<path d="M58,-52L66,-24M67,17L73,44" stroke="${lighter(shade, 0.3)}" stroke-width="5" stroke-linecap="round"/>
        <path d="M61,-52L69,-24M70,17L76,44" stroke="${shade}" stroke-width="2" stroke-linecap="round"/>`);
    if (extra === 'beautyMark')
      parts.push(`<circle cx="36" cy="66" r="3" fill="${darker(shade, 0.55)}"/>`);
    if (extra === 'seams')
      parts.push(`<g fill="none" stroke-linecap="round"><path d="M-101,18L-66,36L-60,74L-34,112M101,18L66,36L60,74L34,112M0,-160L0,-92M-30,-92L30,-92" stroke="#7d84b4" stroke-width="3"/>
        <path d="M-66,36L-60,74M66,36L60,74M-14,-92L14,-92" stroke="#7ff2ff" stroke-width="4"/></g><circle cy="-74" r="6" fill="#c9fbff"/><circle cy="-74" r="14" fill="#7ff2ff" opacity=".35"/>`);
  }
  return parts.join('');
}

/** Hollows, folds and bones that go with a head. */
function relief(look: Look, turn: number): string {
  const { shade } = SKIN[look.skin];
  const { head } = faceOf(look);
  const { jaw, length } = headOf(look);
  // Moves less than the mouth or the nose, since these folds lie further back on the head.
  const x = turn * 14;
  const hollow =
    head === 'gaunt' || (head === 'long' && !isWoman(look))
      ? `<path d="M${x - 92},26Q${x - 66},52 ${x - 50},96Q${x - 84},84 ${x - 92},26ZM${x + 92},26Q${x + 66},52 ${x + 50},96Q${x + 84},84 ${x + 92},26Z" fill="${shade}" opacity=".42" filter="url(#soft6)"/>`
      : '';
  // A second chin just above the tip, as wide as the jaw, for a stout build or a pear-shaped head.
  const second =
    look.build === 'stout' || head === 'pear'
      ? `<path d="M${x - jaw * 0.5},${length - 15}Q${x},${length - 2} ${x + jaw * 0.5},${length - 15}" fill="none" stroke="${shade}" stroke-width="5" opacity=".45" stroke-linecap="round" filter="url(#soft3)"/>`
      : '';
  const cleft =
    head === 'square' && !isWoman(look)
      ? `<path d="M${x + 6},${length - 16}v9" stroke="${shade}" stroke-width="4" opacity=".5" stroke-linecap="round"/>`
      : '';
  return hollow + second + cleft;
}

/**
 * Blush and folds lie lowest, then lines and marks, nose and mouth, with the eyes and brows on
 * top. The blurs soft3, soft6 and soft10 must be defined in the document that takes this markup.
 */
export function features(look: Look, motion: Motion, turn: number, id: string): string {
  const { blush } = SKIN[look.skin];
  const rosy = look.mood === 'shy' ? 0.55 : isWoman(look) ? 0.34 : 0.16;
  const { width } = EYES[faceOf(look).eyes];
  // Half the distance between the eyes, fitted to the width of the head.
  const apart = { round: 49, pear: 46, heart: 49, square: 47, oval: 46, gaunt: 45, long: 42 }[
    faceOf(look).head
  ];
  const sides = [-1, 1].map((side) => {
    // Narrows the eye on the far side: at turn 0.5 the right one has 0.88 of its width and the
    // left keeps the whole.
    const squeeze = 1 - Math.max(0, side * turn) * 0.24;
    // Both eyes move with the turn and draw closer together. For an oval head at 0.5 they stand at
    // about -33 and 55.
    const x = turn * 22 + side * apart * (1 - Math.abs(turn) * 0.07);
    const size = look.eyeSize ?? 1;
    // The factor side mirrors the left eye. Multiplying the turn by it as well undoes the
    // mirroring for the iris, so both eyes look the same way.
    return `<g transform="translate(${round(x)},0) scale(${round2(side * squeeze * width * size)},${round2(1.04 * size)})">
      ${eye(look, motion, turn * side, `${id}e${side}`)}${brow(look, side)}</g>`;
  });
  return `<g filter="url(#soft10)" fill="${blush}" opacity="${rosy}"><ellipse cx="${-62 + turn * 14}" cy="42" rx="28" ry="17"/><ellipse cx="${62 + turn * 14}" cy="42" rx="28" ry="17"/>
      <ellipse cx="${turn * 24}" cy="36" rx="13" ry="11" opacity=".6"/></g>
    ${relief(look, turn)}<g transform="translate(${round(turn * 20)},0)">${lines(look)}${marks(look)}</g>${nose(look, turn)}${mouth(look, turn)}${sides.join('')}`;
}
