import { entryStore, useEntry } from '@/core/entryStore';

import type { CreatorListItem } from './creatorRecords';

const follows = entryStore<boolean>();

/** Whether the user follows the creator, the same on every screen. */
export function useCreatorFollowStore({
  handle,
  is_following,
}: Pick<CreatorListItem, 'handle' | 'is_following'>): boolean {
  return useEntry(follows, handle) ?? is_following;
}

/** Takes what the server says, never the opposite of what was known. */
export function setCreatorFollowStore(handle: string, isFollowing: boolean): void {
  follows.set(handle, isFollowing);
}

/** From here on each record says it itself. */
export function forgetCreatorFollow(handle: string): void {
  follows.set(handle, undefined);
}

/** The followed creators, read once after sign-in; what the user did meanwhile holds. */
export function seedCreatorFollowStore(handles: string[]): void {
  for (const handle of handles) if (follows.get(handle) === undefined) follows.set(handle, true);
}
