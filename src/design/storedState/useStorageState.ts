import { deviceStore } from '@/platform/deviceStore';

import { useStoredValue, type StoredState, type StoredStateOptions } from './useStoredValue';

const json = {
  parse: (text: string) => JSON.parse(text) as never,
  write(key: string, value: unknown) {
    if (value === undefined) return;
    deviceStore.setItem(key, JSON.stringify(value)).catch(() => undefined); // the screen keeps it
  },
  storesInitialValue: true,
};

/** State of a screen that survives a restart: a hint that was seen, a counter. */
export function useStorageState<T>(options: StoredStateOptions<T>): StoredState<T> {
  return useStoredValue(options, json);
}
