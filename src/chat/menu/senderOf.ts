import { type ConversationMessage, MessageRole } from '@/chat/conversationRecords';

/** How analytics name who has said something. */
export function convertAssistantToCharacter({ role }: Pick<ConversationMessage, 'role'>): string {
  return role === MessageRole.assistant ? 'character' : role;
}
