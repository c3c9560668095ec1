/*
 * Keeps each value in the secure store under its user name, with the service as `keychainService`,
 * so reading needs the same pair as writing.
 */
import { getItemAsync, setItemAsync } from 'expo-secure-store';

import type { Keychain } from './types';

export const keychain: Keychain = {
  get: (service, userName) => getItemAsync(userName, { keychainService: service }),
  set: (service, userName, value) => setItemAsync(userName, value, { keychainService: service }),
};
