import { isShallowEqual } from '@/core/isShallowEqual';
import { type Cursor, nextCursor } from '@/core/network/useInfiniteCursor';
import type { CursorPage } from '@/core/records';

import {
  type ConversationMessage,
  MessageContentType,
  MessageRole,
  MessageStatus,
} from './conversationRecords';

/** The part of a conversation that is loaded, newest first. */
export interface MessageHistory {
  items: readonly ConversationMessage[];
  /** Where older messages start; none when the oldest is loaded. */
  cursor: Cursor | undefined;
}

type Page = CursorPage<ConversationMessage>;

const byId = (history: MessageHistory | undefined) =>
  new Map(history?.items.map((message) => [message.id, message]));

/** What has no number yet is newer than all that has. */
const orderOf = ({ seq = Infinity }: ConversationMessage) => seq;

function newestFirst(a: ConversationMessage, b: ConversationMessage): number {
  return orderOf(a) === orderOf(b) ? 0 : orderOf(b) - orderOf(a);
}

/** A reply that the server is still writing. */
export function isPending({ status }: ConversationMessage): boolean {
  return status === MessageStatus.PENDING || status === MessageStatus.PROCESSING;
}

/** Something that the character has said; its narration is nobody's. */
export function isReply({ role, content_type }: ConversationMessage): boolean {
  return role === MessageRole.assistant && content_type !== MessageContentType.background_text;
}

/**
 * Puts the newest page on top of what is loaded. `asked` is what was loaded when the page was asked
 * for: the server had not heard by then of what has been changed here since, so that stays.
 */
export function withNewest(
  asked: MessageHistory | undefined,
  loaded: MessageHistory | undefined,
  page: Page,
): MessageHistory {
  const before = byId(asked);
  const now = byId(loaded);

  const newest = page.items.flatMap((theirs) => {
    const mine = now.get(theirs.id);
    const old = before.get(theirs.id);
    if (!mine) return old ? [] : [theirs];
    const isNews = !isShallowEqual(theirs, mine) && !(old && isShallowEqual(theirs, old));
    // A list may lag behind the stream that has brought a reply whole.
    const isLate = isPending(theirs) && !isPending(mine);
    // An unchanged message stays the same object, so that its row does not redraw.
    return [isNews && !isLate ? theirs : mine];
  });

  const oldest = page.items.at(-1);
  const listed = new Set(page.items.map(({ id }) => id));
  const added = (loaded?.items ?? []).filter(
    (mine) => !before.has(mine.id) && !listed.has(mine.id) && orderOf(mine) >= (oldest?.seq ?? 0),
  );
  const items = added.length > 0 ? [...added, ...newest].sort(newestFirst) : newest;

  const overlap = loaded?.items.findIndex(({ id }) => id === oldest?.id) ?? -1;
  if (!loaded || overlap === -1) return { items, cursor: nextCursor(page) };
  return { items: [...items, ...loaded.items.slice(overlap + 1)], cursor: loaded.cursor };
}

/** Adds the next page of older messages; one that arrives twice changes nothing. */
export function withOlder(history: MessageHistory, older: Page): MessageHistory {
  const known = new Set(history.items.map((message) => message.id));
  const added = older.items.filter((message) => !known.has(message.id));
  return { items: [...history.items, ...added], cursor: nextCursor(older) };
}
