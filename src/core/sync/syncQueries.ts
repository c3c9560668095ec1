import { useQuery } from '@tanstack/react-query';

import { replaceRefreshToken } from '@/core/auth/session';
import { logFailure } from '@/core/network/logFailure';
import { Emitter } from '@/emitter';
import { deviceFacts } from '@/platform/deviceFacts';

import { abtApi, AppApi } from './AppApi';

export const syncKeys = {
  appSyncStatus: ['appSyncStatus'] as const,
  abt: ['abt'] as const,
};

const rewards = new Emitter<{ granted: [keps: number] }>();

/** The day's reward comes with whichever sync is the first, so no screen may keep it to itself. */
export function onDailyReward(listener: (keps: number) => void): () => void {
  return rewards.on('granted', listener);
}

async function sync() {
  const { tokens, accessToken, ...item } = await AppApi.appSync({
    time_zone: deviceFacts.timeZone(),
  });
  console.info('📍 AppSync', item);
  if (tokens?.refresh_token) await replaceRefreshToken(tokens.refresh_token, accessToken);
  const { daily_point = 0, ...status } = item;
  if (daily_point > 0) rewards.emit('granted', daily_point);
  return status;
}

/** Run-time settings and test groups. Each screen that opens asks anew. */
export function useAppSyncStatus({ enabled = true } = {}) {
  return useQuery({
    queryKey: syncKeys.appSyncStatus,
    queryFn: () =>
      sync().catch((error: unknown) => {
        logFailure('Failed to sync', error);
        throw error;
      }),
    enabled,
    staleTime: 0,
  });
}

/** For what comes and goes within a screen: reads the last answer and asks for none. */
export function useKnownAbts() {
  return useAppSyncStatus({ enabled: false }).data?.abts;
}

export function useAbt() {
  return useQuery({ queryKey: syncKeys.abt, queryFn: () => abtApi.getAbt() });
}
