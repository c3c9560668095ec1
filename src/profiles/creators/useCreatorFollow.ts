/*
 * Drives the follow button of a creator's page: it reads the shared follow state, sends the
 * opposite at a tap and reports the outcome. The shown state changes once the server has answered,
 * through the store that the mutation writes.
 */
import { useTranslation } from '@/core/i18n/useTranslation';
import { showToast } from '@/design/toasts/toast';

import { useCreatorFollowStore } from './creatorFollowStore';
import { isFollowUnderWay, usePostCreatorFollow } from './creatorQueries';
import type { CreatorProfileItem } from './creatorRecords';
import { FOLLOW_EVENT, FollowEventEmitter } from './followEvents';

/** Until the profile is there, the button must not offer a follow that may exist already. */
const unknownCreator = { handle: '', is_following: true };

/** The follow button of a creator's page. */
export function useCreatorFollow({ data }: { data?: CreatorProfileItem }) {
  const { t } = useTranslation();
  const { mutate } = usePostCreatorFollow();
  const isFollowing = useCreatorFollowStore(data ?? unknownCreator);

  const onPressFollow = () => {
    // Covers a profile that has not loaded, an empty handle and a request under way from any
    // button for this creator.
    if (!data?.handle || isFollowUnderWay(data.handle)) return;
    mutate(
      { handle: data.handle, body: { follow: !isFollowing } },
      {
        // Runs after the mutation's own onSuccess, so the store is already up to date; it is
        // skipped if the component has unmounted by then.
        onSuccess: ({ is_following }) => {
          if (!is_following) {
            FollowEventEmitter.emit(FOLLOW_EVENT.REFRESH_FOLLOWING_LIST);
            return;
          }
          showToast({
            type: 'customSuccessToast',
            text1: t('character.creator.followedSuccessfully'),
          });
        },
      },
    );
  };

  return { isFollowing, onPressFollow };
}
