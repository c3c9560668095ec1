import { sharedFlags, useSharedFlag } from '@/core/sharedFlags';

import type { CreatorListItem } from './creatorRecords';

const follows = sharedFlags('creator-follow');

/** Whether the user follows the creator, the same on every screen. */
export function useCreatorFollowStore({
  handle,
  is_following,
}: Pick<CreatorListItem, 'handle' | 'is_following'>): boolean {
  return useSharedFlag(follows, handle) ?? is_following;
}

/** Takes what the server says, never the opposite of what was known. */
export const setCreatorFollowStore = follows.set;

/** The followed creators, read once after sign-in; what the user did meanwhile holds. */
export function seedCreatorFollowStore(handles: string[]): void {
  follows.seed(Object.fromEntries(handles.map((handle) => [handle, true])));
}
