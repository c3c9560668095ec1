import { type Query, QueryClient } from '@tanstack/react-query';
import { isAxiosError } from 'axios';

const RETRIES = 2;
const RECOVERY_TIME = 5000;

/** The server has answered and will not change its mind. */
export function isRefused(error: unknown): boolean {
  const status = isAxiosError(error) ? error.response?.status : undefined;
  return status !== undefined && status >= 400 && status < 500;
}

/** A `refetchInterval`: what did not come, for want of a network or a server, is asked for again. */
export function untilAnswered({ state }: Pick<Query, 'state'>): number | false {
  return state.status === 'error' && !isRefused(state.error) && RECOVERY_TIME;
}

/** The one server-state cache of the process. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      networkMode: 'always',
      refetchOnWindowFocus: false,
      retry: (failures, error) => failures < RETRIES && !isRefused(error),
      refetchInterval: (query) => query.state.data === undefined && untilAnswered(query),
    },
    mutations: { networkMode: 'always' },
  },
});
