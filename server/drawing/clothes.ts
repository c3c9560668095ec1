/*
 * Draws a person's clothes, and the neck skin they leave open, as strings of SVG markup. The
 * look's build becomes a half shoulder width and its colour a few shades, and both go to the
 * drawing in GARMENTS for the kind worn. That drawing is clipped to bodyOutline, so a garment may
 * paint past the body's edge. neckOutline reads the same width tables, which keeps skin and cloth
 * in step when a build changes. Shapes are laid out around x = 0, with y growing downwards.
 */
import type { Garment, Look } from './pictureRecords';
import { darker, lighter, round, times } from './svg';

/**
 * Half widths measured from x = 0, so a lean neck is 100 units across.
 */
const NECK = { slight: 40, soft: 46, lean: 50, broad: 57, stout: 70 };
/**
 * Half widths as well, up to the point where the shoulder turns into the arm.
 */
const SHOULDERS = { slight: 152, soft: 172, lean: 184, broad: 204, stout: 218 };

/**
 * Runs from the left of the neck round the left shoulder and arm, then back up the right side, so
 * that Z closes it across the neck. For a lean build w is 184 and n is 54: the neck opening spans
 * -54 to 54 at y = 150, and the shoulders pass through -184 and 184 at y = 236.
 */
function bodyOutline({ build }: Look): string {
  const w = SHOULDERS[build];
  const n = NECK[build] + 4;
  return `M${-n},150C${-n - 6},204 ${-w * 0.6},202 ${-w},236C${-w - 38},258 ${-w - 48},360 ${-w - 58},560L${-w - 64},1000L${w + 64},1500
    L${w + 58},560C${w + 48},360 ${w + 38},258 ${w},236C${w * 0.6},202 ${n + 6},204 ${n},150Z`;
}

interface Cloth {
  main: string;
  dark: string;
  light: string;
  accent: string;
  /**
   * Half the shoulder width for the build; garments that reach the shoulders must scale with it.
   */
  w: number;
}

/**
 * A quadratic curve passes halfway between its ends and its control point, so the control is set
 * at depth * 2 - 176 to make the neckline's middle land exactly on depth. For depth 218 the
 * control is 260, and (176 + 260) / 2 gives 218.
 */
const openNeck = (depth: number, width: number) =>
  `M${-width},140L${-width - 8},176Q0,${depth * 2 - 176} ${width + 8},176L${width},140Z`;

/**
 * The filling of the opening comes first, then the left lapel, then the right one, which therefore
 * overlaps the left. Swapping the two paths would change which side closes over the other.
 */
const lapels = ({ main, dark, light }: Cloth, under: string) => `
  <path d="M-66,178L0,440L66,178L40,150L-40,150Z" fill="${under}"/>
  <path d="M-62,166C-96,206 -112,262 -104,312L-64,322L-78,346L2,520L0,440C-30,350 -52,260 -50,176Z" fill="${light}"/>
  <path d="M62,166C96,206 112,262 104,312L64,322L78,346L-2,520L0,440C30,350 52,260 50,176Z" fill="${main}" stroke="${dark}" stroke-width="3"/>
  <path d="M0,500V1000" stroke="${dark}" stroke-width="5"/>`;

const collar = (fill: string, edge: string) => `
  <path d="M-52,156C-74,176 -82,196 -84,214L-34,262L0,218Q-40,196 -52,156Z" fill="${fill}" stroke="${edge}" stroke-width="2.5" stroke-linejoin="round"/>
  <path d="M52,156C74,176 82,196 84,214L34,262L0,218Q40,196 52,156Z" fill="${fill}" stroke="${edge}" stroke-width="2.5" stroke-linejoin="round"/>`;

/**
 * Six buttons, 62 apart, so the last sits 310 below from: a start of 282 ends at 592. The small
 * white dot is shifted up and left to read as a highlight.
 */
