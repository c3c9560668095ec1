import { router } from 'expo-router';
import { useState } from 'react';

import { handOverFirstMessage } from '@/chat/entering/firstMessage';
import { SCREENS, type Screen } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';

import type { Persona } from './personaRecords';
import { usePersonas } from './personaQueries';

/** What the entering screen needs to start a conversation; route parameters are texts. */
export interface ChatRoomEnteringParams {
  chatId: string;
  personaId: string;
  sync_character: 'true' | 'false';
  entryPoint: Screen;
  swipeIndex?: string;
  language?: string;
}

export interface ChatPersonaFlowOptions {
  chatId?: string;
  /** The screen that the chat is started from. */
  entryPoint?: Screen;
  /** "replace" leaves nothing to come back to. */
  navigateMethod?: 'push' | 'replace';
  syncCharacter?: boolean;
  /** The persona that the chat's creator made for it. */
  chatPersona?: Persona | null;
  /** How many cards were swiped before this one. */
  getSwipeIndex?: () => number;
}

/** The step before a new conversation: asks who the user wants to be, if there is a choice. */
export function useChatPersonaFlow({
  chatId,
  entryPoint = SCREENS.WORLD_DETAIL,
  navigateMethod = 'push',
  syncCharacter = false,
  chatPersona,
  getSwipeIndex,
}: ChatPersonaFlowOptions) {
  const { currentLanguage } = useTranslation();
  const { data: personas = [] } = usePersonas();
  const [showPersonaSelect, setShowPersonaSelect] = useState(false);

  const defaultPersona = personas.find(({ is_default }) => is_default);
  const customPersonas = personas.filter(({ is_default, is_empty }) => !is_default && !is_empty);

  function navigateToChatRoomWithPersona({
    personaId,
    firstMessage,
  }: {
    personaId: string;
    firstMessage?: string;
  }) {
    if (!chatId) return;
    handOverFirstMessage(chatId, firstMessage);
    const params: ChatRoomEnteringParams = {
      chatId,
      personaId,
      sync_character: syncCharacter ? 'true' : 'false',
      entryPoint,
      language: currentLanguage,
      ...(getSwipeIndex && { swipeIndex: String(getSwipeIndex()) }),
    };
    const target = { pathname: SCREENS.CHAT_ROOM_ENTERING, params: { ...params } };
    if (navigateMethod === 'replace') router.replace(target);
    else router.navigate(target); // unlike a push, a second tap opens nothing
  }

  function handlePersonaSelection() {
    if (!chatId) return;
    if (customPersonas.length > 0 || !defaultPersona || chatPersona) setShowPersonaSelect(true);
    else navigateToChatRoomWithPersona({ personaId: defaultPersona.id });
  }

  return {
    handlePersonaSelection,
    /** The host shows its sheet with `PersonaSelectBottomSheet` once this turns true. */
    showPersonaSelect,
    closePersonaSelect: () => setShowPersonaSelect(false),
    navigateToChatRoomWithPersona,
    customPersonas,
    defaultPersona,
  };
}
