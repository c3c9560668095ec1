import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

import type { DeviceStore } from './types';

/** Whoever holds one of these is signed in, so the system's key store encrypts them. */
const secrets = new Set(['accessToken', 'refreshToken']);

export const deviceStore: DeviceStore = {
  getItem: (key) => (secrets.has(key) ? SecureStore.getItemAsync(key) : AsyncStorage.getItem(key)),
  setItem: (key, value) =>
    secrets.has(key) ? SecureStore.setItemAsync(key, value) : AsyncStorage.setItem(key, value),
  removeItem: (key) =>
    secrets.has(key) ? SecureStore.deleteItemAsync(key) : AsyncStorage.removeItem(key),
  async removeItems(keys) {
    await Promise.all(keys.map((key) => deviceStore.removeItem(key)));
  },
};
