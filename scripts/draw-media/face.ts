/*
 * Builds the SVG markup of a face from a `Look`: `headOutline` gives the path of the head,
 * `features` everything that lies on it. `features` works out the blush and the place and scale of
 * each part, then joins what the smaller functions return, back to front, so later markup covers
 * earlier. Coordinates are head units with y growing downwards and the eyes on y = 0. Nothing is
 * stored between calls: both exported functions derive the same small traits from the look again,
 * which keeps outline and features in step from frame to frame.
 */
import type { Look, Mood } from '../../server/seed/pictures/pictureRecords';
import { HAIR, SKIN } from './palette';
import { between, darker, lighter, mix, randomFrom, round, times } from './svg';

/** What moves in a video; a picture holds it still. */
export interface Motion {
  /** 1 is open, 0 is shut. */
  eyesOpen: number;
  /** Sideways, in head units. */
  sway: number;
}

/**
 * Two decimals for scale factors near 1, where a coarser step would show: 1.137 becomes 1.14.
 */
const round2 = (value: number) => Math.round(value * 100) / 100;

export const STILL: Motion = { eyesOpen: 1, sway: 0 };

/**
 * Half widths and heights by build: `cheek` is the half width at y = -34, `jaw` at y = 76, `chin`
 * sets how flat the bottom is, and `length` is the y of its lowest point. A slight head is thus
 * 200 units wide at the cheeks before `traitsOf` shifts it.
 */
const JAW = {
  slight: { cheek: 100, jaw: 72, chin: 22, length: 141 },
  soft: { cheek: 105, jaw: 82, chin: 32, length: 138 },
  lean: { cheek: 98, jaw: 74, chin: 24, length: 147 },
  broad: { cheek: 102, jaw: 83, chin: 36, length: 149 },
};

/** Small differences, so that no two people share a face. */
function traitsOf({ eyes, hair, skin, wears }: Look) {
  // Mood and age are left out of the seed, so a person keeps the same traits in another mood. The
  // draws below come from one generator in turn, so a new trait belongs at the end: in the middle
  // it would shift those after it.
  const random = randomFrom(`${eyes}${hair.colour}${skin}${wears.kind === 'gown' ? 'g' : ''}`);
  return {
    width: between(random, -4, 3),
    eyeSize: between(random, 0.98, 1.14),
    eyeSlant: between(random, -5, 4),
    noseLength: between(random, 0.9, 1.1),
    mouthWidth: between(random, 0.88, 1.14),
  };
}

/**
 * Goes by the build alone, and decides the lashes, the blush and, unless the look names them, the
 * brows and lips.
 */
const isFeminine = ({ build }: Look) => build === 'slight' || build === 'soft';

/** The head's outline; the eyes stand on y = 0. */
export function headOutline(look: Look): string {
  const { build } = look;
  const traits = traitsOf(look);
  // `rest` holds just `cheek`, which gets its personal width on the next line; jaw, chin and
  // length stay as the table has them.
  const { jaw, chin, length, ...rest } = JAW[build];
  const cheek = rest.cheek + traits.width;
  // Runs from the left cheek down to the chin, up the right side and over the crown at y = -168. A
  // slight head with a width trait of 2 starts at -102,-34.
  return `M${-cheek},-34C${-cheek - 1},18 ${-jaw - 8},52 ${-jaw},76C${-jaw * 0.84},${length - 32} ${-chin - 8},${length} 0,${length}
    C${chin + 8},${length} ${jaw * 0.84},${length - 32} ${jaw},76C${jaw + 8},52 ${cheek + 1},18 ${cheek},-34
    C${cheek},-122 62,-168 0,-168C-62,-168 ${-cheek},-122 ${-cheek},-34Z`;
}

/**
 * Moods that keep the eyes shut, whatever the motion says.
 */
const SHUT_EYES: Mood[] = ['grin'];

/**
 * Draws one eye around its own origin, with the inner corner at negative x and the outer one at
 * positive x; `features` mirrors it for the other side. The `id` names a clip path, so it has to
 * be unique in the whole drawing, or one eye would be cut to the shape of another.
 */
