import { Redirect, router, usePathname } from 'expo-router';
import { createContext, type RefObject, use, useEffect, useEffectEvent, useRef } from 'react';

import { useGetConversations } from '@/chat/conversationQueries';
import { mixpanelStatistics } from '@/core/analytics/providers/mixpanelStatistics';
import { landing } from '@/core/navigation/landing';
import { SCREENS } from '@/core/navigation/screens';
import { useAppSyncStatus } from '@/core/sync/syncQueries';

import { chooseLanding } from './chooseLanding';

/** Whether the tabs have been touched since they came up. */
export const TouchedContext = createContext<Readonly<RefObject<boolean>>>({ current: false });

/** Shows the chats at once, and moves on when the user's test group or an empty list says so. */
export function Index() {
  const conversations = useGetConversations();
  const sync = useAppSyncStatus();
  const pathname = usePathname();
  const isTouched = use(TouchedContext);
  const isDecided = useRef(false);
  const isLoaded = !conversations.isLoading && !sync.isLoading;

  const land = useEffectEvent(() => {
    if (isDecided.current) return;
    isDecided.current = true;
    const { group, screen } = chooseLanding(
      sync.data?.abts,
      conversations.data?.pages.flatMap(({ items }) => items),
    );
    mixpanelStatistics.getInstance()?.registerSuperProperties({ landing_page: group });
    // Whoever has done something meanwhile, or came by an address of their own, stays there.
    const isWaiting =
      !isTouched.current &&
      !landing.isSent() &&
      (pathname === SCREENS.ROOT || pathname === `/${SCREENS.CHAT}`);
    if (isWaiting && screen !== SCREENS.CHAT) router.navigate(screen);
    else landing.setOpen(false);
  });
  useEffect(() => {
    if (isLoaded) land();
  }, [isLoaded]);

  // Until then, and out of sight after it, the chats wait as a skeleton.
  const isElsewhere = pathname !== SCREENS.ROOT && pathname !== `/${SCREENS.CHAT}`;
  useEffect(() => landing.setOpen(!isDecided.current || isElsewhere), [isElsewhere]);
  useEffect(() => () => landing.setOpen(false), []);

  return <Redirect href={SCREENS.CHAT} />;
}
