import type { QueryKey } from '@tanstack/react-query';

import { queryClient } from './queryClient';

/** Whatever begins with one of the keys is read again: at once where it shows, else when it does. */
export function refresh(...queryKeys: QueryKey[]): void {
  for (const queryKey of queryKeys) void queryClient.invalidateQueries({ queryKey });
}
