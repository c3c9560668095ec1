import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { useAuthMe } from '@/core/auth/authQueries';
import { useOnAppActive } from '@/core/config/appState';
import { useLanguageStorage } from '@/core/i18n/useLanguageStorage';
import { useTranslation } from '@/core/i18n/useTranslation';
import { AppApi } from '@/core/sync/AppApi';
import { syncKeys } from '@/core/sync/syncQueries';
import { showToast } from '@/design/toasts/toast';
import { deviceFacts } from '@/platform/deviceFacts';
import { refreshBalances } from '@/wallet/pointQueries';

/** Collects the daily reward, at the first chance of each day. */
export function useDailySync(): void {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const { isLoading: isLanguageLoading } = useLanguageStorage();
  const { data: user } = useAuthMe();

  async function checkRewardsAndUpdateKeps() {
    try {
      const { daily_point: amount = 0 } = await AppApi.appSync({
        time_zone: deviceFacts.timeZone(),
      });
      if (amount <= 0) return;
      showToast({ type: 'customSuccessToast', text1: t('system.receivedDailyKeps', { amount }) });
      refreshBalances();
      StatisticsFactory.getInstance().logEvent({
        event: STATISTICS_EVENTS.POINT_EARNED,
        properties: { point: amount, type: 'reward' },
      });
    } catch (error) {
      console.error('Failed to sync:', error instanceof Error ? error.message : error);
    }
  }
  const check = useEffectEvent(() => void checkRewardsAndUpdateKeps());

  useEffect(() => {
    if (!isLanguageLoading) check();
  }, [isLanguageLoading, user]);

  useOnAppActive(() => {
    void checkRewardsAndUpdateKeps();
    void queryClient.invalidateQueries({ queryKey: syncKeys.appSyncStatus });
  });
}
