/*
 * Does nothing, but still returns a function to end it.
 */
import type { ScrollLink } from './types';

export const scrollLink: ScrollLink = { attach: () => () => undefined };
