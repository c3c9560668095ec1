/*
 * Shows the search's tab of followed creators as a screen of its own, under a header with a way
 * back. Choosing another tab pushes the search screen opened at that tab, and a refresh event from
 * elsewhere refetches the followed creators.
 */
import { router } from 'expo-router';
import { useEffect } from 'react';

import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { SearchFollowingTab } from '@/discovery/search/SearchFollowingTab';
import { FOLLOW_EVENT, FollowEventEmitter } from '@/profiles/creators/followEvents';
import { useUserFollowingCreators } from '@/profiles/userQueries';

/** The creators whom the user follows, without what they made. */
export function FollowingListTemplate() {
  const { t } = useTranslation();
  // Asked for with enabled set to false; this component takes nothing from it but refetch.
  const { refetch } = useUserFollowingCreators({ page_size: 30, enabled: false });
  // The arrow returns what `on` returns, which React runs as the cleanup; a block body without a
  // return would lose it.
  useEffect(
    () =>
      FollowEventEmitter.on(
        FOLLOW_EVENT.REFRESH_FOLLOWING_LIST,
        () => void refetch({ cancelRefetch: false }),
      ),
    [refetch],
  );

  return (
    <>
      <BackButtonHeader title={t('character.creator.following')} />
      <SearchFollowingTab
        disable={false}
        with_chats={false}
        from={SCREENS.FOLLOWING_LIST}
        onChangeTab={(tab) => router.push({ pathname: SCREENS.SEARCH_TAB, params: { tab } })}
      />
    </>
  );
}
