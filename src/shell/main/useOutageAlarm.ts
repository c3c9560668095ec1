/*
 * Compares the outage status from the app sync with the watched server events, and lets
 * `nextOutageStep` decide what to do. Declaring or ending an outage warns the operators and writes
 * the new status. The sync query is then invalidated, so the fresh status comes back through the
 * same effect. Telling the user only shows a toast.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { useOnAppActive } from '@/core/device/appState';
import { useTranslation } from '@/core/i18n/useTranslation';
import { errorCodes, failureOf } from '@/core/network/failure';
import { logFailure } from '@/core/network/logFailure';
import { nextOutageStep } from '@/core/outage/outageAlarm';
import { isOutageWatched, OutageApi, outageKeys } from '@/core/outage/outageApi';
import { AppApi, FailureAlertStatus } from '@/core/sync/AppApi';
import { syncKeys, useAppSyncStatus } from '@/core/sync/syncQueries';
import { hideToast, showToast } from '@/design/toasts/toast';

/** Written to the operators, who read Korean. */
const warnings = {
  [FailureAlertStatus.on]: '채팅 서버 오류가 발생했습니다.',
  [FailureAlertStatus.off]: '채팅 서버가 정상화 되었습니다.',
};

/** Every client helps to watch the chat server, and tells its user while replies may fail. */
export function useOutageAlarm(): void {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const status = useAppSyncStatus().data?.config?.failure_alert_status;
  const { data: events, refetch } = useQuery({
    queryKey: outageKeys.events,
    queryFn: () => OutageApi.getEvents(),
    enabled: isOutageWatched,
    staleTime: 0,
  });

  // The warning isn't awaited, so a failure there doesn't keep the status from being set. Both
  // failures are caught here, which lets the caller ignore the promise.
  async function announce(next: keyof typeof warnings) {
    OutageApi.postWarningMessage(warnings[next]).catch((error: unknown) =>
      logFailure('Failed to warn the operators', error),
    );
    try {
      await AppApi.postAppSyncStatus({ failure_alert_status: next });
      await queryClient.invalidateQueries({ queryKey: syncKeys.appSyncStatus });
    } catch (error) {
      // Only some accounts may change it; the others just watch.
      if (failureOf(error).code === errorCodes.FORBIDDEN) return;
      logFailure('Failed to set the outage status', error);
    }
  }

  // Returns a cleanup only when it has shown the toast. That toast doesn't hide by itself: it goes
  // when the status or the events change, or on unmount.
  const takeStep = useEffectEvent(() => {
    const step = nextOutageStep(status, events);
    if (step === 'declare') void announce(FailureAlertStatus.on);
    if (step === 'end') void announce(FailureAlertStatus.off);
    if (step !== 'tell the user') return undefined;
    showToast({ type: 'customErrorToast', text1: t('system.serverIssue'), autoHide: false });
    return hideToast;
  });
  // Hands the result of `takeStep` to React as the cleanup, so the arrow must keep returning it.
  useEffect(() => takeStep(), [status, events]);

  // `refetch` ignores `enabled`, so the condition is repeated here.
  useOnAppActive(() => {
    if (isOutageWatched) void refetch();
  });
}
