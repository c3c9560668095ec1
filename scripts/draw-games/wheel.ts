/*
 * Builds the wheel as separate SVG layers: a board at the back, the sections that turn, a fixed
 * border above them and a pointer. The number of sections and their order come from the game
 * rules, so the picture follows them. The layers have grids of different sizes and so different
 * centres (160, 150 and 145), which is why the helpers take the centre or have it written in.
 */
import { times } from '../../server/drawing/svg';
import { MULTIPLIER_SECTIONS } from '../../src/wallet/games/gameRules';
import { gold, solid } from './material';

/**
 * Degrees for each section: ten sections, for example, would get 36 each.
 */
const TURN = 360 / MULTIPLIER_SECTIONS.length;

/**
 * Turns an angle, clockwise from the top, into a point on a circle. With at(90, 139, 150) the
 * result is 289,150, straight to the right of the centre.
 */
const at = (degrees: number, radius: number, centre: number) => {
  const angle = (degrees * Math.PI) / 180;
  return [centre + Math.sin(angle) * radius, centre - Math.cos(angle) * radius] as const;
};

/**
 * Spreads the lamps evenly, 15 degrees apart for 24 of them. Each is a small disc over a glow 2.6
 * times as wide.
 */
const bulbs = (count: number, radius: number, centre: number, size: number) =>
  times(count, (index) => {
    const [x, y] = at((index * 360) / count, radius, centre);
    // The colours alternate, which closes without two equal neighbours only if the count is even.
    const isPink = index % 2 === 1;
    return `<circle cx="${x}" cy="${y}" r="${size * 2.6}" fill="url(#${isPink ? 'pinkGlow' : 'warmGlow'})"/>
      <circle cx="${x}" cy="${y}" r="${size}" fill="${isPink ? '#ffc2cf' : '#fff6d8'}"/>`;
  });

/**
 * Fades to nothing at the rim of the shape it fills, so the circle has no visible edge.
 */
const glow = (id: string, colour: string) =>
  `<radialGradient id="${id}"><stop offset="0" stop-color="${colour}" stop-opacity=".95"/>
    <stop offset=".4" stop-color="${colour}" stop-opacity=".4"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>`;

/** The face of the wheel: behind the part that turns. */
export const BOARD = `
  <circle cx="160" cy="160" r="160" fill="url(#halo)"/>
  <circle cx="160" cy="160" r="154" fill="url(#gold)" filter="url(#volume)"/>
  <circle cx="160" cy="160" r="150.500" fill="url(#velvet)"/>`;

/**
 * The fill is the id of a gradient in DEFINITIONS, while the label is a plain colour.
 */
interface Look {
  fill: string;
  label: string;
}

/**
 * Keyed by multiplier. Each value in the game rules needs an entry, or section throws while this
 * module is being loaded.
 */
const LOOKS: Record<number, Look> = {
  1: { fill: 'night', label: '#f0c9e2' },
  2: { fill: 'rose', label: '#ffffff' },
  3: { fill: 'violet', label: '#ffffff' },
  4: { fill: 'teal', label: '#ffffff' },
  5: { fill: 'prize', label: '#7d0c2c' },
};

/**
 * Draws the slice between the top and TURN degrees, then rotates it into place by its index. The
 * label is turned by half a section more, so it stands in the middle of its slice.
 */
function section(multiplier: number, index: number): string {
  const look = LOOKS[multiplier];
  if (!look) throw new Error(`No colour for the multiplier ${multiplier}`);
  // Both corners lie 139 from the centre. The arc between them is drawn as the shorter one, which
  // holds as long as a section is no more than half of the wheel.
  const [fromX, fromY] = at(0, 139, 150);
  const [toX, toY] = at(TURN, 139, 150);
  // A multiplier of 1 gets smaller type and no star.
  const isSmall = multiplier === 1;
  return `<g transform="rotate(${index * TURN} 150 150)">
    <path d="M150 150L${fromX} ${fromY}A139 139 0 0 1 ${toX} ${toY}Z" fill="url(#${look.fill})"/>
    <g transform="rotate(${TURN / 2} 150 150)">
      <text x="150" y="${isSmall ? 61 : 64}" text-anchor="middle" font-size="${isSmall ? 27 : 38}" fill="${look.label}" filter="url(#small)">×${multiplier}</text>
      ${isSmall ? '' : '<path d="M150 77l2 4.300 4.700.6-3.500 3.200.9 4.700-4.100-2.300-4.100 2.300.9-4.700-3.500-3.200 4.700-.6z" fill="#fff" opacity=".75"/>'}
    </g></g>`;
}

