import { isShallowEqual } from '@/core/isShallowEqual';
import { type Cursor, nextCursor } from '@/core/network/useInfiniteCursor';
import type { CursorPage } from '@/core/records';

import { type ConversationMessage, MessageStatus } from './conversationRecords';

/** The part of a conversation that is loaded, newest first. */
export interface MessageHistory {
  items: readonly ConversationMessage[];
  /** Where older messages start; none when the oldest is loaded. */
  cursor: Cursor | undefined;
}

type Page = CursorPage<ConversationMessage>;

/** Puts the newest page on top of what was loaded before it. */
export function withNewest(history: MessageHistory | undefined, fresh: Page): MessageHistory {
  const known = new Map(history?.items.map((message) => [message.id, message]));
  // An unchanged message stays the same object, so that its row does not redraw.
  const newest = fresh.items.map((message) => {
    const before = known.get(message.id);
    return before && isShallowEqual(before, message) ? before : message;
  });
  const oldest = newest.at(-1);
  const overlap = history?.items.findIndex((message) => message.id === oldest?.id) ?? -1;
  if (!history || overlap === -1) return { items: newest, cursor: nextCursor(fresh) };
  return { items: [...newest, ...history.items.slice(overlap + 1)], cursor: history.cursor };
}

/** Adds the next page of older messages; one that arrives twice changes nothing. */
export function withOlder(history: MessageHistory, older: Page): MessageHistory {
  const known = new Set(history.items.map((message) => message.id));
  const added = older.items.filter((message) => !known.has(message.id));
  return { items: [...history.items, ...added], cursor: nextCursor(older) };
}

/** A reply that the server is still writing. */
export function isPending({ status }: ConversationMessage): boolean {
  return status === MessageStatus.PENDING || status === MessageStatus.PROCESSING;
}
