/*
 * Joins the outdoor and indoor drawings into one table keyed by Scene.
 */
import type { Scene } from '../pictureRecords';
import { INDOORS } from './indoors';
import { OUTDOORS } from './outdoors';
import type { DrawScene } from './sceneTypes';

export const SCENES: Record<Scene, DrawScene> = { ...OUTDOORS, ...INDOORS };
