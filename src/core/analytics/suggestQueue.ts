/*
 * Queues events by page and turns the time between views into durations. A timed event without a
 * duration is held back as the open view, of which there is at most one; the next such event or
 * take closes it and queues it with its length. Other events are queued at once and leave the open
 * view running. The section and the negative signal are added only in take.
 */
import { clock } from '@/platform/clock';

import { SUGGEST_TIMED_EVENTS, type SuggestEvent } from './suggestRecords';

/**
 * In milliseconds and exclusive: 1499 is negative, 1500 is not.
 */
const NEGATIVE_BELOW = 1500;

interface OpenView {
  page: string;
  event: SuggestEvent;
  startTime: number;
}

/**
 * Events with the same type, first chat, direction and millisecond share a key, and the later one
 * replaces the earlier. A tap on c1 without a direction gives tap_send_message_c1__ and the
 * timestamp.
 */
function keyOf({ event_type, chats, params, timestamp }: SuggestEvent): string {
  const direction = params?.swipe_direction;
  const swiped = typeof direction === 'string' ? direction : '';
  return `${event_type}_${chats[0]?.chat_id ?? 'unknown'}_${swiped}_${timestamp}`;
}

/** Collects events by page and measures how long a view lasts. */
export class SuggestQueue {
  private pages = new Map<string, Map<string, SuggestEvent>>();
  private openView: OpenView | undefined;
  /**
   * The page of the latest timed view. Untimed events and take leave it alone.
   */
  private currentPage: string | undefined;

  get isEmpty(): boolean {
    return this.pages.size === 0 && !this.openView;
  }

  /** Calls back when the page has changed, so that what is queued can be sent first. */
  add(page: string, event: Omit<SuggestEvent, 'timestamp'>, onPageChange: () => void): void {
    const now = new Date(clock.now());
    const stamped = { ...event, timestamp: now.toISOString() };
    const isMeasured = event.chats.some((chat) => chat.duration_ms !== undefined);
    if (isMeasured || !SUGGEST_TIMED_EVENTS.includes(event.event_type)) {
      this.put(page, stamped);
      return;
    }
    const isOtherPage = this.currentPage !== undefined && this.currentPage !== page;
    // Must run before the new view opens, or a take in the callback would close that view with a
    // length of 0. If the callback takes the queue, closeView below finds nothing left to close.
    if (isOtherPage && this.pages.size > 0) onPageChange();
    this.closeView();
    this.currentPage = page;
    this.openView = { page, event: stamped, startTime: now.getTime() };
  }

  /** Everything so far, page by page; the queue is empty afterwards. */
  take(): [page: string, events: SuggestEvent[]][] {
    // Counts the open view up to this moment. It is not reopened, so time after a take belongs to
    // no view until the next timed event.
    this.closeView();
    const taken = [...this.pages].map(([page, events]): [string, SuggestEvent[]] => [
      page,
      [...events.values()].map((event) => finished(page, event)),
    ]);
    this.pages = new Map();
    return taken;
  }

  clear(): void {
    this.pages = new Map();
    // The open view is dropped without being queued.
    this.openView = undefined;
    this.currentPage = undefined;
  }

  private put(page: string, event: SuggestEvent): void {
    const events = this.pages.get(page) ?? new Map<string, SuggestEvent>();
    this.pages.set(page, events.set(keyOf(event), event));
  }

  private closeView(): void {
    if (!this.openView) return;
    const { page, event, startTime } = this.openView;
    const duration_ms = clock.now() - startTime;
    this.openView = undefined;
    // Copies the chats, so the caller's objects stay unchanged; each chat of the view gets the
    // same duration.
    this.put(page, { ...event, chats: event.chats.map((chat) => ({ ...chat, duration_ms })) });
  }
}

/**
 * A section in the event's own params wins over the page name. A measured duration decides the
 * signal even if one was given; without a duration the given signal stays, or false.
 */
function finished(page: string, event: SuggestEvent): SuggestEvent {
  return {
    ...event,
    params: { section: page, ...event.params },
    chats: event.chats.map((chat) => ({
      ...chat,
      is_negative_signal:
        chat.duration_ms === undefined
          ? (chat.is_negative_signal ?? false)
          : chat.duration_ms < NEGATIVE_BELOW,
    })),
  };
}
