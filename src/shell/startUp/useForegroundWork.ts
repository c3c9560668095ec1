import { useEffect, useEffectEvent } from 'react';

import { ChatApi } from '@/chat/ChatApi';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { useOnAppActive } from '@/core/device/appState';
import { subscribeBrazePushTokenRefresh } from '@/core/device/messagingToken';
import { doInitialDeeplink, parseDeeplink } from '@/core/links/incomingLinks';
import { requestNotificationPermission } from '@/engagement/push/pushPermission';
import { links } from '@/platform/links';
import { push } from '@/platform/push';
import { screenshots } from '@/platform/screenshots';

import { postDeviceAndAppOpen, storeRegion } from './appOpen';

let isRefreshing = false;

/** One at a time; a refresh asked for meanwhile would change nothing. */
async function refreshChatRecommendations(): Promise<void> {
  if (isRefreshing) return;
  isRefreshing = true;
  await ChatApi.postChatRecommendationRefresh().catch(() => undefined);
  isRefreshing = false;
}

function useIncomingLinks(isReady: boolean): void {
  // Before there are screens, a link waits for them like the one that started the app.
  const open = useEffectEvent((link: string) => {
    const handled = isReady ? parseDeeplink(link) : doInitialDeeplink(link);
    handled.catch(() => undefined);
  });

  useEffect(() => {
    links
      .initial()
      .then((link) => (link ? doInitialDeeplink(link) : undefined))
      .catch(() => undefined);
    return links.onLink((link) => {
      // The attribution service may have its say about the same link first.
      setTimeout(() => open(link), 0);
    });
  }, []);
}

/** What goes on around the screens from the first moment, and again at each return to the app. */
export function useForegroundWork(isReady: boolean): void {
  useEffect(
    () =>
      screenshots.onTaken(() =>
        StatisticsFactory.getInstance().logEvent({ event: STATISTICS_EVENTS.SCREENSHOT }),
      ),
    [],
  );
  useEffect(() => {
    void storeRegion();
    void postDeviceAndAppOpen();
    void refreshChatRecommendations();
  }, []);
  useOnAppActive(() => {
    void postDeviceAndAppOpen();
    void refreshChatRecommendations();
  });
  useIncomingLinks(isReady);
  useEffect(() => subscribeBrazePushTokenRefresh(), []);
  useEffect(() => {
    if (!isReady) return;
    push.requestPermission().catch(() => undefined);
    void requestNotificationPermission();
  }, [isReady]);
}
