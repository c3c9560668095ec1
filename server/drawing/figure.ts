/*
 * Builds the SVG markup for one person as a string, painted from back to front: back hair, then
 * body and neck, then the head with its face, front hair and extras. The edge-light filters are
 * made separately, and both functions must get the same `id`, because the figure refers to the rim
 * and thin filters by that prefix. The filters soft6, soft10, soft14 and cast go by fixed names,
 * so the surrounding document has to define them.
 */
import type { Face, Look } from './pictureRecords';
import { clothes, neckOutline, showsNeck } from './clothes';
import { beardOf, ears, extrasOf } from './extras';
import { faceOf, features, headOutline, type Motion } from './face';
import { hairOf } from './hair';
import { SKIN } from './palette';
import { gradient } from './svg';

export interface Light {
  /** The lamp, window or moon behind the person. */
  rim: string;
  /** The colour that the surroundings throw into the shadows. */
  shadow: string;
  /** 1 when the light comes from the right. */
  side: 1 | -1;
}

/** Whole heads differ too, with their hair. */
const PROPORTIONS: Record<Face['head'], string> = {
  oval: '1.05,1.06',
  round: '1.1,1.03',
  square: '1.08,1.06',
  long: '1,1.08',
  heart: '1.04,1.05',
  gaunt: '1.01,1.08',
  pear: '1.09,1.04',
};

/** An edge of light around a shape, and its softer counterpart on the far side. */
export function lightFilters(light: Light, id: string): string {
  // Shifts the silhouette away from the light and cuts that copy out of the original, which leaves
  // a sliver on the lit side. With side 1 the rim copy moves 9 left and 6 down, so the right and
  // top edges light up. The second `in` keeps the blurred light from spilling outside the shape.
  const edge = (name: string, dx: number, dy: number, blur: number, strength: number) => `
    <filter id="${id}${name}" x="-15%" y="-15%" width="130%" height="130%" color-interpolation-filters="sRGB">
      <feOffset in="SourceAlpha" dx="${dx}" dy="${dy}" result="moved"/><feComposite in="SourceAlpha" in2="moved" operator="out"/>
      <feGaussianBlur stdDeviation="${blur}" result="edge"/><feFlood flood-color="${light.rim}" flood-opacity="${strength}"/>
      <feComposite in2="edge" operator="in"/><feComposite in2="SourceAlpha" operator="in" result="lit"/>
      <feBlend in="lit" in2="SourceGraphic" mode="screen"/></filter>`;
  return edge('rim', -light.side * 9, 6, 3, 0.95) + edge('thin', -light.side * 4, 3, 1.6, 0.6);
}

export function figure(
  look: Look,
  id: string,
  light: Light,
  motion: Motion,
  tilt = 0,
  turn = 0,
): string {
  const skin = SKIN[look.skin];
  const hair = hairOf(look, id, motion.sway, turn);
  const extras = extrasOf(look);
  const covered = look.extras?.includes('headscarf') ?? false;
  // A hood hides only the ears, while a headscarf also drops the back, front and over layers of
  // the hair.
  const earless = covered || (look.extras?.includes('hood') ?? false);
  const face = headOutline(look, turn);
  // Back hair and head share this transform so that they stay joined, although the body is painted
  // between them. The body leans against the tilt: a tilt of 10 alone turns the head 10 degrees
  // and the body -3.
  const lean = `rotate(${tilt + motion.sway * 0.05} 0 150) translate(0,-8) scale(${PROPORTIONS[faceOf(look).head]})`;
  const far = -light.side;
  const skinFill = `url(#${id}skin)`;
  const front = covered ? '' : hair.front;
  // The shadow on the face is its own outline, stroked 66 wide and pushed 34 towards the light.
  // Half the stroke is 33, so before blurring it clears the lit edge by 1 and reaches about 67
  // inwards on the far side.
  return `<defs>${hair.defs}${gradient(
    `${id}skin`,
    [
      [0, light.side > 0 ? skin.shade : skin.light],
      [0.3, skin.base],
      [0.7, skin.base],
      [1, light.side > 0 ? skin.light : skin.shade],
    ],
    'gradientUnits="userSpaceOnUse" x1="-150" y1="20" x2="150" y2="-30"',
  )}
    <clipPath id="${id}f"><path d="${face}"/></clipPath><clipPath id="${id}n"><path d="${neckOutline(look)}"/></clipPath></defs>
    <g transform="${lean}" filter="url(#${id}rim)">${extras.back}${covered ? '' : hair.back}</g>
    <g filter="url(#${id}rim)" transform="rotate(${-turn * 2.4 - tilt * 0.3} 0 400) translate(${-turn * 10},-22) scale(1.17,1.13)">${clothes(look, id)}
      ${showsNeck(look.wears.kind) ? `<path d="${neckOutline(look)}" fill="${skinFill}"/>` : `<path d="M-44,80V128Q0,160 44,128V80Z" fill="${skinFill}"/>`}
      <g clip-path="url(#${id}n)"><path transform="translate(${far * 10},34)" d="${face}" fill="${skin.shade}" opacity=".85" filter="url(#soft6)"/>
      <path d="M-14,196Q-40,188 -62,190M14,196Q40,188 62,190" stroke="${skin.shade}" stroke-width="5" fill="none" opacity=".6" stroke-linecap="round"/></g>${extras.body}</g>
    <g transform="${lean}">
      <g filter="url(#${id}thin)">${earless ? '' : ears(look, turn)}<path d="${face}" fill="${skinFill}"/></g>
      <g clip-path="url(#${id}f)">
        <path d="${face}" transform="translate(${light.side * 34},-12)" fill="none" stroke="${skin.shade}" stroke-width="66" opacity=".52" filter="url(#soft14)"/>
        <g transform="translate(${far * 3},15)" filter="url(#cast)" opacity=".5">${front}${extras.top}</g>
        <ellipse cx="${light.side * 44}" cy="34" rx="30" ry="20" fill="${skin.light}" opacity=".5" filter="url(#soft10)"/>
      </g>
      ${beardOf(look, turn)}${features(look, motion, turn, id)}<g transform="translate(${turn * 20},0)">${extras.face}</g>
      <g filter="url(#${id}rim)">${front}</g><g filter="url(#${id}thin)">${extras.top}</g>
      ${covered ? '' : `<g filter="url(#${id}thin)">${hair.over}</g>`}
    </g>`;
}
