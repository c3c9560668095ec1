import { skipToken, useQuery } from '@tanstack/react-query';

import { queryClient } from '@/core/network/queryClient';

type Flags = Readonly<Record<string, boolean>>;

/**
 * What the user said yes or no to, by id: known to every screen at once. It lives in the cache, so
 * that signing out forgets it. Every change starts from what the cache holds at that moment.
 */
export interface SharedFlags {
  queryKey: readonly [string];
  get: (id: string) => boolean | undefined;
  set: (id: string, value: boolean) => void;
  /** Fills in what is not known yet and leaves the rest alone. */
  seed: (flags: Flags) => void;
}

export function sharedFlags(key: string): SharedFlags {
  const queryKey = [key] as const;
  const change = (update: (flags: Flags) => Flags) =>
    queryClient.setQueryData<Flags>(queryKey, (flags = {}) => update(flags));
  // The records that seeded it may be old by the time it would be seeded again.
  queryClient.setQueryDefaults(queryKey, { gcTime: Infinity, staleTime: Infinity });

  return {
    queryKey,
    get: (id) => queryClient.getQueryData<Flags>(queryKey)?.[id],
    set: (id, value) => change((flags) => ({ ...flags, [id]: value })),
    seed: (unknown) => change((flags) => ({ ...unknown, ...flags })),
  };
}

/** Redraws only when this one flag changes. */
export function useSharedFlag(flags: SharedFlags, id: string): boolean | undefined {
  return useQuery<Flags, Error, boolean | undefined>({
    queryKey: flags.queryKey,
    queryFn: skipToken,
    select: (all) => all[id],
  }).data;
}
