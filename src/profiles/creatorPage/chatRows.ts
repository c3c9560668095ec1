import type { Chat } from '@/chat/chatRecords';
import type { CursorPageV2 } from '@/core/records';
import type { CreatorProfileItem } from '@/profiles/creators/creatorRecords';

/** All loaded chats; one whose record names no creator gets the owner of the page. */
export function chatRows(
  pages: readonly CursorPageV2<Chat>[] = [],
  profile: CreatorProfileItem | undefined,
): Chat[] {
  const creator = profile && {
    handle: profile.handle,
    nickname: profile.nickname,
    follower_count: profile.statistics?.follower_count ?? 0,
    is_following: profile.is_following,
  };
  return pages.flatMap(({ items }) => items).map((chat) => ({ creator, ...chat }));
}
