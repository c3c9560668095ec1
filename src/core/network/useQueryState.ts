/*
 * Keeps a value in the query cache, so that components using the same key see what any of them
 * sets.
 */
import { type QueryKey, skipToken, useQuery, useQueryClient } from '@tanstack/react-query';

type Setter<T> = (value: T) => Promise<void>;

export function useQueryState<T>(entry: { key: QueryKey; initialValue: T }): [T, Setter<T>];
export function useQueryState<T>(entry: { key: QueryKey }): [T | undefined, Setter<T>];

/** A value that screens share under a key, with no server behind it. */
export function useQueryState<T>({ key, initialValue }: { key: QueryKey; initialValue?: T }) {
  const queryClient = useQueryClient();
  const { data } = useQuery<T>({ queryKey: key, queryFn: skipToken, staleTime: Infinity });
  const set: Setter<T> = async (value) => {
    // The cache ignores `undefined`, so a value cannot be unset this way.
    queryClient.setQueryData<T>(key, value);
  };
  // The initial value is never written to the cache; a stored null, 0 or false does not fall back
  // to it.
  return [data === undefined ? initialValue : data, set];
}