function eye(look: Look, motion: Motion, turn: number, id: string): string {
  const tones = SKIN[look.skin];
  const lash = look.skin === 'ghost' ? '#2e5877' : darker(HAIR[look.hair.colour].dark, 0.55);
  const feminine = isFeminine(look);
  // Below 0.2 the lids nearly touch, so a single stroke takes the place of the open shape.
  const shut = SHUT_EYES.includes(look.mood) || motion.eyesOpen < 0.2;
  if (shut) {
    // The sign bends the stroke: -15 puts the control point at y = -24, a laughing arch, while 9
    // puts it at 14.4, a lid that hangs down as in a blink.
    const arch = SHUT_EYES.includes(look.mood) ? -15 : 9;
    return `<path d="M-25,2Q2,${arch * 1.6} 29,-1" fill="none" stroke="${lash}" stroke-width="5.5" stroke-linecap="round"/>
      ${feminine ? `<path d="M27,-1l9,-5" stroke="${lash}" stroke-width="3.5" stroke-linecap="round"/>` : ''}`;
  }
  const droop = look.mood === 'stern' ? 4 : look.mood === 'smirk' ? 3 : 0;
  const wide = look.mood === 'wonder' ? 4 : 0;
  // The y of the upper lid; smaller means wider open. Open and calm it is -21 for a slight build,
  // and (-21 + 4) + 4 = -13 for a stern lean one. The last 4 stands outside the product, so a
  // blink doesn't scale it.
  const top = round((-21 + droop - wide) * motion.eyesOpen + (feminine ? 0 : 4));
  // Serves twice, as the white itself and as the clip that keeps the iris and the lid's shadow
  // inside it.
  const white = `M-26,6C-19,${top + 4} 6,${top - 5} 28,-5C23,11 -10,17 -26,6Z`;
  const glowing = look.skin === 'android';
  // The highlights come after the clipped group and move by the same `turn * 6` as the iris, so
  // they stay on it. The lashes follow, to cover the upper edge of the white.
  return `<clipPath id="${id}"><path d="${white}"/></clipPath>
    <path d="${white}" fill="${glowing ? '#cfdcff' : '#fbf6f3'}"/>
    <g clip-path="url(#${id})">
      <g transform="translate(${turn * 6 + 1},-3)">
        <circle r="15.5" fill="${darker(look.eyes, 0.62)}"/>
        <circle r="13.6" fill="${look.eyes}"/>
        <ellipse cy="6" rx="10" ry="7" fill="${lighter(look.eyes, 0.5)}" opacity=".75"/>
        <circle r="6.6" fill="${glowing ? '#eaffff' : '#120c18'}"/>
      </g>
      <path d="M-30,6C-20,${top} 6,${top - 9} 32,-7L32,2C8,${top + 4} -18,${top + 12} -30,12Z" fill="#2a1633" opacity=".38"/>
    </g>
    <circle cx="${turn * 6 - 4}" cy="-9" r="4.2" fill="#fff"/><circle cx="${turn * 6 + 7}" cy="3" r="2" fill="#fff" opacity=".8"/>
    <path d="M-29,8C-22,${top + 1} 5,${top - 11} ${feminine ? '37,-12' : '31,-6'}C12,${top} -17,${top + 4} -29,8Z" fill="${lash}"/>
    <path d="M-12,13Q10,17 25,2" fill="none" stroke="${mix(tones.shade, lash, 0.45)}" stroke-width="1.8" opacity=".6" stroke-linecap="round"/>
    <path d="M-20,${top - 4}Q4,${top - 17} 31,${top + 2}" fill="none" stroke="${tones.shade}" stroke-width="2.4" opacity=".7" stroke-linecap="round"/>`;
}

/**
 * Degrees and units in the eye's mirrored space, where positive x points outwards. A positive lean
 * therefore lifts the inner end, as in shy, and a negative one pulls it down, as in stern. A
 * negative lift moves the brow up.
 */
const BROW_LEAN: Record<Mood, [lean: number, lift: number]> = {
  smile: [2, -1],
  smirk: [-6, 1],
  grin: [4, -6],
  calm: [-1, 0],
  stern: [-11, 5],
  wonder: [8, -8],
  shy: [10, -2],
};

