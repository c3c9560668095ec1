/*
 * Lays out one chat room from the conversation id in the route, and leaves it when that
 * conversation can't be had. The id goes to the header and the template, which load what they need
 * themselves; the conversation is fetched here for the view event and for telling whether the room
 * still exists. The template is keyed by the id, so another conversation starts with fresh local
 * state.
 */
import { useFocusEffect, useLocalSearchParams } from 'expo-router';
import { useCallback, useEffect, useEffectEvent } from 'react';

import { useGetConversation } from '@/chat/conversationQueries';
import { ChatHeader } from '@/chat/header/ChatHeader';
import { WatermarkScreenshot } from '@/chat/screenshot/WatermarkScreenshot';
import { aboutChat } from '@/core/analytics/aboutChat';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import { resetRouter } from '@/core/navigation/resetRouter';
import { SCREENS } from '@/core/navigation/screens';
import { isFinal } from '@/core/network/failure';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { KeyboardView } from '@/design/frames/KeyboardView';
import { showToast } from '@/design/toasts/toast';

import { ChatRoomTemplate } from './ChatRoomTemplate';

export function ChatRoomPage() {
  const { conversationId = '', entryPoint = '' } = useLocalSearchParams<{
    conversationId?: string;
    entryPoint?: string;
  }>();
  const { t } = useTranslation();
  const { data: conversation, error } = useGetConversation(conversationId);

  const logView = useEffectEvent(() => {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.VIEW_CONVERSATION,
      suggestEvent: { page_name: SCREENS.CHAT_ROOM, event: aboutChat(conversation?.chat) },
    });
  });
  // Reduced to a boolean so that the view is logged once on loading, and not again whenever the
  // conversation's data changes.
  const isLoaded = conversation !== undefined;
  useEffect(() => {
    if (isLoaded) logView();
  }, [isLoaded]);

  // Removed meanwhile, somebody else's, or an address that names none.
  const isMissing = conversationId === '' || isFinal(error);
  // Tied to focus, so a room lying behind another screen doesn't reset the navigation; it does so
  // when it comes to the front.
  useFocusEffect(
    useCallback(() => {
      if (!isMissing) return;
      resetRouter(SCREENS.CHAT);
      // The message is only for a conversation that had been loaded and then went away. An empty
      // or unknown id leads back to the chat list without a word.
      if (isLoaded) showToast({ type: 'customErrorToast', text1: t('chatRoom.chatDeleted') });
    }, [isLoaded, isMissing, t]),
  );

  return (
    <DefaultTemplate>
      <WatermarkScreenshot>
        <KeyboardView>
          <ChatHeader conversationId={conversationId} />
          <ChatRoomTemplate
            key={conversationId}
            conversationId={conversationId}
            entryPoint={entryPoint}
          />
        </KeyboardView>
      </WatermarkScreenshot>
    </DefaultTemplate>
  );
}
