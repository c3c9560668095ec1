import { Redirect, router, usePathname } from 'expo-router';
import { useEffect, useRef } from 'react';

import { useGetConversations } from '@/chat/conversationQueries';
import { mixpanelStatistics } from '@/core/analytics/providers/mixpanelStatistics';
import { SCREENS } from '@/core/config/screens';
import { useAppSyncStatus } from '@/core/sync/syncQueries';

import { chooseLanding } from './chooseLanding';

/** Shows the chats at once, and moves on when the user's test group or an empty list says so. */
export function Index() {
  const conversations = useGetConversations();
  const sync = useAppSyncStatus();
  // Whoever has opened another page meanwhile, by a link or a tap, stays there.
  const isOnChats = usePathname() === `/${SCREENS.CHAT}`;
  const isDecided = useRef(false);
  const isLoading = conversations.isLoading || sync.isLoading;

  useEffect(() => {
    if (isLoading || isDecided.current) return;
    isDecided.current = true;
    const { group, screen } = chooseLanding(
      sync.data?.abts,
      conversations.data?.pages.flatMap(({ items }) => items),
    );
    mixpanelStatistics.getInstance()?.registerSuperProperties({ landing_page: group });
    if (screen !== SCREENS.CHAT && isOnChats) router.navigate(screen);
  }, [isLoading, sync.data, conversations.data, isOnChats]);

  return <Redirect href={SCREENS.CHAT} />;
}
