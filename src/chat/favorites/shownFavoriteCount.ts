import type { Chat } from '@/chat/chatRecords';

/** The record's count, moved by one where the user has changed their mind since it was read. */
export function shownFavoriteCount(
  { is_favorite, statistics }: Pick<Chat, 'is_favorite' | 'statistics'>,
  isLike: boolean,
): number {
  const count = statistics?.favorite_count ?? 0;
  return Math.max(0, count + Number(isLike) - Number(is_favorite ?? false));
}
