import type { Chat } from '@/chat/chatRecords';

/** A card of an explore feed. */
export interface FeedEntry extends Chat {
  /** Marks the copy of the first chat at the end of the feed, from which it starts over. */
  _loopId?: string;
}

export const entryKey = ({ _loopId, id }: FeedEntry) => _loopId ?? id;

/** The chats in feed order, each once, and the first one again when the feed is complete. */
export function toEntries(chats: Chat[], hasNextPage: boolean): FeedEntry[] {
  // A chat that moved while the pages loaded may stand in two of them.
  const entries: FeedEntry[] = [...new Map(chats.map((chat) => [chat.id, chat])).values()];
  const first = entries[0];
  if (first && !hasNextPage && entries.length > 1) {
    entries.push({ ...first, _loopId: `${first.id}-tail` });
  }
  return entries;
}
