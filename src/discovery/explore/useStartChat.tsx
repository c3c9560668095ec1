/*
 * Leads from a card into a conversation. `start` logs the tap, then opens a sheet with the choice
 * if a conversation is loaded, or enters the persona flow directly. From that sheet the user goes
 * to the last conversation or into the same persona flow. The caller has to render `sheets`, since
 * both bottom sheets live there.
 */
import { router } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { BeforeChatBottomSheet } from '@/characters/personas/BeforeChatBottomSheet';
import { PersonaSelectBottomSheet } from '@/characters/personas/PersonaSelectBottomSheet';
import { useChatPersonaFlow } from '@/characters/personas/useChatPersonaFlow';
import type { Chat } from '@/chat/chatRecords';
import { useGetConversations } from '@/chat/conversationQueries';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useAuthMe } from '@/core/auth/authQueries';
import { markHere } from '@/core/navigation/here';
import { type Screen, SCREENS } from '@/core/navigation/screens';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';

interface StartChatOptions {
  chat: Chat;
  /** Where the chat is started. */
  entryPoint?: Screen;
  /** Where that screen was opened. */
  from?: string;
  /**
   * A function rather than a number, so that the count is read when the chat starts and not when
   * the card is drawn.
   */
  getSwipeIndex?: () => number;
}

function logChoice(action: 'last_chat' | 'new_chat' | 'close') {
  StatisticsFactory.getInstance().logEvent({
    event: STATISTICS_EVENTS.TAP_BEFORE_CHAT_BOTTOM_SHEET,
    properties: { action },
  });
}

/** The way from a card into a conversation: the last one, or a new one with a persona. */
export function useStartChat({
  chat,
  entryPoint = SCREENS.EXPLORE,
  from,
  getSwipeIndex,
}: StartChatOptions) {
  const { id, name, tags, persona, creator } = chat;
  const me = useAuthMe().data;
  const conversations = useGetConversations({ chat_ids: id });
  // Undefined without conversations and also while the query has no data; `start` takes the
  // persona way in both cases.
  const last = conversations.data?.pages.flatMap(({ items }) => items)[0];

  const flow = useChatPersonaFlow({ chatId: id, entryPoint, chatPersona: persona, getSwipeIndex });
  const beforeChat = useBottomSheetV2({
    isHandle: true,
    // Tied to the background and not to closing as such, because both choices close the sheet too
    // and log an action of their own.
    onPressBackground: () => logChoice('close'),
  });
  // Closing is told to the flow, whose flag opened the sheet: if the flag stayed true, the effect
  // below would not run for the next opening.
  const personas = useBottomSheetV2({
    isHandle: true,
    isOwnScroller: true,
    onClose: flow.closePersonaSelect,
  });

  const openPersonas = useEffectEvent(personas.openSheet);
  // The flow only raises a flag, and this turns it into an opened sheet. The effect event keeps
  // openSheet out of the dependencies, so a new function does not open the sheet again.
  useEffect(() => {
    if (flow.showPersonaSelect) openPersonas();
  }, [flow.showPersonaSelect]);

  function start() {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_SEND_MESSAGE,
      properties: {
        source_screen: entryPoint,
        chat_id: id,
        chat_name: name,
        ...(from && { from }),
      },
      suggestEvent: {
        page_name: entryPoint,
        event: { chats: [{ chat_id: id, tags, position: 0 }] },
      },
    });
    if (last) beforeChat.openSheet();
    else flow.handlePersonaSelection();
  }

  function continueChat() {
    if (!last) return;
    logChoice('last_chat');
    router.navigate({
      pathname: SCREENS.CHAT_ROOM,
      params: {
        conversationId: last.id,
        entryPoint,
        ...(getSwipeIndex && { swipeIndex: String(getSwipeIndex()) }),
      },
    });
    void beforeChat.closeSheet();
  }

  // The place is marked before the wait, and the persona flow begins only once the first sheet has
  // closed, so the two sheets do not overlap.
  async function startNewChat() {
    logChoice('new_chat');
    const here = markHere();
    await beforeChat.closeSheet();
    here.ifStill(flow.handlePersonaSelection);
  }

  const sheets = (
    <>
      {beforeChat.renderBottomSheet({
        children: (
          <BeforeChatBottomSheet
            continueChat={continueChat}
            startNewChat={() => void startNewChat()}
          />
        ),
      })}
      {personas.renderBottomSheet({
        children: (
          <PersonaSelectBottomSheet
            chatId={id}
            entryPoint={entryPoint}
            getSwipeIndex={getSwipeIndex}
            chatDefaultPerson={persona}
            isCreator={!!creator && creator.handle === me?.handle}
            onClose={() => void personas.closeSheet()}
          />
        ),
      })}
    </>
  );

  return { start, sheets };
}