/**
 * Shares the eye's origin and mirroring, so one shape serves both sides; `side` matters just for
 * the smirk.
 */
function brow(look: Look, side: number): string {
  const [lean, lift] = BROW_LEAN[look.mood];
  const weight = { thin: 7, full: 11, bushy: 17 }[
    look.brows ?? (isFeminine(look) ? 'thin' : 'full')
  ];
  // A smirk lifts one brow and reverses its lean: that one gets 1 - 9 - 3 = -11 and 6 degrees, the
  // other -2 and -6 degrees.
  const raised = look.mood === 'smirk' && side > 0 ? -9 : 0;
  const hair = HAIR[look.hair.colour];
  const colour = look.hair.style === 'bald' ? hair.base : mix(hair.dark, hair.base, 0.35);
  return `<path transform="translate(0,${lift + raised - 3}) rotate(${raised ? -lean : lean})" fill="${colour}" opacity=".93"
    d="M-27,${-31 + weight / 2}C-26,${-34 - weight / 3} 4,${-42 - weight / 2} 35,-31C8,${-38 + weight / 3} -10,${-34 + weight / 2} -27,${-31 + weight / 2}Z"/>`;
}

/**
 * Moves by 14 for a full turn, where eyes and mouth move by 11 and the blush by 5. Nearer parts
 * shift further, which gives the flat drawing its depth.
 */
function nose(look: Look, turn: number): string {
  const { shade, light } = SKIN[look.skin];
  const wide = look.build === 'broad' ? 1.25 : 1;
  return `<g transform="translate(${turn * 14},0) scale(${wide},1)">
    <path d="M7,-6C10,14 15,30 17,41C13,51 2,52 -3,50C6,46 7,20 7,-6Z" fill="${shade}" opacity=".3"/>
    <path d="M-13,45Q-10,52 -4,49M5,50Q13,51 15,43" fill="none" stroke="${mix(shade, '#2a0f1c', 0.3)}" stroke-width="3" stroke-linecap="round" opacity=".75"/>
    <ellipse cx="-1" cy="33" rx="4.5" ry="7" fill="${light}" opacity=".65"/>
  </g>`;
}

function mouth(look: Look, turn: number): string {
  const tones = SKIN[look.skin];
  const lips = look.lips ?? (isFeminine(look) ? tones.lips : mix(tones.base, tones.lips, 0.45));
  const line = darker(lips, 0.55);
  const fangs = look.extras?.includes('fangs')
    ? '<path d="M-15,-1l3.5,10l4.5,-8zM15,-1l-3.5,10l-4.5,-8z" fill="#fff"/>'
    : '';
  // These two moods open the mouth, with a dark shape and teeth set in from its edge; the others
  // get closed lips further down.
  if (look.mood === 'grin' || look.mood === 'wonder') {
    const [width, depth] = look.mood === 'grin' ? [33, 25] : [15, 15];
    const shape = `M${-width},-4Q0,4 ${width},-4C${width * 0.8},${depth} ${-width * 0.8},${depth} ${-width},-4Z`;
    return `<g transform="translate(${turn * 11},87)"><path d="${shape}" fill="#5b1a26" stroke="${lips}" stroke-width="5" stroke-linejoin="round"/>
      <path d="M${-width + 4},-2Q0,5 ${width - 4},-2L${width - 9},5Q0,11 ${-width + 9},5Z" fill="#fffaf5"/></g>`;
  }
  // Grin and wonder have returned above, so neither table needs them. The curve sets the corners
  // against the middle: a smile has corners at -4.5 and a control point at 12, while stern has 1.5
  // and 0, which turns the corners down.
  const curve = { smile: 9, smirk: 6, calm: 2, stern: -3, shy: 6 }[look.mood];
  const width = { smile: 29, smirk: 26, calm: 24, stern: 25, shy: 20 }[look.mood];
  // Lifts one corner of a smirk: with a curve of 6 it stands at -10 and the other at -3.
  const right = look.mood === 'smirk' ? -7 : 0;
  return `<g transform="translate(${turn * 11},88)">
    <path d="M${-width},${-curve / 2}C-14,-9 -6,-9 0,-6C6,-9 14,-9 ${width},${-curve / 2 + right}Q0,${curve + 3} ${-width},${-curve / 2}Z" fill="${lips}"/>
    <path d="M${-width + 4},${-curve / 2 + 1}Q0,${curve + 23} ${width - 4},${-curve / 2 + right + 1}Q0,${curve + 3} ${-width + 4},${-curve / 2 + 1}Z" fill="${lighter(lips, 0.16)}"/>
    <ellipse cx="-3" cy="${curve + 4}" rx="8" ry="2.4" fill="#fff" opacity=".3"/>
    <path d="M${-width - 2},${-curve / 2 - 1}Q0,${curve + 4} ${width + 2},${-curve / 2 + right - 1}" fill="none" stroke="${line}" stroke-width="3" stroke-linecap="round"/>
    ${fangs}<path d="M-9,${curve + 19}Q0,${curve + 23} 9,${curve + 19}" fill="none" stroke="${tones.shade}" stroke-width="3" stroke-linecap="round" opacity=".4"/>
  </g>`;
}

