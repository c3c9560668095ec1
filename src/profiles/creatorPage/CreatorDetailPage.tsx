import { useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useAuthMe } from '@/core/auth/authQueries';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { CreatorDetailTemplate } from './CreatorDetailTemplate';

/** A creator's page, also the user's own when a list leads there. */
export function CreatorDetailPage() {
  const { handle = '', from } = useLocalSearchParams<{ handle?: string; from?: string }>();
  const { data: me } = useAuthMe();
  const isLogged = useRef(false);

  const logView = useEffectEvent(() => {
    if (!from || isLogged.current) return;
    isLogged.current = true;
    StatisticsFactory.getInstance().logEvent({
      event:
        me?.handle === handle
          ? STATISTICS_EVENTS.VIEW_OWN_CREATOR_PROFILE
          : STATISTICS_EVENTS.VIEW_PUBLIC_CREATOR_PROFILE,
      properties: { screen: from },
    });
  });
  const isKnown = me !== undefined;
  useEffect(() => {
    if (isKnown) logView();
  }, [isKnown]);

  return (
    <DefaultTemplate showTopEdge={false} showBottomEdge={false}>
      <CreatorDetailTemplate key={handle} handle={handle} />
    </DefaultTemplate>
  );
}
