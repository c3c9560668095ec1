/*
 * Times each stretch in which the world's page is focused and logs it as a view event once the
 * stretch ends, if it lasted long enough.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { SuggestEventLogger } from '@/core/analytics/SuggestEventLogger';
import { SCREENS } from '@/core/navigation/screens';
import { clock } from '@/platform/clock';

/** Whoever leaves sooner has not read anything. */
const SHORTEST = 1000;

/** Tells the recommendations how long a world's details were in front. */
export function useReadingTime(chatId: string, tags: string[]): void {
  // As an effect event it reads the current chatId and tags without being a dependency, so new
  // tags do not restart the timer.
  const log = useEffectEvent((duration_ms: number) => {
    const logger = SuggestEventLogger.getInstance();
    logger.setCurrentViewEvent(SCREENS.WORLD_DETAIL, {
      event_type: STATISTICS_EVENTS.VIEW_CHAT_DETAIL,
      chats: [{ chat_id: chatId, tags, position: 0, duration_ms }],
    });
    // A failed flush is swallowed.
    logger.flush().catch(() => undefined);
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const start = clock.now();
    // Runs on blur and on unmount; 999 is dropped, 1000 is logged.
    return () => {
      const duration = clock.now() - start;
      if (duration >= SHORTEST) log(duration);
    };
  }, [isFocused]);
}
