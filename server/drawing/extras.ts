/*
 * Draws what is worn on or grows from the head, plus a scarf, as SVG strings sorted into layers
 * that can be placed behind the hair, over the face, above the hair or over the clothes. extrasOf
 * gathers the drawings for a look's extras into those layers. Ears and beards have their own
 * functions because they depend on how far the head is turned, and the beard on the shape of the
 * head as well. Coordinates are those of the head, centred on x = 0, and colours come from the
 * look's clothes, hair and skin where the drawing should match them.
 */
import type { Extra, Look } from './pictureRecords';
import { headOf } from './face';
import { HAIR, SKIN } from './palette';
import { darker, lighter, ribbon, round, times } from './svg';

/**
 * An extra fills just the layers it needs; extrasOf turns the absent ones into empty strings.
 */
interface Layers {
  /** Behind the hair. */
  back?: string;
  /** Between face and hair. */
  face?: string;
  /** Above the hair. */
  top?: string;
  /** Above the clothes. */
  body?: string;
}

/**
 * Takes a drawing of the right half and adds its mirror image. Whatever crosses the middle, such
 * as the bridge of a pair of glasses, belongs outside it, or it would be painted twice.
 */
const pair = (draw: string) => `${draw}<g transform="scale(-1,1)">${draw}</g>`;

/**
 * Shared by the back of the hood and its front, so that both have the same outer edge.
 */
const HOOD_OUTER =
  'M0,-262C-150,-262 -190,-110 -176,40C-168,130 -172,190 -184,246L184,246C172,190 168,130 176,40C190,-110 150,-262 0,-262Z';

/**
 * Partial, because some extras are drawn elsewhere: pointed ears in ears below, and freckles,
 * scars and fangs with the face. Such names have no entry here and add nothing to the layers.
 */
