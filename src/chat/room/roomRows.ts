import {
  type Conversation,
  type ConversationMessage,
  MessageRole,
  MessageType,
  type SuggestedMessage,
} from '@/chat/conversationRecords';
import { findDelivered, rowKey } from '@/chat/sending/sendMessage';
import type { Suggestion } from '@/chat/suggestions/fetchSuggestions';

export type RoomRow =
  | { kind: 'message'; key: string; message: ConversationMessage; isNewest: boolean }
  /** A first message that the character's author suggests. */
  | { kind: 'recommend'; key: string; recommended: SuggestedMessage; index: number }
  | { kind: 'suggest'; key: string; suggestion: Suggestion; index: number };

interface RoomContent {
  /** As the server has them, newest first. */
  messages: readonly ConversationMessage[];
  /** On its way to the server. */
  outgoing: ConversationMessage | undefined;
  suggestions: readonly Suggestion[];
  conversation: Conversation | undefined;
}

/** All that stands in the room, oldest first. */
export function roomRows({
  messages,
  outgoing,
  suggestions,
  conversation,
}: RoomContent): RoomRow[] {
  const shown = messages.filter(({ type }) => type !== MessageType.NOTIFICATION);
  if (outgoing && !findDelivered(messages, outgoing)) shown.unshift(outgoing);
  const rows = shown.map((message, index): RoomRow => ({
    kind: 'message',
    key: rowKey(message),
    message,
    isNewest: index === 0 && suggestions.length === 0,
  }));
  rows.reverse();

  const hasSpoken = shown.some(({ role }) => role === MessageRole.user);
  const recommended = hasSpoken ? [] : [...(conversation?.suggested_messages ?? [])].reverse();
  return [
    ...rows,
    ...recommended.map((each, index): RoomRow => ({
      kind: 'recommend',
      key: `recommend-${each.id}`,
      recommended: each,
      index,
    })),
    ...suggestions.map((suggestion, index): RoomRow => ({
      kind: 'suggest',
      key: `suggest-${suggestion.style}`,
      suggestion,
      index,
    })),
  ];
}
