/*
 * Sends one event for each move and keeps the count, the entry flag and the card shown last in one
 * closure, so feeds that share a log share its numbering. Cards report themselves through
 * showCard, and swipeFeed later reads the last of them to name the card that was left.
 */
import type { Chat } from '@/chat/chatRecords';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { SCREENS } from '@/core/navigation/screens';

interface Position {
  item: Chat;
  position: number;
  sortBy: string;
}

type Direction = 'enter' | 'up' | 'down' | 'left' | 'right';

/** Turns the moves between cards and between feeds into events, numbered across all feeds. */
export function createSwipeLog() {
  let swipeIndex = 0;
  let hasEntered = false;
  let current: Position | undefined;

  function log(
    direction: Direction,
    at: Position | undefined,
    swipe?: 'vertical' | 'horizontal',
  ): void {
    swipeIndex += 1;
    // A change of feed leaves the chat out of the properties, while the suggest event still names
    // it.
    const isOfChat = swipe !== 'horizontal' && at;
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.EXPLORE_CHARACTER_SWIPE,
      properties: {
        direction,
        index: swipeIndex,
        ...(isOfChat && { chat_id: at.item.id, chat_name: at.item.name }),
      },
      suggestEvent: at && {
        page_name: SCREENS.EXPLORE,
        event: {
          chats: [{ chat_id: at.item.id, tags: at.item.tags, position: at.position }],
          params: { sort_by: at.sortBy, direction, ...(swipe && { swipe_direction: swipe }) },
        },
      },
    });
  }

  return {
    getSwipeIndex: () => swipeIndex,
    showCard(at: Position): void {
      // Must come before the return, as swipeFeed needs the latest card and not just the first.
      current = at;
      if (hasEntered) return;
      hasEntered = true;
      log('enter', at);
    },
    swipeCard: (direction: 'up' | 'down', to: Position) => log(direction, to, 'vertical'),
    swipeFeed: (direction: 'left' | 'right') => log(direction, current, 'horizontal'),
  };
}

export type SwipeLog = ReturnType<typeof createSwipeLog>;
