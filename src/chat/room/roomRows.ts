import type { Persona } from '@/characters/personas/personaRecords';
import {
  type ConversationMessage,
  MessageContentType,
  MessageRole,
  MessageType,
} from '@/chat/conversationRecords';
import { findDelivered, rowKey } from '@/chat/sending/sendMessage';

/** All that a row shows: it is drawn again only when something in here has changed. */
export interface RoomRow {
  key: string;
  createdAt: string;
  message: ConversationMessage;
  /** Nothing stands below. */
  isLast: boolean;
  /** Asks for another version of the last reply. */
  onRefresh?: () => void;
  /** Goes with narration. */
  persona?: Persona | null;
}

interface RoomContent {
  /** Newest first. */
  messages: readonly ConversationMessage[];
  /** On its way to the server. */
  outgoing: ConversationMessage | undefined;
  hasSuggestions: boolean;
  persona: Persona | null | undefined;
  onRefresh: () => void;
}

/** The messages as they stand in the room, oldest first. */
export function roomRows(content: RoomContent): RoomRow[] {
  const { messages, outgoing, hasSuggestions, persona, onRefresh } = content;
  const shown = messages.filter(({ type }) => type !== MessageType.NOTIFICATION);
  if (outgoing && !findDelivered(messages, outgoing)) shown.unshift(outgoing);
  const isAnswer = shown[1]?.role === MessageRole.user;

  return shown
    .map((message, index): RoomRow => {
      const isLast = index === 0 && !hasSuggestions;
      const isNarration = message.content_type === MessageContentType.background_text;
      return {
        key: rowKey(message),
        createdAt: message.created_at,
        message,
        isLast,
        ...(isLast && isAnswer && { onRefresh }),
        ...(isNarration && { persona }),
      };
    })
    .reverse();
}
