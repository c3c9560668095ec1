/*
 * Creates a conversation from the route's parameters, stores it in the query cache and replaces
 * the current screen with its room. A failure, missing ids included, is logged and leads back, or
 * to the root when there is nothing behind.
 */
import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import type { ChatRoomEnteringParams } from '@/characters/personas/useChatPersonaFlow';
import { ConversationApi } from '@/chat/ConversationApi';
import { addConversation } from '@/chat/conversationQueries';
import { markHere } from '@/core/navigation/here';
import { SCREENS } from '@/core/navigation/screens';
import { logFailure } from '@/core/network/logFailure';

import { handOverFirstMessage, takeFirstMessage } from './firstMessage';

type Params = Partial<ChatRoomEnteringParams>;

/**
 * Route parameters are strings, hence the comparison with 'true'.
 */
async function createConversation({ chatId, personaId, sync_character }: Params) {
  if (!chatId || !personaId) throw new Error('No chat or persona is named');
  const conversation = await ConversationApi.postConversation({
    name: '',
    chatId,
    personaId,
    sync_character: sync_character === 'true',
    sync_persona: false,
  });
  addConversation(conversation);
  return conversation;
}

/** Creates the conversation that the route names and opens its room, or goes back. */
export function useCreateRoom(): void {
  const params = useLocalSearchParams<Params>();

  const create = useEffectEvent(async () => {
    const here = markHere();
    const { chatId = '', entryPoint, swipeIndex } = params;
    try {
      const { id: conversationId } = await createConversation(params);
      here.whenBack(() => {
        // Moves the waiting message from the chat's id to the conversation's before the room
        // opens. Taking it also clears the old entry, so it cannot be sent twice.
        handOverFirstMessage(conversationId, takeFirstMessage(chatId));
        router.replace({
          pathname: SCREENS.CHAT_ROOM,
          params: { conversationId, entryPoint, ...(swipeIndex && { swipeIndex }) },
        });
      });
    } catch (error) {
      logFailure('Creating a conversation failed', error);
      here.whenBack(() => {
        if (router.canGoBack()) router.back();
        else router.replace(SCREENS.ROOT);
      });
    }
  });

  // Runs once per mount; later parameter changes do not create another conversation. The void
  // keeps the promise from being returned as a cleanup.
  useEffect(() => void create(), []);
}
