/*
 * Turns keyboard heights into 'show' or 'hide' and shares the latest one through the query cache.
 * `useKeyboard` subscribes, keeps the status in its own state and writes it under its id, where
 * `useWillKeyboard` reads it. The status is undefined until the first change arrives.
 */
import { skipToken, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';

import { keyboard } from '@/platform/keyboard';

export type KeyboardStatus = 'show' | 'hide';

const keyboardStatusKey = (id: string) => ['keyboardWillStatus', id] as const;

/** Follows the keyboard, and lets others follow it under the id. */
export function useKeyboard(id = '') {
  const [status, setStatus] = useState<KeyboardStatus>();
  const { mutate } = useWillKeyboardMutation(id);
  // Reports with the latest id, although the effect below subscribes only once.
  const report = useEffectEvent(mutate);

  useEffect(
    () =>
      keyboard.onChange((height) => {
        const next = height > 0 ? 'show' : 'hide';
        setStatus(next);
        report(next);
      }),
    [],
  );

  return { didStatus: status, osKeyboardStatus: status };
}

/** The status that a component with `useKeyboard` and the same id saw last. */
export function useWillKeyboard(id: string) {
  // Nothing is fetched: the entry is filled by `setQueryData` alone, and the infinite times keep
  // it while nobody reads it.
  return useQuery<KeyboardStatus>({
    queryKey: keyboardStatusKey(id),
    queryFn: skipToken,
    staleTime: Infinity,
    gcTime: Infinity,
  });
}

export function useWillKeyboardMutation(id: string) {
  const queryClient = useQueryClient();
  return {
    mutate: (status: KeyboardStatus) => {
      queryClient.setQueryData<KeyboardStatus>(keyboardStatusKey(id), status);
    },
  };
}
