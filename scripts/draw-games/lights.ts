/**
 * Builds two strips of red light, each a rectangle filled with a radial gradient. The gradient's
 * centre lies in the middle of the upper or lower edge, so half of the glow shows and fades
 * inwards. The id passed here must match the url in the shapes.
 */
const fade = (id: string, x: string, y: string) => `
  <radialGradient id="${id}" cx="${x}" cy="${y}" r=".62">
    <stop offset="0" stop-color="#fff1f4"/><stop offset=".14" stop-color="#ffb3c2" stop-opacity=".85"/>
    <stop offset=".45" stop-color="#ff3a56" stop-opacity=".4"/><stop offset="1" stop-color="#ff3a56" stop-opacity="0"/>
  </radialGradient>`;

/** Lamps behind the upper and the lower edge of a reel. */
export const LIGHTS = [
  {
    name: 'slot_light_top',
    shapes: '<rect width="90" height="32" fill="url(#top)"/>',
    colours: fade('top', '.5', '0'),
    grid: [90, 32] as const,
  },
  {
    name: 'slot_light_bottom',
    shapes: '<rect width="90" height="21" fill="url(#bottom)"/>',
    colours: fade('bottom', '.5', '1'),
    grid: [90, 21] as const,
  },
];