/** The part that turns; at rest the first section lies to the right of the top. */
export const SPIN_BOARD = `
  ${MULTIPLIER_SECTIONS.map(section).join('')}
  ${times(
    MULTIPLIER_SECTIONS.length,
    (index) =>
      `<rect x="148.800" y="11" width="2.400" height="139" fill="url(#gold)" transform="rotate(${index * TURN} 150 150)"/>`,
  )}
  <circle cx="150" cy="150" r="33" fill="#2a0a26" opacity=".6"/>`;

/** The ring of lamps and the light on the wheel: what stands still over the turning part. */
export const BORDER = `
  <circle cx="145" cy="145" r="130" fill="url(#dome)"/>
  <path fill-rule="evenodd" d="M145 1a144 144 0 1 1 0 288a144 144 0 1 1 0-288m0 15a129 129 0 1 0 0 258a129 129 0 1 0 0-258"
    fill="url(#crimson)" filter="url(#volume)"/>
  <g fill="none" stroke="url(#gold)"><circle cx="145" cy="145" r="142.500" stroke-width="3"/><circle cx="145" cy="145" r="130" stroke-width="2.500"/></g>
  ${bulbs(24, 136.3, 145, 2.7)}
  <path d="M40 96A116 116 0 0 1 145 30c-38 8-76 30-105 66" fill="#fff" opacity=".1"/>`;

/** Points at the top of the wheel. */
export const POINTER = `
  <path d="M40 1c1.600 0 2.800 1 3.400 2.600L54 34H26L36.600 3.600C37.200 2 38.400 1 40 1" fill="url(#gold)" filter="url(#volume)"/>
  <path d="M40 5v24H29.500z" fill="#fff" opacity=".35"/>
  <circle cx="40" cy="46" r="25" fill="url(#gold)" filter="url(#volume)"/>
  <circle cx="40" cy="46" r="19" fill="#7d0c2c"/>
  <circle cx="40" cy="46.600" r="18" fill="url(#crimson)"/>
  <path d="M40 35l3.400 7.300 8 1-5.900 5.500 1.500 7.900-7-3.900-7 3.900 1.500-7.900-5.900-5.500 8-1z" fill="url(#gold)" filter="url(#small)"/>
  <path d="M24 42a17 17 0 0 1 29-8c-9-1-20 1-29 8" fill="#fff" opacity=".3"/>`;

/**
 * The prize gradient has the same colours as gold under its own id. The halo only begins to fade
 * at 90% of its radius, 144 of 160, so what shows beyond the golden disc of 154 is its faint outer
 * end.
 */
export const DEFINITIONS = [
  gold('gold'),
  solid('crimson', '#ff6b86', '#d81e4c', '#7a0930'),
  solid('night', '#5a2b63', '#3a1846', '#230c2e'),
  solid('rose', '#ff7a93', '#f43a60', '#b3143f'),
  solid('violet', '#b37bff', '#7d3fe0', '#4a1e9e'),
  solid('teal', '#63e0d2', '#17a2a0', '#0a5f72'),
  gold('prize'),
  glow('warmGlow', '#ffd98a'),
  glow('pinkGlow', '#ff6b8c'),
  `<radialGradient id="velvet"><stop offset=".8" stop-color="#3a0a2a"/><stop offset="1" stop-color="#7a0f38"/></radialGradient>`,
  `<radialGradient id="halo"><stop offset=".9" stop-color="#ff3a56" stop-opacity=".5"/><stop offset="1" stop-color="#ff3a56" stop-opacity="0"/></radialGradient>`,
  `<radialGradient id="dome" cx=".4" cy=".3" r=".8"><stop offset="0" stop-color="#fff" stop-opacity=".28"/>
    <stop offset=".45" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#12031a" stop-opacity=".5"/></radialGradient>`,
].join('');
