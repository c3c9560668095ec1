import { useEffect, useRef, useState } from 'react';

import { deviceStore } from '@/platform/deviceStore';

export interface StoredStateOptions<T> {
  storageKeyName: string;
  initialValue: T;
}

/** The value, its setter (which also stores it) and whether the stored value is still being read. */
export type StoredState<T> = readonly [
  value: T,
  setValue: (change: T | ((current: T) => T)) => void,
  isLoading: boolean,
];

interface Format<T> {
  parse: (text: string) => T;
  write: (key: string, value: T) => void;
  /** Also stores the initial value under a key that holds nothing. */
  storesInitialValue?: boolean;
}

/** The key and the format's functions must be the same at every call. */
export function useStoredValue<T>(
  { storageKeyName: key, initialValue }: StoredStateOptions<T>,
  { parse, write, storesInitialValue = false }: Format<T>,
): StoredState<T> {
  const [value, setValue] = useState(initialValue);
  const [isLoading, setLoading] = useState(true);
  const latest = useRef({ value: initialValue, isChanged: false, isLoaded: false });

  useEffect(() => {
    let isCurrent = true;

    async function load() {
      const text = await deviceStore.getItem(key).catch(() => undefined);
      if (!isCurrent) return;
      const stored = typeof text === 'string' ? tryToParse(parse, text) : undefined;
      const now = latest.current;
      if (stored) {
        now.value = stored.value;
        setValue(() => stored.value);
      } else if (now.isChanged || (storesInitialValue && text !== undefined)) {
        write(key, now.value);
      }
      now.isLoaded = true;
      setLoading(false);
    }

    void load();
    return () => {
      isCurrent = false;
    };
  }, [key, parse, write, storesInitialValue]);

  function change(next: T | ((current: T) => T)) {
    const now = latest.current;
    now.value = next instanceof Function ? next(now.value) : next;
    now.isChanged = true;
    setValue(() => now.value);
    if (now.isLoaded) write(key, now.value);
  }

  return [value, change, isLoading];
}

function tryToParse<T>(parse: (text: string) => T, text: string): { value: T } | undefined {
  try {
    return { value: parse(text) };
  } catch {
    return undefined;
  }
}
