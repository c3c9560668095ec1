import { useCreatorFollowStore } from './creatorFollowStore';
import { isFollowUnderWay, usePostCreatorFollow } from './creatorQueries';
import type { CreatorListItem } from './creatorRecords';

/** The follow button of a creator in a list: it turns at the tap, and back when refused. */
export function useFollowToggle(creator: Pick<CreatorListItem, 'handle' | 'is_following'>) {
  const { mutate, isPending, variables } = usePostCreatorFollow();
  const isFollowed = useCreatorFollowStore(creator);

  const toggleFollow = () => {
    if (creator.handle === '' || isFollowUnderWay(creator.handle)) return;
    mutate({ handle: creator.handle, body: { follow: !isFollowed } });
  };
  return { isFollowing: isPending ? variables.body.follow : isFollowed, toggleFollow };
}
