import { useQuery } from '@tanstack/react-query';

import { getRefreshToken, replaceRefreshToken } from '@/core/auth/session';
import { deviceFacts } from '@/platform/deviceFacts';

import { abtApi, AppApi } from './AppApi';

export const syncKeys = {
  appSyncStatus: ['appSyncStatus'] as const,
  abt: ['abt'] as const,
};

/** Run-time settings and test groups; every screen shares the one answer. */
export function useAppSyncStatus() {
  return useQuery({
    queryKey: syncKeys.appSyncStatus,
    queryFn: async () => {
      const seen = await getRefreshToken();
      const { tokens, ...item } = await AppApi.appSync({ time_zone: deviceFacts.timeZone() });
      if (tokens?.refresh_token) await replaceRefreshToken(seen, tokens.refresh_token);
      return item;
    },
  });
}

export function useAbt() {
  return useQuery({ queryKey: syncKeys.abt, queryFn: () => abtApi.getAbt() });
}
