/*
 * Adds pictures through the phone's photo library with file system and media library replaced by
 * mocks, so that no file is touched. The mocked entries build their addresses from parent and name
 * as they are created, and each deletion lands in `deleted`, which the test counts at the end.
 */
import { File } from 'expo-file-system';
import { Asset } from 'expo-media-library';

import { photoLibrary } from '.';

const deleted: string[] = [];

// Node's real generator, because the test depends on two ids that differ.
jest.mock('expo-crypto', () => ({
  randomUUID: jest.requireActual<typeof import('node:crypto')>('node:crypto').randomUUID,
}));
jest.mock('expo-file-system', () => {
  class Entry {
    uri: string;
    constructor(parent: { uri: string }, name: string) {
      this.uri = `${parent.uri}/${name}`;
    }
    create() {}
    delete() {
      deleted.push(this.uri);
    }
    static downloadFileAsync = jest.fn((_url: string, file: Entry) => Promise.resolve(file));
  }
  return { Directory: Entry, File: Entry, Paths: { cache: { uri: 'file:///cache' } } };
});
jest.mock('expo-media-library', () => ({
  Asset: { create: jest.fn(() => Promise.resolve()) },
  requestPermissionsAsync: jest.fn(),
}));

test('two pictures of one name never meet, and nothing stays in the cache', async () => {
  await Promise.all([
    photoLibrary.add('https://media/a/1.png', '1.png'),
    photoLibrary.add('https://media/b/1.png', '1.png'),
  ]);
  const added = jest.mocked(Asset.create).mock.calls.map(([uri]) => uri);
  expect(new Set(added).size).toBe(2);
  // The folder alone tells them apart; the file keeps the name it was given.
  expect(added.every((uri) => uri.endsWith('/1.png'))).toBe(true);

  jest.mocked(File.downloadFileAsync).mockRejectedValueOnce(new Error('offline'));
  await expect(photoLibrary.add('https://media/c.png', 'c.png')).rejects.toThrow('offline');
  // Two folders from the pictures that were added, and one from the download that failed.
  expect(deleted).toHaveLength(3);
});