const EXTRAS: Partial<Record<Extra, (look: Look) => Layers>> = {
  glasses: () => ({
    face: `${pair('<path d="M16,-19H80Q84,26 50,29Q18,28 16,-19Z" fill="#dff0ff" fill-opacity=".14" stroke="#231a2c" stroke-width="6"/><path d="M80,-14L106,-8" stroke="#231a2c" stroke-width="5"/><path d="M28,-12L44,-12L30,16Z" fill="#fff" opacity=".3"/>')}<path d="M-16,-12Q0,-19 16,-12" fill="none" stroke="#231a2c" stroke-width="5"/>`,
  }),
  // The lens is centred at x = 47 with radius 37, so its inner edge is at 10, where the separate
  // bridge picks up.
  roundGlasses: () => ({
    face: `${pair('<circle cx="47" cy="2" r="37" fill="#fff4da" fill-opacity=".13" stroke="#c89b4a" stroke-width="5"/><path d="M83,-4L106,-8" stroke="#c89b4a" stroke-width="4"/><path d="M30,-14Q38,-24 50,-24" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".55"/>')}<path d="M-11,-2Q0,-10 11,-2" fill="none" stroke="#c89b4a" stroke-width="5"/>`,
  }),
  // A narrow light ribbon lies over a wide dark one along nearly the same points, which gives the
  // horn its shine. The four notches climb with it, from 78,-186 to 126,-234, and are mirrored
  // along with the rest.
  horns: () => ({
    top: pair(`<path d="${ribbon(
      [
        [62, -140],
        [96, -200],
        [150, -220],
        [138, -292],
      ],
      46,
    )}" fill="#2c2233"/><path d="${ribbon(
      [
        [70, -150],
        [104, -206],
        [148, -226],
        [138, -286],
      ],
      14,
    )}" fill="#a3879a"/>
      ${times(4, (index) => `<path d="M${78 + index * 16},${-186 - index * 16}l22,16" stroke="#130d1b" stroke-width="4" opacity=".6"/>`)}`),
  }),
  // Takes the hair colour, so the ears look grown rather than worn.
  animalEars: ({ hair: { colour } }) => ({
    top: pair(
      `<path d="M38,-158C54,-194 90,-226 126,-234C140,-190 142,-140 126,-88C106,-126 76,-150 38,-158Z" fill="${HAIR[colour].base}"/><path d="M68,-160C82,-184 100,-202 116,-210C124,-180 126,-150 117,-122C104,-140 88,-152 68,-160Z" fill="#e7a3a0"/><path d="M44,-160C58,-192 92,-220 124,-228" fill="none" stroke="${HAIR[colour].light}" stroke-width="5" opacity=".7"/>`,
    ),
  }),
  // The nose is symmetrical already and drawn once; the whiskers alone are mirrored.
  whiskers: () => ({
    face: `<path d="M-13,40Q0,34 13,40Q8,54 0,56Q-8,54 -13,40Z" fill="#5a3038"/>${pair('<path d="M40,60Q86,46 132,44M42,68Q90,64 136,70M40,76Q84,84 126,98" fill="none" stroke="#fff8ee" stroke-width="3.5" stroke-linecap="round"/>')}`,
  }),
  // The jewels in the middle stay outside pair, and those at the sides go through it.
  crown: () => ({
    top: `<path d="M-92,-150L-104,-236L-56,-196L0,-262L56,-196L104,-236L92,-150Q0,-182 -92,-150Z" fill="#e8b64c" stroke="#8c5a1c" stroke-width="4" stroke-linejoin="round"/>
      <path d="M-90,-158Q0,-190 90,-158" stroke="#fff0b8" stroke-width="6" fill="none"/><path d="M0,-216l13,19l-13,19l-13,-19z" fill="#c4314b"/>${pair('<circle cx="54" cy="-178" r="8" fill="#3d7fd0"/><circle cx="104" cy="-238" r="8" fill="#fff0b8"/>')}<circle cy="-264" r="9" fill="#fff0b8"/>`,
  }),
  circlet: () => ({
    top: '<path d="M-108,-84Q-60,-120 0,-92Q60,-120 108,-84" fill="none" stroke="#f1d894" stroke-width="7"/><path d="M0,-100l11,17l-11,20l-11,-20z" fill="#6fe0d2" stroke="#fff3c9" stroke-width="3"/>',
  }),
  // The even-odd rule turns the second outline into a hole, through which the face shows. Without
  // it the front would cover the face. The darker back piece lies behind the hair and is seen as
  // the inside of the hood.
  hood: ({ wears }) => ({
    back: `<path d="${HOOD_OUTER}" fill="${darker(wears.colour, 0.5)}"/>`,
    top: `<path fill-rule="evenodd" d="${HOOD_OUTER}M0,-206C-104,-206 -130,-90 -126,30C-122,120 -112,180 -70,246L70,246C112,180 122,120 126,30C130,-90 104,-206 0,-206Z" fill="${wears.colour}"/>
      <path d="M0,-206C-104,-206 -130,-90 -126,30C-122,120 -112,180 -84,236M0,-206C104,-206 130,-90 126,30C122,120 112,180 84,236" fill="none" stroke="${wears.accent}" stroke-width="9"/>`,
  }),
  // Brim, crown and band are painted in that order, so the crown hides the middle of the brim and
  // the band hides the foot of the crown.
  fedora: ({ wears }) => ({
    top: `<path d="M-190,-104C-120,-150 120,-150 190,-104C140,-62 60,-92 0,-92C-60,-92 -140,-62 -190,-104Z" fill="${darker(wears.colour, 0.45)}"/>
      <path d="M-112,-122C-118,-220 -90,-252 -40,-246Q0,-226 40,-246C90,-252 118,-220 112,-122Q0,-152 -112,-122Z" fill="${wears.colour}"/><path d="M-113,-122Q0,-154 113,-122L112,-158Q0,-188 -112,-158Z" fill="${wears.accent}"/>
      <path d="M-182,-106C-120,-146 120,-146 182,-106" stroke="${lighter(wears.colour, 0.3)}" stroke-width="5" fill="none"/>`,
  }),
  cap: ({ wears }) => ({
    top: `<path d="M-122,-112C-150,-200 -110,-236 0,-240C110,-236 150,-200 122,-112Q0,-150 -122,-112Z" fill="${wears.colour}"/><path d="M-122,-112Q0,-152 122,-112L118,-86Q0,-120 -118,-86Z" fill="${darker(wears.colour, 0.35)}"/>
      <path d="M-118,-90Q0,-126 118,-90C92,-52 40,-74 0,-74C-40,-74 -92,-52 -118,-90Z" fill="#15111d"/><path d="M-96,-80Q0,-106 96,-80" stroke="#fff" stroke-width="4" fill="none" opacity=".35"/>
      <path d="M0,-186l13,13l-13,26l-13,-26z" fill="${wears.accent}"/><path d="M-120,-109Q0,-148 120,-109" stroke="${wears.accent}" stroke-width="5" fill="none"/>`,
  }),
  // The band over the head is one symmetrical curve; the cups, from x = 94 to 140, are mirrored.
  headphones: ({ wears }) => ({
    top: `<path d="M-116,-6C-140,-240 140,-240 116,-6" fill="none" stroke="#211b2e" stroke-width="20"/><path d="M-112,-50C-124,-226 124,-226 112,-50" fill="none" stroke="${wears.accent}" stroke-width="5"/>
      ${pair(`<rect x="94" y="-44" width="44" height="90" rx="21" fill="#211b2e"/><rect x="116" y="-32" width="24" height="66" rx="12" fill="${wears.accent}"/>`)}`,
  }),
  // Coloured by the accent, which is where a colour said of a scarf ends up, while the hood
  // follows the garment itself. The face opening is again an even-odd hole, about 192 wide, and
  // the folds are painted after the cloth.
  headscarf: ({ wears }) => ({
    back: `<path d="M0,-212C-150,-212 -160,-40 -140,90C-130,180 -150,220 -170,270L170,270C150,220 130,180 140,90C160,-40 150,-212 0,-212Z" fill="${darker(wears.accent, 0.35)}"/>`,
    top: `<path fill-rule="evenodd" d="M0,-210C-142,-210 -150,-40 -134,86C-128,170 -150,214 -178,262C-80,330 90,330 178,262C150,214 128,170 134,86C150,-40 142,-210 0,-210ZM0,-112C68,-112 97,-54 96,14C94,84 56,140 0,146C-56,140 -94,84 -96,14C-97,-54 -68,-112 0,-112Z" fill="${wears.accent}"/>
      <g fill="none" stroke-linecap="round"><path d="M-60,-120C-120,-60 -120,60 -70,140C-20,200 80,220 150,226M-20,160C40,200 90,250 110,290M70,-120C120,-60 124,40 98,108" stroke="${darker(wears.accent, 0.4)}" stroke-width="6" opacity=".6"/>
      <path d="M-80,-150C-40,-190 60,-190 104,-130M-100,120C-60,200 20,230 100,250" stroke="${lighter(wears.accent, 0.45)}" stroke-width="6" opacity=".7"/></g>`,
  }),
  // Six petals, turned by 60 degrees each, complete the circle in alternating colours. They are
  // drawn around the origin and moved to the left temple as a group, while the leaf is given in
  // head coordinates.
  flower: () => ({
    top: `<g transform="translate(-92,-94)">${times(6, (index) => `<ellipse cy="-21" rx="14" ry="21" transform="rotate(${index * 60})" fill="${index % 2 ? '#fff0f2' : '#ffd0d8'}"/>`)}<circle r="11" fill="#f0a83c"/></g>
      <path d="${ribbon(
        [
          [-104, -66],
          [-126, -50],
          [-130, -30],
          [-124, -8],
        ],
        22,
      )}" fill="#5f9a63"/>`,
  }),
  // Covers the eye on the viewer's right, and its strap crosses the forehead to the other side. It
  // has no mirrored half, so moving it means changing the coordinates.
  eyepatch: () => ({
    face: '<path d="M-108,-66L84,22L108,30" stroke="#1d1521" stroke-width="8" fill="none"/><path d="M14,-24Q48,-44 82,-20Q84,24 50,34Q18,26 14,-24Z" fill="#1d1521"/><path d="M24,-20Q48,-34 72,-18" stroke="#6d5870" stroke-width="4" fill="none"/>',
  }),
  earrings: ({ wears }) => ({
    face: pair(
      `<path d="M106,34v16" stroke="#ffe7a6" stroke-width="4"/><path d="M106,46l10,17l-10,19l-10,-19z" fill="${wears.accent}" stroke="#ffe7a6" stroke-width="3"/>`,
    ),
  }),
  scarf: ({ wears }) => ({
    body: `<path d="M-78,130C-130,170 -120,226 -60,242C10,260 100,246 112,196C116,164 92,140 78,130C40,170 -40,170 -78,130Z" fill="${wears.accent}"/><path d="M44,226L124,236L150,470L66,476Z" fill="${darker(wears.accent, 0.18)}"/>
      <path d="M-92,170C-50,214 60,216 104,176M-84,206C-40,236 50,238 100,212M84,260L100,460M108,256L128,460" stroke="${darker(wears.accent, 0.45)}" stroke-width="5" fill="none" opacity=".6"/><path d="M-88,148C-50,186 50,186 90,146" stroke="${lighter(wears.accent, 0.4)}" stroke-width="5" fill="none" opacity=".7"/>`,
  }),
};

