import { STATISTICS_EVENTS, type StatisticsEventName } from './statisticsEvents';

interface SuggestChat {
  chat_id: string;
  tags: string[];
  /** Its place in the list shown, from 0. */
  position: number;
  /** How long it was in view, in milliseconds. */
  duration_ms?: number;
  is_negative_signal?: boolean;
}

/** What the recommendations learn from. */
export interface SuggestEvent {
  event_type: StatisticsEventName;
  timestamp: string;
  params?: Record<string, unknown>;
  chats: SuggestChat[];
}

/** Views whose length the logger measures itself. */
export const SUGGEST_TIMED_EVENTS: readonly StatisticsEventName[] = [
  STATISTICS_EVENTS.VIEW_EXPLORE,
  STATISTICS_EVENTS.VIEW_CHAT_DETAIL,
  STATISTICS_EVENTS.EXPLORE_CHARACTER_SWIPE,
];
