import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { currentSession } from '@/core/auth/session';

type Change<T> = T | ((previous: T) => T);

/**
 * A screen's own copy of a value that screens share under a key: read when the screen opens, and
 * written back when it goes away instead of at every keystroke.
 */
export function useBufferedQueryState<T>(entry: {
  key: QueryKey;
  initialValue: T;
}): [T, (change: Change<T>) => void] {
  const { key, initialValue } = entry;
  const queryClient = useQueryClient();
  const [value, setValue] = useState<T>(() => queryClient.getQueryData<T>(key) ?? initialValue);
  const latest = useRef(value);

  function change(next: Change<T>): void {
    latest.current =
      typeof next === 'function' ? (next as (previous: T) => T)(latest.current) : next;
    setValue(latest.current);
  }

  const writeBack = useEffectEvent(() => queryClient.setQueryData(key, latest.current));
  useEffect(() => {
    const session = currentSession();
    return () => {
      if (session === currentSession()) writeBack(); // the next user finds it empty
    };
  }, []);

  return [value, change];
}
