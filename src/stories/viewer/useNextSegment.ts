/*
 * Joins a story's message pages with the purchase of the segment after them. The last page's
 * cursor and the segment bought last decide whether the story is locked, and the cursor also comes
 * first in setting the price. Callers scroll on through loadMore, or pass buy to ifPayable, which
 * looks at the balance first. A purchase that succeeds loads the next page itself; onShort is
 * called when the balance, or the server, says that the reader has too little.
 */
import { useIsMutating, useMutation } from '@tanstack/react-query';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useAuthMe } from '@/core/auth/authQueries';
import { useEntry } from '@/core/entryStore';
import { markHere } from '@/core/navigation/here';
import { failureOf } from '@/core/network/failure';
import { logFailure } from '@/core/network/logFailure';
import { queryClient } from '@/core/network/queryClient';
import { storyKeys, useStoryMessages } from '@/stories/storyQueries';
import type { ConversationStory } from '@/stories/storyRecords';
import { refreshBalances, usePoint } from '@/wallet/pointQueries';

import { boughtSegments, buySegment, lockedPosition } from './segments';

/**
 * Stands in when neither the cursor nor the story names a price. A price of 0 is kept, as ??
 * passes over null and undefined only.
 */
const USUAL_PRICE = 20;

export function logStoryView(storyId: string, page: number): void {
  StatisticsFactory.getInstance().logEvent({
    event: STATISTICS_EVENTS.VIEW_STORY,
    properties: { story_id: storyId, page },
  });
}

interface NextSegmentOptions {
  storyId: string;
  story?: ConversationStory;
  /** The reader's keps don't cover the price. */
  onShort: () => void;
}

/** A story's messages so far, and the way to those that follow. */
export function useNextSegment({ storyId, story, onShort }: NextSegmentOptions) {
  const messages = useStoryMessages(storyId);
  const bought = useEntry(boughtSegments, storyId);
  const { data: user } = useAuthMe();
  const { data: balance, refetch: fetchBalance } = usePoint();
  const cursor = messages.data?.pages.at(-1)?.cursor;
  const price = cursor?.next_purchase_point ?? story?.purchase_point_per_segment ?? USUAL_PRICE;
  const isLocked = lockedPosition(cursor, bought) !== undefined;

  // The page logged is the one after the last loaded: a cursor with from 2 gives 3, and no cursor
  // gives 1.
  function load() {
    logStoryView(storyId, (cursor?.from ?? 0) + 1);
    void messages.fetchNextPage();
  }

  // The key holds the story id, so isPurchasing and the check in buy see a purchase of this story
  // wherever the hook is used.
  const mutationKey = ['storyPurchase', storyId];
  const purchase = useMutation({
    mutationKey,
    mutationFn: () => buySegment(storyId),
    onSuccess() {
      void queryClient.invalidateQueries({ queryKey: storyKeys.detail(storyId) });
      // Goes past the checks in loadMore, whose isLocked may still be that of the render before
      // the purchase.
      load();
    },
    onError: (error) => logFailure('Buying a part of a story failed', error),
    onSettled: refreshBalances,
  });

  /** What is not known yet is asked for: nobody is sent to the shop on a guess. */
  async function canPay(): Promise<boolean> {
    if (user?.is_free) return true;
    const known = balance ?? (await fetchBalance()).data;
    // If the balance can't be fetched either, the reader may go on and the server decides. With a
    // price of 20, a balance of 20 is enough and 19 is not.
    return known === undefined || known.item.current_amount >= price;
  }

  return {
    messages,
    price,
    isLocked,
    isPurchasing: useIsMutating({ mutationKey }) > 0,
    loadMore: () => {
      if (messages.hasNextPage && !messages.isFetching && !isLocked) load();
    },
    /** Goes on with `next` once it is known that the reader can pay. */
    ifPayable: async (next: () => void) => {
      // Marked before the wait, since the reader may have moved on by the time the balance is
      // known.
      const here = markHere();
      const isPayable = await canPay();
      here.ifStill(isPayable ? next : onShort);
    },
    buy: () => {
      // Asks the client and not isPurchasing, which is as old as the last render: two quick taps
      // would both find it false.
      if (queryClient.isMutating({ mutationKey }) > 0) return;
      const here = markHere();
      purchase.mutate(undefined, {
        // Runs besides the onError of useMutation, which logs. It catches the case that canPay let
        // through but the server found unpaid.
        onError(error) {
          if (failureOf(error).kind === 'unpaid') here.ifStill(onShort);
        },
      });
    },
  };
}
