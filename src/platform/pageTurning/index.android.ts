/*
 * Does nothing: attaching ignores its arguments and returns an empty detach function.
 */
import type { PageTurning } from './types';

export const pageTurning: PageTurning = { attach: () => () => undefined };
