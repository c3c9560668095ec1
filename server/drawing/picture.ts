/*
 * Builds a picture as one SVG string, or one frame of its loop when a moment is given. The scene
 * is drawn from the seed and relit for the daylight, each person gets a place by index, and all of
 * it is layered from the backdrop up to the shade on top. Film time sets both the scene's clock
 * and a sideways drift, and both are back at their start when it reaches 1. The people's markup
 * serves twice, as the drawing and as the mask for the light on them.
 */
import type { Picture } from './pictureRecords';
import { litBy } from './daylight';
import { STILL, type Motion } from './face';
import { figure, lightFilters } from './figure';
import { SCENES } from './scenes/scenes';
import { FRAME_HEIGHT, HEIGHT, WIDTH } from './scenes/sceneTypes';
import { STYLES } from './styles';
import { darker, randomFrom, verticalGradient } from './svg';

interface Place {
  x: number;
  y: number;
  size: number;
}

/** Heads keep clear of the upper fifth, where the cards have their tabs. */
const PLACES: Record<number, Place[]> = {
  1: [{ x: 360, y: 606, size: 1.36 }],
  2: [
    { x: 226, y: 500, size: 0.98 },
    { x: 498, y: 640, size: 1.06 },
  ],
  3: [
    { x: 184, y: 452, size: 0.84 },
    { x: 536, y: 462, size: 0.84 },
    { x: 360, y: 716, size: 0.94 },
  ],
  4: [
    { x: 206, y: 420, size: 0.74 },
    { x: 526, y: 428, size: 0.74 },
    { x: 184, y: 702, size: 0.8 },
    { x: 536, y: 716, size: 0.8 },
  ],
};

/** What a small round or square picture shows. */
export const FACE_CUT = { x: 60, y: 290, width: 600, height: 600 };
/**
 * As wide as the frame, so that people at both sides stay in, and square because the small
 * pictures cut from it are square and would otherwise be distorted.
 */
export const GROUP_CUT = { x: 0, y: 240, width: WIDTH, height: WIDTH };

/**
 * The region reaches 60% past the shape on each side, since SVG's default of 10% would cut a wide
 * blur off. The size is part of the id, so a blur that a style names has to be in the list in the
 * defs below.
 */
const soft = (size: number) =>
  `<filter id="soft${size}" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur stdDeviation="${size}"/></filter>`;

/** How far down the shade behind the tabs reaches. */
const CALM = 540;
/** Scenes are lower than the frame: they stand on its foot, and the shade lies above them. */
const SCALE = 1.125;

/** Where in their loop scenes stand still. */
const STILL_TIME = 0.35;

export interface Moment {
  /** From 0, which looks like the picture, to 1, which is where it began. */
  time: number;
  motions: Motion[];
}

