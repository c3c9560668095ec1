/*
 * Gives the device's own time, with no shift added.
 */
import type { Clock } from './types';

export const clock: Clock = { now: () => Date.now() };