/**
 * A look without an age counts as an adult and gets no lines.
 */
function lines(look: Look): string {
  if (!look.age || look.age === 'adult') return '';
  const old = look.age === 'old';
  // Each piece begins with its own `M`, so they can be joined without a separator into one path.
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
  // Seeded by the eye colour, so the freckles keep their places from one frame of a film to the
  // next.
  const random = randomFrom(look.eyes);
  const parts: string[] = [];
  for (const extra of look.extras ?? []) {
    if (extra === 'freckles')
      parts.push(
        times(30, (index) => {
          // Alternates between the cheeks, 15 freckles on each, and leaves 14 units free on both
          // sides of the middle.
          const x = (index % 2 ? 1 : -1) * (14 + random() * 62);
          return `<circle cx="${round(x)}" cy="${round(24 + random() * 26)}" r="${round(1.3 + random() * 1.5)}" fill="${mix(shade, '#8a3d1e', 0.4)}" opacity=".6"/>`;
        }),
      );
    // Two strokes three units apart, light beside dark, make the scar look raised. The gap from y
    // = -24 to 17 leaves the eye out.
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

/**
 * `turn` is positive towards positive x. The caller's drawing must define the `soft10` filter that
 * the blush refers to.
 */
export function features(look: Look, motion: Motion, turn: number, id: string): string {
  const { blush } = SKIN[look.skin];
  const rosy = look.mood === 'shy' ? 0.55 : isFeminine(look) ? 0.36 : 0.2;
  const traits = traitsOf(look);
  const sides = [-1, 1].map((side) => {
    // The eye on the side that the head turns to gets narrower: a turn of 0.14 gives 1 - 0.0182,
    // about 0.98. With no turn the sign is 0 and matches neither side.
    const squeeze = side === Math.sign(turn) ? 1 - Math.abs(turn) * 0.13 : 1;
    // A negative scale mirrors the left eye and brow. The eye gets `turn * side` to undo that for
    // the gaze; otherwise the irises would move in opposite directions.
    return `<g transform="translate(${turn * 11 + side * 46.5},0) scale(${round2(side * squeeze * traits.eyeSize)},${round2(traits.eyeSize)}) rotate(${round(traits.eyeSlant)})">
      ${eye(look, motion, turn * side, `${id}e${side}`)}${brow(look, side)}</g>`;
  });
  return `<g filter="url(#soft10)" fill="${blush}" opacity="${rosy}"><ellipse cx="${-62 + turn * 5}" cy="40" rx="28" ry="17"/><ellipse cx="${62 + turn * 5}" cy="40" rx="28" ry="17"/>
      <ellipse cx="${turn * 5}" cy="36" rx="13" ry="11" opacity=".6"/></g>
    ${lines(look)}${marks(look)}<g transform="scale(1,${round2(traits.noseLength)})">${nose(look, turn)}</g><g transform="scale(${round2(traits.mouthWidth)},1)">${mouth(look, turn)}</g>${sides.join('')}`;
}
