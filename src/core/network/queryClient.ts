/*
 * Builds the shared query cache, cuts off fetches whose answer falls silent, and hands the cache
 * to `askAgain`, since the client's own retry is off.
 */
import { QueryClient } from '@tanstack/react-query';

import { askAgain } from './askAgain';
import { endInSilence } from './silence';

/** The one server-state cache of the process. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      networkMode: 'always',
      refetchOnWindowFocus: false,
      retry: false, // see `askAgain`
      staleTime: 60_000,
      behavior: {
        // Infinite queries bring a `behavior` of their own that replaces this one, so their hooks
        // call `endInSilence` themselves.
        onFetch(context) {
          const { fetchFn } = context;
          context.fetchFn = () => endInSilence(fetchFn);
        },
      },
    },
    mutations: { networkMode: 'always' },
  },
});

askAgain(queryClient.getQueryCache());
