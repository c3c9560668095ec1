import {
  type ConversationMessage,
  MessageContentType,
  MessageRole,
  MessageStatus,
  MessageType,
} from '@/chat/conversationRecords';
import { newUuid } from '@/core/uuid';
import { clock } from '@/platform/clock';

/** A message made on this device, as the newest of its conversation. */
export function newMessage(
  conversation_id: string,
  parent: ConversationMessage | undefined,
  message: Partial<ConversationMessage>,
): ConversationMessage {
  return {
    id: newUuid(),
    conversation_id,
    parent_message_id: parent?.id ?? '',
    role: MessageRole.user,
    type: MessageType.CONVERSATION,
    status: MessageStatus.ACTIVE,
    content_type: MessageContentType.text,
    content: '',
    score: 0,
    created_at: new Date(clock.now()).toISOString(),
    ...message,
  };
}

/** Stands where a reply will be, from the moment that the server has named it. */
export function pendingReply(parent: ConversationMessage, id: string): ConversationMessage {
  return newMessage(parent.conversation_id, parent, {
    id,
    role: MessageRole.assistant,
    status: MessageStatus.PENDING,
  });
}