/**
 * Within a layer the drawings keep the order of look.extras, so a later extra paints over an
 * earlier one.
 */
export function extrasOf(look: Look): Required<Layers> {
  const layers = { back: '', face: '', top: '', body: '' };
  for (const extra of look.extras ?? []) {
    // An extra without an entry gives undefined here, and the fallbacks below then append nothing.
    const drawn = EXTRAS[extra]?.(look);
    layers.back += drawn?.back ?? '';
    layers.face += drawn?.face ?? '';
    layers.top += drawn?.top ?? '';
    layers.body += drawn?.body ?? '';
  }
  return layers;
}

/** Turned away, one ear hides behind the head. */
export function ears(look: Look, turn: number): string {
  const { base, shade } = SKIN[look.skin];
  // The ear is drawn for the right side and mirrored for the left. Both sit 7 units inwards, and
  // the one on the side the head turns to moves in by up to 20 more. At a turn of 0.85 the right
  // ear shifts by 24 and the left by 7.
  const both = (draw: string) =>
    [-1, 1]
      .map(
        (side) =>
          `<g transform="translate(${round(-side * (7 + Math.max(0, side * turn) * 20))},4) scale(${side},1)">${draw}</g>`,
      )
      .join('');
  return look.extras?.includes('pointedEars')
    ? both(
        `<path d="M94,30C120,28 150,-20 190,-74C150,-64 112,-50 96,-30Z" fill="${base}"/><path d="M104,16C122,8 142,-20 166,-52C140,-40 116,-30 104,-18Z" fill="${shade}" opacity=".6"/>`,
      )
    : both(
        `<path d="M96,-18C122,-36 130,0 116,26C110,42 98,40 95,32Z" fill="${base}"/><path d="M104,-8C118,-14 118,10 106,24" stroke="${shade}" stroke-width="5" fill="none" opacity=".7"/>`,
      );
}

