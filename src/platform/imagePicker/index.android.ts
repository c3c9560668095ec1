/*
 * Needs nothing beyond `launch`, as the system's own dialog does the cropping.
 */
import { launch } from './launch';
import type { ImagePicker } from './types';

export const imagePicker: ImagePicker = { pick: launch };
