import { deviceStore } from '@/platform/deviceStore';

import { useStoredValue, type StoredState, type StoredStateOptions } from './useStoredValue';

/** The session's own; a screen that wrote them could undo a renewal or a sign-out. */
const READ_ONLY_KEYS = ['accessToken', 'refreshToken'];

const plain = {
  parse: (text: string) => text,
  write(key: string, value: string | undefined) {
    if (value === undefined || READ_ONLY_KEYS.includes(key)) return;
    deviceStore.setItem(key, value).catch(() => undefined); // the screen keeps it
  },
};

/** Like `useStorageState`, for keys that hold a text as it is. */
export function usePlainStorageState(
  options: StoredStateOptions<string | undefined>,
): StoredState<string | undefined> {
  return useStoredValue(options, plain);
}