/** The whole picture as SVG; without a moment it stands still. */
export function draw(picture: Picture, seed: string, moment?: Moment): string {
  const film = moment?.time ?? 0;
  // At film 0.8 the scene's clock is 1.15 % 1 = 0.15; at 1 it is back at 0.35, so the loop closes
  // without a jump.
  const time = (STILL_TIME + film) % 1;
  const style = STYLES[picture.style ?? 'house'];
  const { tint, ...scene } = litBy(SCENES[picture.scene](randomFrom(seed), time), picture.daylight);
  // A quarter through the loop this is 1: people shift 2.5 to the right while near shifts 3 and
  // far 7 to the left, which gives depth.
  const drift = Math.sin(film * 2 * Math.PI);
  const places = PLACES[picture.people.length] ?? [];
  const people = picture.people.map((look, index) => {
    // A fifth person has no place, and then everybody lands on this one spot.
    const { x, y, size } = places[index] ?? { x: 360, y: 600, size: 1 };
    const zoom = size * (picture.zoom ?? 1);
    const alone = picture.people.length === 1;
    // The picture's turn and tilt count only for someone alone. In a group, whoever stands left of
    // 340 looks right by 0.7, whoever stands right of 380 looks left, and anyone between looks
    // ahead.
    const inward = alone ? (picture.turn ?? 0) : x < 340 ? 0.7 : x > 380 ? -0.7 : 0;
    // Heads in a group lean to alternating sides, each a little further: -3, 3.6, -4.2 and 4.8
    // degrees.
    const tilt = alone ? (picture.tilt ?? 0) : (index % 2 ? 3 : -3) * (1 + index * 0.2);
    const motion = moment?.motions[index] ?? STILL;
    const turn = Math.max(-1, Math.min(1, inward + motion.turn));
    return `<g transform="translate(${x + drift * 2.5},${y}) scale(${zoom})">${figure({ ...look, eyeSize: style.eyeSize }, `p${index}`, scene.light, motion, tilt, turn)}</g>`;
  });
  const filters = picture.people.map((_, index) => lightFilters(scene.light, `p${index}`)).join('');
  // Filters change no outline, and drawing them twice takes twice as long.
  const outlines = people.join('').replace(/ filter="[^"]*"/g, '');
  const night = darker(scene.light.shadow, 0.72);
  // Half of the added width, 6.25% of WIDTH, hangs over at each side, and the scene's foot lands
  // exactly on FRAME_HEIGHT.
  const backdrop = `translate(${WIDTH * (1 - SCALE) * 0.5},${FRAME_HEIGHT - HEIGHT * SCALE}) scale(${SCALE})`;
  // Later elements cover earlier ones: the calm shade lies behind the people, scene.air in front
  // of them. Grain and lid stand outside the group that carries the style's whole filter, so it
  // does not change them.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${FRAME_HEIGHT}" viewBox="0 0 ${WIDTH} ${FRAME_HEIGHT}">
    <defs>${style.defs}${[3, 6, 10, 14, 30].map(soft).join('')}${filters}${scene.defs ?? ''}
      <filter id="cast"><feFlood flood-color="${scene.light.shadow}"/><feComposite in2="SourceAlpha" operator="in"/><feGaussianBlur stdDeviation="4"/></filter>
      <filter id="grain" x="0" y="0" width="100%" height="100%"><feTurbulence type="fractalNoise" baseFrequency=".8" numOctaves="2" seed="4"/><feColorMatrix values="0 0 0 0 .5 0 0 0 0 .5 0 0 0 0 .5 .9 0 0 0 -.2"/></filter>
      <mask id="people" style="mask-type:alpha">${outlines}</mask>
      <linearGradient id="dusk" x1="0" y1="0" x2="0" y2="1"><stop offset=".42" stop-color="${scene.light.shadow}" stop-opacity="0"/><stop offset="1" stop-color="${scene.light.shadow}" stop-opacity=".8"/></linearGradient>
      <linearGradient id="key" x1="${scene.light.side > 0 ? 1 : 0}" y1="0" x2="${scene.light.side > 0 ? 0 : 1}" y2=".35"><stop offset="0" stop-color="${scene.light.rim}" stop-opacity=".55"/><stop offset=".5" stop-color="${scene.light.rim}" stop-opacity=".06"/><stop offset="1" stop-color="${scene.light.shadow}" stop-opacity=".75"/></linearGradient>
      ${verticalGradient('calm', [
        [0, night, 0.96],
        [0.38, night, 0.86],
        [0.62, night, 0.42],
        [1, night, 0],
      ])}${verticalGradient('lid', [
        [0, night, 0.9],
        [0.55, night, 0.7],
        [1, night, 0],
      ])}<radialGradient id="vignette" cx=".5" cy=".42" r=".8"><stop offset=".5" stop-opacity="0"/><stop offset="1" stop-opacity=".5"/></radialGradient></defs>
    <g filter="${style.whole}"><rect width="100%" height="100%" fill="${scene.light.shadow}"/>
    <g filter="${style.backdrop}"><g transform="${backdrop}"><g transform="translate(${drift * -7},0)" filter="url(#soft${style.blur[0]})">${scene.far}</g>
    <g transform="translate(${drift * -3},0)" filter="url(#soft${style.blur[1]})">${scene.near ?? ''}</g></g>${tint}</g>${style.behind(scene.light)}
    <rect width="100%" height="${CALM}" fill="url(#calm)"/>
    <g filter="${style.people}">${people.join('')}</g>
    <g mask="url(#people)" style="mix-blend-mode:soft-light"><rect width="100%" height="100%" fill="url(#key)"/></g>
    <rect width="100%" height="100%" fill="url(#dusk)" style="mix-blend-mode:multiply"/>
    <g transform="${backdrop}">${scene.air ?? ''}</g><rect width="100%" height="100%" fill="url(#vignette)"/>
    ${style.over(scene.light)}</g>
    <rect width="100%" height="100%" filter="url(#grain)" opacity="${style.grain}" style="mix-blend-mode:overlay"/><rect width="100%" height="${CALM * 0.42}" fill="url(#lid)"/></svg>`;
}