const buttons = (colour: string, from: number, x = 0) =>
  times(
    6,
    (index) =>
      `<circle cx="${x}" cy="${from + index * 62}" r="7" fill="${colour}"/><circle cx="${x - 2}" cy="${from - 2 + index * 62}" r="2.4" fill="#fff" opacity=".7"/>`,
  );

/**
 * The Record type makes the compiler ask for a drawing whenever Garment gains a kind. The body is
 * already filled with the main colour, so an entry adds just what lies on top, and the order of
 * its strings is the paint order.
 */
const GARMENTS: Record<Garment, (cloth: Cloth) => string> = {
  coat: (cloth) => lapels(cloth, cloth.accent) + buttons(cloth.dark, 560, 34),
  // The tie is painted after the collar, and its lighter knot after the tie, so each covers the
  // one before.
  suit: (cloth) => `${lapels(cloth, '#f3eee9')}${collar('#fffaf4', '#c9bfc4')}
    <path d="M-15,222L15,222L9,246L24,420L0,462L-24,420L-9,246Z" fill="${cloth.accent}"/><path d="M-13,224L13,224L8,246L-8,246Z" fill="${lighter(cloth.accent, 0.2)}"/>`,
  // The shoulder pieces are drawn once for the right and mirrored with scale(-1,1). They follow
  // cloth.w, while the collar, buttons and pocket keep fixed places.
  uniform: (
    cloth,
  ) => `<path d="M-58,150Q0,186 58,150L70,206Q0,248 -70,206Z" fill="${cloth.light}" stroke="${cloth.accent}" stroke-width="4"/>
    <path d="M0,232V1000" stroke="${cloth.dark}" stroke-width="5"/>${buttons(cloth.accent, 282, 26)}
    ${[-1, 1].map((side) => `<path transform="scale(${side},1)" d="M${cloth.w * 0.56},206L${cloth.w + 34},252L${cloth.w + 14},286L${cloth.w * 0.5},232Z" fill="${cloth.accent}"/>`).join('')}
    <path d="M-70,330L-150,330L-144,396L-76,396Z" fill="${cloth.dark}" opacity=".5"/>`,
  // Fifteen knit lines run from x = -266 to 266 in steps of 38, alternating thick dark and thin
  // light ones.
  sweater: (
    cloth,
  ) => `<path d="${openNeck(218, 50)}" fill="none" stroke="${cloth.light}" stroke-width="24"/>
    ${times(15, (index) => `<path d="M${-266 + index * 38},230v800" stroke="${index % 2 ? cloth.dark : cloth.light}" stroke-width="${index % 2 ? 7 : 4}" stroke-dasharray="13 7" opacity=".4"/>`)}`,
  // The sine lowers the ribs' tops towards the middle, from 128 at both ends to 142 at index 4,
  // following the dip of the collar. The factor (index - 4) fans them outwards, leaving the middle
  // one upright.
  turtleneck: (
    cloth,
  ) => `<path d="M-56,112Q0,150 56,112L66,196Q0,232 -66,196Z" fill="${cloth.light}"/>
    ${times(9, (index) => `<path d="M${-48 + index * 12},${round(128 + Math.sin((index / 8) * Math.PI) * 14)}l${(index - 4) * 1.6},76" stroke="${cloth.dark}" stroke-width="3" opacity=".4"/>`)}`,
  shirt: (cloth) =>
    `<path d="M-48,150L0,262L48,150Z" fill="${cloth.accent}"/>${collar(cloth.light, cloth.dark)}<path d="M0,256V1000" stroke="${cloth.dark}" stroke-width="4"/>${buttons(cloth.accent, 310, 14)}`,
  // The accent colours the apron, so the main colour remains as the shirt beneath it.
  apron: (
    cloth,
  ) => `${collar(cloth.light, cloth.dark)}<path d="M-118,330H118L150,1000H-150Z" fill="${cloth.accent}"/><path d="M-118,330L-84,196M118,330L84,196" stroke="${cloth.accent}" stroke-width="22"/>
    <path d="M-108,344H108" stroke="#fff" stroke-width="3" stroke-dasharray="12 8" opacity=".5"/>`,
  hoodie: (
    cloth,
  ) => `<path d="M-58,148C-120,160 -140,214 -112,250C-70,290 -30,268 0,300C30,268 70,290 112,250C140,214 120,160 58,148C48,206 20,236 0,246C-20,236 -48,206 -58,148Z" fill="${cloth.light}" stroke="${cloth.dark}" stroke-width="3"/>
    <path d="M-34,276Q-42,350 -36,420M34,276Q42,340 38,398" stroke="${cloth.accent}" stroke-width="8" stroke-linecap="round" fill="none"/>`,
  // The left panel comes last and so crosses over the right one.
  robe: (cloth) => `<path d="M-62,150L-10,330L62,150Z" fill="${cloth.accent}"/>
    <path d="M62,150C90,176 96,190 98,206L-90,640L-150,640L36,236Z" fill="${cloth.light}"/><path d="M-62,150C-90,176 -96,190 -98,206L70,560L130,640L-24,236Z" fill="${cloth.accent}" stroke="${cloth.dark}" stroke-width="3"/>`,
  // The pearls follow the neckline band, whose middle lies at y = 302. With x going from -1 to 1
  // in sixths, 303 - x * x * 84 gives 303 in the middle and 219 at both ends.
  gown: (
    cloth,
  ) => `<path d="M${-cloth.w * 0.74},214Q0,390 ${cloth.w * 0.74},214" fill="none" stroke="${cloth.accent}" stroke-width="16"/>
    ${times(13, (index) => {
      const x = -1 + index / 6;
      return `<circle cx="${round(x * cloth.w * 0.7)}" cy="${round(303 - x * x * 84)}" r="6.5" fill="#fff6e8"/>`;
    })}<path d="M-90,400Q-60,640 -100,1000M90,400Q60,640 100,1000M0,360V1000" stroke="${cloth.dark}" stroke-width="5" fill="none" opacity=".6"/>`,
  // The clasp is painted last because it hides the place where the two halves meet, near y = 296.
  cloak: (cloth) => `<path d="M-46,150L0,300L46,150Z" fill="${cloth.accent}"/>
    <path d="M-56,146C-130,176 -180,220 -200,260C-120,300 -50,310 -10,296C-40,250 -56,200 -56,146Z" fill="${cloth.light}"/>
    <path d="M56,146C130,176 180,220 200,260C120,300 50,310 10,296C40,250 56,200 56,146Z" fill="${cloth.main}" stroke="${cloth.dark}" stroke-width="3"/>
    <path d="M-10,296Q-70,600 -40,1000M10,296Q60,640 110,1500" stroke="${cloth.dark}" stroke-width="7" fill="none"/>
    <circle cy="300" r="21" fill="${cloth.accent}"/><circle cx="-5" cy="295" r="8" fill="#fff" opacity=".55"/>`,
  // The shoulder plates reach out to w + 70, further than the arm at that height, and rely on the
  // clip in clothes to trim them.
  armour: (
    cloth,
  ) => `<path d="M-66,140Q0,190 66,140L92,222Q0,280 -92,222Z" fill="${cloth.light}" stroke="${cloth.dark}" stroke-width="4"/>
    ${[-1, 1].map((side) => `<g transform="scale(${side},1)"><path d="M92,206C150,180 ${cloth.w + 50},200 ${cloth.w + 70},330C${cloth.w},350 150,330 120,300Z" fill="${cloth.light}" stroke="${cloth.dark}" stroke-width="4"/><path d="M112,258C170,250 ${cloth.w + 30},270 ${cloth.w + 66},306" stroke="${cloth.accent}" stroke-width="7" fill="none"/></g>`).join('')}
    <path d="M0,262V1000M-130,420Q0,480 130,420M-140,560Q0,620 140,560" stroke="${cloth.dark}" stroke-width="5" fill="none"/><path d="M0,322l26,40l-26,52l-26,-52z" fill="${cloth.accent}"/>`,
  flightsuit: (
    cloth,
  ) => `<path d="M-70,146Q0,196 70,146L88,216Q0,270 -88,216Z" fill="${cloth.light}" stroke="${cloth.accent}" stroke-width="7"/>
    <path d="M-88,236L-150,560M88,236L150,560" stroke="${cloth.accent}" stroke-width="15"/><path d="M0,250V1000" stroke="${cloth.dark}" stroke-width="7"/>
    <path d="M52,330h74v50h-74z" fill="${cloth.dark}"/><path d="M62,346h30M62,360h48" stroke="#9ff3ff" stroke-width="5"/><circle cx="-92" cy="352" r="25" fill="${cloth.accent}"/><path d="M-92,336l5,11l12,1l-9,8l3,12l-11,-6l-11,6l3,-12l-9,-8l12,-1z" fill="#fff"/>`,
};

