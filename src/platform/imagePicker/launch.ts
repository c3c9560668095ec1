/*
 * Opens the system's picker and brings its answer into the app's own form, compressed if a quality
 * is given.
 */
import { launchImageLibraryAsync } from 'expo-image-picker';

import { compress } from './compress';
import type { PickedImage, PickOptions } from './types';

export async function launch(options: PickOptions): Promise<PickedImage[] | undefined> {
  const { width, height, isCropped, isMultiple, maxCount, quality } = options;
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsEditing: isCropped && !isMultiple, // the system crops one picture at a time
    aspect: [width, height],
    allowsMultipleSelection: isMultiple,
    selectionLimit: maxCount,
  });
  // A cancelled dialog has no assets, so `images` is `undefined` and is returned as such below.
  const images = assets?.map(({ fileName, uri, mimeType }) => ({
    name: fileName ?? '',
    uri,
    type: mimeType ?? 'image/jpeg',
  }));
  // Compares with `undefined` because a quality of 0 is valid and still compresses.
  if (!images || quality === undefined) return images;
  return Promise.all(images.map((image) => compress(image, options)));
}