/**
 * The beard is drawn for a head of length 146 and then fitted to the real one. At 146 the vertical
 * scale is 0.4 + 0.6 = 1 and the offset 0; a long head of 160 gives 1.06 and moves it down by
 * about 4. The width follows the jaw, so a square jaw of 90 gives 1.04. Without a beard the empty
 * string is returned before any of this is applied.
 */
export function beardOf(look: Look, turn: number): string {
  const { jaw, length } = headOf(look);
  const drawn = beard(look);
  return (
    drawn &&
    `<g transform="translate(${round(turn * 17)},${round((length - 146) * 0.3)}) scale(${round(Math.min(1.12, 0.5 + jaw * 0.006) * 100) / 100},${round((0.4 + (length * 0.6) / 146) * 100) / 100})">${drawn}</g>`
  );
}

function beard(look: Look): string {
  if (!look.beard) return '';
  const { dark, base, light } = HAIR[look.hair.colour];
  // Used alone, and also as the last layer of the larger beards, where it covers the upper edge.
  const moustache = `<path d="M0,58C-14,50 -40,62 -50,80C-34,82 -14,78 0,68C14,78 34,82 50,80C40,62 14,50 0,58Z" fill="${base}"/><path d="M-8,60Q-28,62 -42,76M8,60Q28,62 42,76" stroke="${light}" stroke-width="3" fill="none" opacity=".5"/>`;
  if (look.beard === 'moustache') return moustache;
  // A blurred, mostly transparent patch, so the skin stays visible through it.
  if (look.beard === 'stubble')
    return `<path d="M-106,20C-90,60 -60,54 -34,62Q0,44 34,62C60,54 90,60 106,20L90,120L0,170L-90,120Z" fill="${dark}" opacity=".26" filter="url(#soft10)"/>`;
  // The tip of the beard, measured down from the eyes; what is not full gets the shorter, narrower
  // form.
  const length = look.beard === 'full' ? 236 : 168;
  const edge = look.beard === 'full' ? 104 : 96;
  // The top edge rises in the middle towards the mouth, and the sides mirror each other around x =
  // 0.
  const body = `M-106,6C-98,50 -70,66 -46,66Q0,46 46,66C70,66 98,50 106,6C${edge + 12},90 70,${length - 20} 0,${length}C-70,${length - 20} ${-edge - 12},90 -106,6Z`;
  // Thirteen strands from x = -84 to 84, drawn together towards the chin by the factor 0.6. Their
  // ends rise towards the sides to follow the rounded edge: in a full beard the middle strand ends
  // at 224, the outermost near 146.
  return `<path d="${body}" fill="${base}"/>${times(13, (index) => {
    const x = -84 + index * 14;
    const end = length - 12 - Math.abs(x) ** 1.7 / 24;
    return `<path d="${ribbon(
      [
        [x, 66 + Math.abs(x) * -0.1],
        [x * 1.12, 100],
        [x * 0.9, 130],
        [x * 0.6, end],
      ],
      13,
    )}" fill="${index % 2 ? dark : light}" opacity="${index % 2 ? 0.3 : 0.2}"/>`;
  })}${moustache}`;
}
