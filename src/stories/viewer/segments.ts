import type { InfiniteData } from '@tanstack/react-query';

import { entryStore } from '@/core/entryStore';
import { isFinal } from '@/core/network/failure';
import { queryClient } from '@/core/network/queryClient';
import { StoryApi } from '@/stories/StoryApi';
import { storyKeys } from '@/stories/storyQueries';
import type { StoryMessagePage, StorySegmentCursor } from '@/stories/storyRecords';

type Position = string | number;

/** By story id: the segment that was bought last. Its page may still be on the way. */
export const boughtSegments = entryStore<Position>();

/** By story id: whether a purchase went through is not known. */
const doubts = entryStore<boolean>();

/** Where the segment begins that has to be bought next, if any. */
export function lockedPosition(
  cursor: StorySegmentCursor | undefined,
  bought: Position | undefined,
): Position | undefined {
  const isLocked = cursor?.has_next === true && cursor.next_accessible === false;
  return isLocked && cursor.next && cursor.next !== bought ? cursor.next : undefined;
}

function findLocked(storyId: string): Position | undefined {
  const key = storyKeys.messages(storyId);
  const pages = queryClient.getQueryData<InfiniteData<StoryMessagePage>>(key)?.pages;
  return lockedPosition(pages?.at(-1)?.cursor, boughtSegments.get(storyId));
}

async function settleDoubt(storyId: string): Promise<void> {
  const queryKey = storyKeys.messages(storyId);
  await queryClient.refetchQueries({ queryKey }, { throwOnError: true });
  doubts.set(storyId, undefined);
}

/**
 * Buys the segment that follows, unless it is open already. A purchase whose answer got lost may have
 * gone through: the story says so before anything is bought again.
 */
export async function buySegment(storyId: string): Promise<void> {
  if (doubts.get(storyId)) await settleDoubt(storyId);
  const cursor = findLocked(storyId);
  if (cursor === undefined) return;
  try {
    await StoryApi.purchaseStorySegment(storyId, { cursor });
    boughtSegments.set(storyId, cursor);
  } catch (error) {
    if (isFinal(error)) throw error;
    doubts.set(storyId, true);
    await settleDoubt(storyId);
    if (findLocked(storyId) !== undefined) throw error;
  }
}
