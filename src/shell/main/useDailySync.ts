/*
 * Refetches the app's sync status when the user or the stored language becomes known, and whenever
 * the app becomes active. The reward doesn't come back from the refetch here: it arrives through
 * `onDailyReward`, which leads to a toast, fresh balances and an analytics event.
 */
import { useEffect, useEffectEvent } from 'react';

import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { useAuthMe } from '@/core/auth/authQueries';
import { useOnAppActive } from '@/core/device/appState';
import { useLanguageStorage } from '@/core/i18n/useLanguageStorage';
import { useTranslation } from '@/core/i18n/useTranslation';
import { onDailyReward, useAppSyncStatus } from '@/core/sync/syncQueries';
import { showToast } from '@/design/toasts/toast';
import { refreshBalances } from '@/wallet/pointQueries';

/** Syncs at every chance, and says so when that brings the day's reward. */
export function useDailySync(): void {
  const { t } = useTranslation();
  const { isLoading: isLanguageUnknown } = useLanguageStorage();
  const { refetch } = useAppSyncStatus({ enabled: !isLanguageUnknown }); // it names the language
  const { data: user } = useAuthMe();

  const receive = useEffectEvent((amount: number) => {
    showToast({ type: 'customSuccessToast', text1: t('system.receivedDailyKeps', { amount }) });
    refreshBalances();
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.POINT_EARNED,
      properties: { point: amount, type: 'reward' },
    });
  });
  // Subscribes once. The effect event lets the toast use the current translation without
  // subscribing anew.
  useEffect(() => onDailyReward((amount) => receive(amount)), []);

  // With `cancelRefetch: false` a call during a running request joins it, so triggers that fall
  // together cause one request.
  const sync = () => void refetch({ cancelRefetch: false });
  const syncForUser = useEffectEvent(sync);
  // Checks the language itself, because `refetch` also runs while a query is disabled.
  useEffect(() => {
    if (user && !isLanguageUnknown) syncForUser();
  }, [user, isLanguageUnknown]);
  useOnAppActive(sync);
}