/**
 * A new garment that covers the throat has to be excluded here too.
 */
export const showsNeck = (kind: Garment) => kind !== 'turtleneck';

/**
 * The id becomes part of a clip path's id, and those are shared by a whole SVG document, so two
 * people in one picture need different ids. The filters soft10 and soft14 have to be defined in
 * the same document.
 */
export function clothes(look: Look, id: string): string {
  const { kind, colour, accent } = look.wears;
  const w = SHOULDERS[look.build];
  // Shades are derived from the one garment colour, so a drawing suits whatever colour it is
  // given; the accent passes through unchanged.
  const cloth = {
    main: colour,
    dark: darker(colour, 0.5),
    light: lighter(colour, 0.14),
    accent,
    w,
  };
  // The body is filled first, then the clipped group adds blurred folds, a shoulder highlight and
  // the garment. The dark ellipse comes last so that the shadow around the neck falls on the
  // garment as well.
  return `<clipPath id="${id}b"><path d="${bodyOutline(look)}"/></clipPath>
    <path d="${bodyOutline(look)}" fill="${colour}"/><g clip-path="url(#${id}b)">
    <g filter="url(#soft10)"><path d="M${-w * 0.72},330C${-w * 0.7},460 ${-w * 0.86},640 ${-w * 0.7},1000M${w * 0.72},330C${w * 0.7},460 ${w * 0.86},640 ${w * 0.7},1500" stroke="${cloth.dark}" stroke-width="24" fill="none" opacity=".75"/>
    <path d="M${-w * 0.9},262Q${-w * 0.5},226 -70,214" stroke="${lighter(colour, 0.35)}" stroke-width="17" fill="none" opacity=".55"/></g>
    ${GARMENTS[kind](cloth)}
    <ellipse cy="176" rx="108" ry="66" fill="${darker(colour, 0.8)}" opacity=".42" filter="url(#soft14)"/></g>`;
}

/** Skin at the neck and what the garment leaves open. */
export function neckOutline(look: Look): string {
  const n = NECK[look.build];
  // The lower edge from left to right, ending where the right side begins. A gown's curve bottoms
  // out at (210 + 400) / 2 = 305, within the band drawn around 302; other garments get a dip to
  // 220.
  const open =
    look.wears.kind === 'gown'
      ? `Q0,400 ${SHOULDERS[look.build] * 0.76},210`
      : `Q0,276 ${n + 5},164`;
  // Must mirror the end point written into open, or the two sides of the neck no longer match. A
  // lean build gives 55, or 139.84 in a gown.
  const start = look.wears.kind === 'gown' ? SHOULDERS[look.build] * 0.76 : n + 5;
  const y = look.wears.kind === 'gown' ? 210 : 164;
  return `M${-n * 0.74},80Q${-n},104 ${-n},136Q${-n - 2},160 ${-start},${y}${open}Q${n + 2},160 ${n},136Q${n},104 ${n * 0.74},80Z`;
}
