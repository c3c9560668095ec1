import { type ConversationMessage, MessageRole } from '@/chat/conversationRecords';
import { isReply } from '@/chat/messageHistory';
import { findDelivered, rowKey } from '@/chat/sending/sendMessage';

/** All that a row shows: it is drawn again only when something in here has changed. */
export interface RoomRow {
  key: string;
  createdAt: string;
  message: ConversationMessage;
  /** Nothing stands below. */
  isLast: boolean;
  /** A reply of which the user may ask for another version. */
  isRegenerable: boolean;
}

interface RoomContent {
  /** Newest first. */
  messages: readonly ConversationMessage[];
  /** On its way to the server. */
  outgoing: ConversationMessage | undefined;
  hasSuggestions: boolean;
}

/** The messages as they stand in the room, oldest first. */
export function roomRows({ messages, outgoing, hasSuggestions }: RoomContent): RoomRow[] {
  const isOnWay = outgoing && !findDelivered(messages, outgoing);
  const shown = isOnWay ? [outgoing, ...messages] : messages;
  const hasSpoken = shown.some(({ role }) => role === MessageRole.user);

  return shown
    .map((message, index): RoomRow => {
      const isLast = index === 0 && !hasSuggestions;
      return {
        key: rowKey(message),
        createdAt: message.created_at,
        message,
        isLast,
        isRegenerable: isLast && hasSpoken && isReply(message),
      };
    })
    .reverse();
}
