import { type ConversationMessage, MessageType } from '@/chat/conversationRecords';
import { findDelivered, rowKey } from '@/chat/sending/sendMessage';

export interface RoomRow {
  key: string;
  createdAt: string;
  message: ConversationMessage;
  isNewest: boolean;
}

/** The messages as they stand in the room, oldest first; one may still be on its way. */
export function roomRows(
  messages: readonly ConversationMessage[],
  outgoing: ConversationMessage | undefined,
): RoomRow[] {
  const shown = messages.filter(({ type }) => type !== MessageType.NOTIFICATION);
  if (outgoing && !findDelivered(messages, outgoing)) shown.unshift(outgoing);
  return shown
    .map((message, index) => ({
      key: rowKey(message),
      createdAt: message.created_at,
      message,
      isNewest: index === 0,
    }))
    .reverse();
}
