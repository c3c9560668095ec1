/*
 * Opens a creator's page from the route's handle and records the visit once. The profile query
 * decides what is drawn: a notice with a back button when the profile cannot be had, otherwise the
 * full page, which also covers the time of loading. The visit is logged only after the signed-in
 * user is known, and only if the route says where the visitor came from.
 */
import { useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useAuthMe } from '@/core/auth/authQueries';
import { useTranslation } from '@/core/i18n/useTranslation';
import { isFinal } from '@/core/network/failure';
import { NotContent } from '@/design/controls/NotContent';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { useCreatorProfile } from '@/profiles/creators/creatorQueries';

import { CreatorDetailTemplate } from './CreatorDetailTemplate';

/** A creator's page, also the user's own when a list leads there. */
export function CreatorDetailPage() {
  const { handle = '', from } = useLocalSearchParams<{ handle?: string; from?: string }>();
  const { t } = useTranslation();
  const { data: me } = useAuthMe();
  const { data: profile, error } = useCreatorProfile(handle);
  // A ref and not state, since marking the visit as logged must not cause another render.
  const isLogged = useRef(false);

  // Reads the latest me, handle and from without making them dependencies of the effect, which
  // therefore runs only when isKnown changes.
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
  // Before me has arrived, the comparison of handles would count the user's own page as someone
  // else's.
  const isKnown = me !== undefined;
  useEffect(() => {
    if (isKnown) logView();
  }, [isKnown]);

  // A profile that is already loaded stays on screen even if a later refetch fails for good.
  if (!profile && isFinal(error)) {
    return (
      <DefaultTemplate>
        <BackButtonHeader />
        <NotContent title={t('character.comments.deletedUser')} />
      </DefaultTemplate>
    );
  }
  // The key makes a new handle mount a new template, so the chosen tab and the selected chat do
  // not carry over from one creator to the next.
  return (
    <DefaultTemplate showTopEdge={false} showBottomEdge={false}>
      <CreatorDetailTemplate key={handle} handle={handle} />
    </DefaultTemplate>
  );
}
