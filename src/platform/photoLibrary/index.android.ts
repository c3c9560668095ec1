/*
 * Adds a picture to the device's photos by way of a temporary file in the cache.
 */
import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';

import type { PhotoLibrary } from './types';

export const photoLibrary: PhotoLibrary = {
  // `true` asks for leave to write only, not to read the user's photos.
  mayAdd: async () => (await requestPermissionsAsync(true)).granted,
  async add(url, fileName) {
    // A folder for each: two pictures may have the same name.
    const folder = new Directory(Paths.cache, `picture-${randomUUID()}`);
    folder.create();
    try {
      const file = await File.downloadFileAsync(url, new File(folder, fileName));
      await Asset.create(file.uri);
    } finally {
      // Runs after a failure too, and the error still reaches the caller.
      folder.delete();
    }
  },
};
