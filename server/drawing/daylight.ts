/*
 * Shifts a scene's rim and shadow colours towards those of a time of day and adds a full-size tint
 * to blend over the picture.
 */
import type { Daylight } from './pictureRecords';
import type { Backdrop } from './scenes/sceneTypes';
import { mix } from './svg';

const DAYLIGHTS = {
  day: { rim: '#fff6df', shadow: '#3a4a72', share: 0.45, tint: ['#fff3d6', 0.34, 'soft-light'] },
  evening: { rim: '#ffb469', shadow: '#4a1f4a', share: 0.6, tint: ['#ff8a4a', 0.4, 'soft-light'] },
  night: { rim: '#a9c9ff', shadow: '#0c1136', share: 0.62, tint: ['#3f4fa0', 0.72, 'multiply'] },
} as const;

/** A scene at another time of day than its own. */
export function litBy(scene: Backdrop, daylight?: Daylight): Backdrop & { tint: string } {
  // Without a daylight the scene keeps its own colours, and the empty tint draws nothing.
  if (!daylight) return { ...scene, tint: '' };
  const { rim, shadow, share, tint } = DAYLIGHTS[daylight];
  const [colour, strength, blend] = tint;
  // Builds new objects, so the scene passed in stays as it was.
  return {
    ...scene,
    light: {
      ...scene.light,
      rim: mix(scene.light.rim, rim, share),
      shadow: mix(scene.light.shadow, shadow, share),
    },
    tint: `<rect width="100%" height="100%" fill="${colour}" opacity="${strength}" style="mix-blend-mode:${blend}"/>`,
  };
}
