/*
 * Ties one feed's view to the screen: a card's time starts when it comes up in a watched feed,
 * ends when the feed is no longer watched, and stops and resumes with the app.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import { SuggestEventLogger } from '@/core/analytics/SuggestEventLogger';
import { useAppState } from '@/core/device/appState';

import { entryKey, type FeedEntry } from './feed';
import { createFeedView } from './feedView';
import type { SwipeLog } from './swipeLog';

interface ViewTimesOptions {
  sortBy: string;
  isActive: boolean;
  swipeLog: SwipeLog;
  current: FeedEntry | undefined;
  index: number;
}

/** Reports which card is looked at and for how long: only in front, and not while the app is away. */
export function useViewTimes({ sortBy, isActive, swipeLog, current, index }: ViewTimesOptions) {
  // Made once, so a later sortBy or swipeLog does not reach it.
  const [view] = useState(() => createFeedView(sortBy, swipeLog));
  const isFocused = useIsFocused();
  const isWatched = isActive && isFocused;
  // The copy's key differs from the first card's, so moving between them runs the effect too.
  const key = current && entryKey(current);

  const show = useEffectEvent(() => {
    if (current) view.show(current, index);
  });
  // Losing the feed while the screen keeps focus means a sideways swipe; leaving the screen gives
  // no direction.
  const end = useEffectEvent(() => view.end(isFocused ? 'horizontal' : undefined));

  useEffect(() => {
    if (isWatched && key !== undefined) show();
  }, [isWatched, key]);
  useEffect(() => {
    if (isWatched) return () => end();
  }, [isWatched]);

  useAppState({
    onChange: (state) => {
      if (!isWatched) return;
      if (state === 'active') {
        view.resume();
        return;
      }
      view.end();
      SuggestEventLogger.getInstance()
        .flush()
        .catch(() => undefined);
    },
  });
}
