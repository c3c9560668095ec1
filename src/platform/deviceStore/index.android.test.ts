/*
 * Follows a token and a plain setting through writing, reading and removal, and looks into both
 * storages behind `deviceStore` to see where the token went.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

import { deviceStore } from '.';

// A map in memory plays the key store; like the real one it answers null for an unknown key.
jest.mock('expo-secure-store', () => {
  const kept = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => kept.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void kept.set(key, value),
    deleteItemAsync: async (key: string) => void kept.delete(key),
  };
});

test('tokens are kept in the key store only, and go with the rest', async () => {
  await deviceStore.setItem('accessToken', 'secret');
  await deviceStore.setItem('language', 'ko');
  // Asked of AsyncStorage directly: `deviceStore` looks for this key in the key store and would
  // not show a stray copy.
  expect(await AsyncStorage.getItem('accessToken')).toBeNull();
  expect(await SecureStore.getItemAsync('accessToken')).toBe('secret');
  expect(await deviceStore.getItem('accessToken')).toBe('secret');
  expect(await deviceStore.getItem('language')).toBe('ko');

  await deviceStore.removeItems(['accessToken', 'language']);
  expect(await deviceStore.getItem('accessToken')).toBeNull();
  expect(await deviceStore.getItem('language')).toBeNull();
});
