/*
 * Finds the conversation in which a chat's call takes place, and creates it on the server if the
 * list comes back empty. A failed request rejects to the caller.
 */
import { personaKeys } from '@/characters/personas/personaQueries';
import { PersonaApi } from '@/characters/personas/PersonaApi';
import { ConversationApi } from '@/chat/ConversationApi';
import { addConversation } from '@/chat/conversationQueries';
import type { Conversation } from '@/chat/conversationRecords';
import { queryClient } from '@/core/network/queryClient';

/** The user's last conversation with a chat, or a new one; nothing without a persona. */
export async function findConversation(chatId: string): Promise<Conversation | undefined> {
  const { items } = await ConversationApi.getConversations({ page_size: 20, chat_ids: chatId });
  // The first item wins, so which conversation is taken rests on the order of the server's list.
  if (items[0]) return items[0];
  // Personas already in the query cache are used without a request; the first one goes into the
  // new conversation.
  const [persona] = await queryClient.ensureQueryData({
    queryKey: personaKeys.all,
    queryFn: () => PersonaApi.getPersonas(),
  });
  if (!persona) return undefined;
  const conversation = await ConversationApi.postConversation({
    chatId,
    personaId: persona.id,
    sync_character: false,
    sync_persona: false,
  });
  addConversation(conversation);
  return conversation;
}
