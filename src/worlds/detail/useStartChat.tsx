/*
 * Supplies the press handler that starts a chat and the persona sheet that may have to come first.
 * A press on a published chat is logged and passed to the persona flow; when the flow raises
 * showPersonaSelect, an effect opens the sheet, and closing the sheet reports back to the flow.
 * The caller must render personaSheet, or a raised flag shows nothing.
 */
import { useEffect, useEffectEvent } from 'react';

import { PersonaSelectBottomSheet } from '@/characters/personas/PersonaSelectBottomSheet';
import { useChatPersonaFlow } from '@/characters/personas/useChatPersonaFlow';
import { type Chat, isUnpublished } from '@/chat/chatRecords';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { SCREENS } from '@/core/navigation/screens';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { showToast } from '@/design/toasts/toast';

import { openWorldEditor } from './openWorldEditor';

const entryPoint = SCREENS.WORLD_DETAIL;

interface StartChatOptions {
  chat: Chat;
  isCreator: boolean;
  /** Where the page was opened from. */
  from?: string;
}

/** The way from a world's page into a new conversation. */
export function useStartChat({ chat, isCreator, from }: StartChatOptions) {
  const { id, tags } = chat;
  // A creator's flow starts without the chat's persona, though the sheet below still receives it
  // along with isCreator.
  const flow = useChatPersonaFlow({
    chatId: id,
    entryPoint,
    chatPersona: isCreator ? undefined : chat.persona,
  });
  const personas = useBottomSheetV2({ isHandle: true, onClose: flow.closePersonaSelect });

  // Kept out of the dependencies, so a new openSheet function on a later render cannot open the
  // sheet again; only a change of the flag can.
  const openPersonas = useEffectEvent(personas.openSheet);
  useEffect(() => {
    if (flow.showPersonaSelect) openPersonas();
  }, [flow.showPersonaSelect]);

  function onPressStartChat() {
    // This check precedes the logging, so a press on an unpublished chat is not counted as a sent
    // message.
    if (isUnpublished(chat)) {
      if (isCreator) return openWorldEditor(id, from); // there it is finished and published
      return showToast({ type: 'customErrorToast', text1: 'This chat is not available yet' });
    }
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_SEND_MESSAGE,
      properties: { source_screen: 'chat_detail', chat_id: id },
      suggestEvent: {
        page_name: entryPoint,
        event: { chats: [{ chat_id: id, tags, position: 0 }] },
      },
    });
    flow.handlePersonaSelection();
  }

  return {
    onPressStartChat,
    personaSheet: personas.renderBottomSheet({
      children: (
        <PersonaSelectBottomSheet
          chatId={id}
          entryPoint={entryPoint}
          chatDefaultPerson={chat.persona}
          isCreator={isCreator}
          onClose={() => void personas.closeSheet()}
        />
      ),
    }),
  };
}
