/*
 * Keeps the values in AsyncStorage, with service and user name joined into one key.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import type { Keychain } from './types';

/**
 * `device` and `id` give `local.keychain.device.id`.
 */
const keyOf = (service: string, userName: string) => `local.keychain.${service}.${userName}`;

export const keychain: Keychain = {
  get: (service, userName) => AsyncStorage.getItem(keyOf(service, userName)),
  set: (service, userName, value) => AsyncStorage.setItem(keyOf(service, userName), value),
};
