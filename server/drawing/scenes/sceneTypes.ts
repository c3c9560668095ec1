import type { Light } from '../figure';
import type { Random } from '../svg';

export const WIDTH = 720;
/** Of a scene. */
export const HEIGHT = 1280;
/** Of the picture: as tall as a card on a tall phone; lower ones cut off the foot. */
export const FRAME_HEIGHT = 1600;

export interface Backdrop {
  light: Light;
  defs?: string;
  /** Out of focus, behind the people. */
  far: string;
  /** Between the far part and the people, a little sharper. */
  near?: string;
  /** Drifts in front of the people. */
  air?: string;
}

/** `time` runs from 0 to 1 and ends where it began. */
export type DrawScene = (random: Random, time: number) => Backdrop;
