import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { SCREENS } from '@/core/navigation/screens';
import { clock } from '@/platform/clock';

import type { FeedEntry } from './feed';
import type { SwipeLog } from './swipeLog';

/** Knows which card of one feed is looked at, and for how long. */
export function createFeedView(sortBy: string, swipeLog: SwipeLog) {
  let current: { item: FeedEntry; position: number } | undefined;
  let startedAt: number | undefined;

  function end(swipe_direction?: 'vertical' | 'horizontal'): void {
    if (!current || startedAt === undefined) return;
    const { item, position } = current;
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.VIEW_EXPLORE,
      suggestEvent: {
        page_name: SCREENS.EXPLORE,
        event: {
          chats: [
            { chat_id: item.id, tags: item.tags, position, duration_ms: clock.now() - startedAt },
          ],
          params: { sort_by: sortBy, ...(swipe_direction && { swipe_direction }) },
        },
      },
    });
    startedAt = undefined;
  }

  return {
    end,
    /** Goes on with the card that was looked at last. */
    resume(): void {
      startedAt ??= clock.now();
    },
    /** The copy at the feed's end stands for its first card. */
    show(item: FeedEntry, index: number): void {
      const position = item._loopId ? 0 : index;
      if (current && current.item.id !== item.id) {
        end('vertical');
        const direction = position > current.position ? 'down' : 'up';
        swipeLog.swipeCard(direction, { item, position, sortBy });
      }
      current = { item, position };
      startedAt = clock.now();
      swipeLog.showCard({ item, position, sortBy });
    },
  };
}
