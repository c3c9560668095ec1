import { launchImageLibraryAsync } from 'expo-image-picker';

import type { PickedImage, PickOptions } from './types';

export async function launch(options: PickOptions): Promise<PickedImage[] | undefined> {
  const { width, height, isCropped, isMultiple, maxCount } = options;
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsEditing: isCropped && !isMultiple, // the system crops one picture at a time
    aspect: [width, height],
    allowsMultipleSelection: isMultiple,
    selectionLimit: maxCount,
  });
  return assets?.map(({ fileName, uri, mimeType }) => ({
    name: fileName ?? '',
    uri,
    type: mimeType ?? 'image/jpeg',
  }));
}
