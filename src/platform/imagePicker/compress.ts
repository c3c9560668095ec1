/*
 * Renders the picture once to learn its size, then scales it and saves it.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import type { PickedImage, PickOptions } from './types';

/** Makes a JPEG that fits into what was asked for. */
export async function compress(
  picked: PickedImage,
  { width, height, quality }: PickOptions,
): Promise<PickedImage> {
  const image = await ImageManipulator.manipulate(picked.uri).renderAsync();
  // Never above 1, so small pictures are not enlarged. 3000 by 2000 into 1024 by 1024 takes the
  // smaller ratio, 1024 / 3000.
  const scale = Math.min(1, width / image.width, height / image.height);
  // The height is left out and follows in proportion.
  const scaled = await ImageManipulator.manipulate(image)
    .resize({ width: Math.round(image.width * scale) })
    .renderAsync();
  const { uri } = await scaled.saveAsync({ compress: quality, format: SaveFormat.JPEG });
  return { name: picked.name.replace(/\.\w+$/, '.jpg'), uri, type: 'image/jpeg' };
}
