/*
 * Holds, for each style, the SVG filters, blur widths, eye size, grain and light layers that turn
 * the same scene and people into a different kind of picture. The `house` entry is neutral, and
 * the other styles spread it first and then replace single fields, so whatever they leave out
 * stays as it is there. A style's filters are written into `defs` and switched on by a `url(#id)`
 * in another field, so the two ids must agree.
 */
import type { Light } from './figure';
import type { Style } from './pictureRecords';

interface Manner {
  /**
   * Filter definitions as SVG text; they must be in the picture before the references in the other
   * fields can work.
   */
  defs: string;
  /** Filters of the scene, of the people and of all together. */
  backdrop: string;
  people: string;
  whole: string;
  /** How far out of focus the far and the near part of the scene are. */
  blur: [far: number, near: number];
  eyeSize: number;
  grain: number;
  /** Lies between the scene and the people, and above everything. */
  behind: (light: Light) => string;
  over: (light: Light) => string;
}

/**
 * The region is exactly the box of the filtered element, so a blur or outline is cut off at its
 * edge. Without sRGB the steps would reckon in linear light, SVG's default, and all the tuned
 * numbers would give other colours.
 */
const filter = (id: string, steps: string) =>
  `<filter id="${id}" x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB">${steps}</filter>`;

/**
 * Changing a value here also changes the styles that don't set it themselves; `eyeSize` 1, for
 * instance, reaches illustrated and cinematic.
 */
const house: Manner = {
  defs: '',
  backdrop: 'none',
  people: 'none',
  whole: 'none',
  blur: [6, 3],
  eyeSize: 1,
  grain: 0.1,
  behind: () => '',
  over: () => '',
};

/**
 * In `gloss`, brightness becomes the alpha that the lighting reads as height; shine below about
 * 0.32 (.42 / 1.3) falls to nothing, and the rest is kept within the figure. In `ink`, the kernel
 * adds up to zero, so flat areas give no line, and the merge order puts the outline beneath the
 * colours and the inner lines on top. In `wash`, the unmoved picture lies under the displaced one
 * to fill gaps, then each channel drops to six levels.
 */
