/*
 * Checks that one user name under two services holds two values, with a map in place of the secure
 * store.
 */
import { keychain } from '.';

jest.mock('expo-secure-store', () => {
  const kept = new Map<string, string>();
  // The service is part of the map's key: `device/id` and `other/id` are two entries. Were the
  // option dropped, both would land on `undefined/id`.
  const at = (key: string, options?: { keychainService?: string }) =>
    `${options?.keychainService}/${key}`;
  return {
    getItemAsync: async (key: string, options?: object) => kept.get(at(key, options)) ?? null,
    setItemAsync: async (key: string, value: string, options?: object) =>
      void kept.set(at(key, options), value),
  };
});

test('services keep their values apart', async () => {
  await keychain.set('device', 'id', 'one');
  await keychain.set('other', 'id', 'two');
  expect(await keychain.get('device', 'id')).toBe('one');
  expect(await keychain.get('other', 'id')).toBe('two');
  expect(await keychain.get('third', 'id')).toBeNull();
});