export const STYLES: Record<Style | 'house', Manner> = {
  house,
  // A lens that blurs the distance, skin that glows a little, colours as they are outdoors.
  realistic: {
    ...house,
    defs: filter(
      'photo',
      `<feGaussianBlur stdDeviation="7" result="haze"/><feBlend in="haze" in2="SourceGraphic" mode="soft-light" result="glow"/>
        <feComposite in="glow" in2="SourceGraphic" operator="arithmetic" k2=".5" k3=".5"/>
        <feColorMatrix type="saturate" values=".78"/>`,
    ),
    whole: 'url(#photo)',
    blur: [14, 10],
    eyeSize: 0.94,
    grain: 0.2,
  },
  // Smooth, shining surfaces and large eyes.
  '3d_anime': {
    ...house,
    defs:
      filter(
        'gloss',
        `<feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 .3 .45 .25 0 0"/><feGaussianBlur stdDeviation="11" result="relief"/>
        <feSpecularLighting in="relief" surfaceScale="16" specularConstant="1" specularExponent="26" lighting-color="#fff"><feDistantLight azimuth="235" elevation="46"/></feSpecularLighting>
        <feComposite in2="SourceGraphic" operator="arithmetic" k2="1.3" k4="-.42"/><feGaussianBlur stdDeviation="5"/>
        <feComposite in2="SourceAlpha" operator="in" result="shine"/><feBlend in="shine" in2="SourceGraphic" mode="screen"/>`,
      ) +
      filter(
        'candy',
        '<feColorMatrix type="saturate" values="1.45"/><feComponentTransfer><feFuncR type="gamma" exponent=".82"/><feFuncG type="gamma" exponent=".82"/><feFuncB type="gamma" exponent=".78"/></feComponentTransfer>',
      ),
    people: 'url(#gloss)',
    whole: 'url(#candy)',
    blur: [10, 6],
    eyeSize: 1.3,
    grain: 0,
  },
  // Ink on paper: flat colours within dark lines.
  illustrated: {
    ...house,
    defs:
      filter(
        'ink',
        `<feMorphology in="SourceAlpha" operator="dilate" radius="4" result="wide"/><feFlood flood-color="#1c1420"/><feComposite in2="wide" operator="in" result="outline"/>
        <feConvolveMatrix in="SourceGraphic" order="3" kernelMatrix="1 1 1 1 -8 1 1 1 1" preserveAlpha="true" result="edges"/>
        <feColorMatrix in="edges" values="0 0 0 0 .11 0 0 0 0 .08 0 0 0 0 .13 1.9 1.9 1.9 0 -.34" result="lines"/>
        <feColorMatrix in="SourceGraphic" type="saturate" values="1.25" result="flat"/>
        <feMerge><feMergeNode in="outline"/><feMergeNode in="flat"/><feMergeNode in="lines"/></feMerge>`,
      ) +
      filter(
        'wash',
        `<feTurbulence type="fractalNoise" baseFrequency=".02" numOctaves="2" seed="3" result="water"/><feDisplacementMap in="SourceGraphic" in2="water" scale="18" xChannelSelector="R" yChannelSelector="G" result="moved"/>
        <feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="moved"/></feMerge><feComponentTransfer><feFuncR type="discrete" tableValues=".2 .4 .58 .74 .88 .98"/><feFuncG type="discrete" tableValues=".2 .4 .58 .74 .88 .96"/><feFuncB type="discrete" tableValues=".24 .42 .58 .72 .84 .92"/></feComponentTransfer>`,
      ),
    people: 'url(#ink)',
    backdrop: 'url(#wash)',
    blur: [6, 3],
    grain: 0.26,
  },
  // Orange light against blue shadows, and a lamp that streaks across the lens.
  cinematic: {
    ...house,
    defs:
      filter(
        'film',
        `<feColorMatrix values="1.08 .08 -.08 0 -.03 .03 .98 .03 0 -.03 -.12 .16 .96 0 .02"/>
      <feComponentTransfer><feFuncR type="table" tableValues="0 .16 .47 .84 1"/><feFuncG type="table" tableValues=".03 .2 .46 .75 .95"/><feFuncB type="table" tableValues=".1 .26 .43 .62 .8"/></feComponentTransfer>`,
      ) + filter('reel', '<feColorMatrix values=".5 .1 0 0 0 .06 .62 .1 0 .03 .04 .2 .72 0 .08"/>'),
    backdrop: 'url(#reel)',
    whole: 'url(#film)',
    blur: [14, 10],
    grain: 0.24,
    // The streak is 620 wide to each side, so from x 600 it reaches -20 and from 120 it reaches
    // 740, crossing the full width of 720 either way. Screen blending can only lighten the scene.
    // The ids `soft3` and `soft30` are not in this style's `defs`, so the picture has to define
    // them as well.
    behind: ({ side, rim }) => {
      const x = side > 0 ? 600 : 120;
      return `<g style="mix-blend-mode:screen"><ellipse cx="${x}" cy="560" rx="620" ry="7" fill="${rim}" opacity=".9" filter="url(#soft3)"/><ellipse cx="${x}" cy="560" rx="330" ry="150" fill="${rim}" opacity=".55" filter="url(#soft30)"/></g>`;
    },
    // Shadow falls on the side away from the lamp: with `side` above 0 the lamp is on the right,
    // and the dark starts at the left and is gone at 62% of the width.
    over: ({ side }) =>
      `<linearGradient id="dark" x1="${side > 0 ? 0 : 1}" x2="${side > 0 ? 1 : 0}"><stop offset=".1" stop-color="#06121f" stop-opacity=".5"/><stop offset=".62" stop-color="#06121f" stop-opacity="0"/></linearGradient><rect width="100%" height="100%" fill="url(#dark)"/>`,
  },
};
