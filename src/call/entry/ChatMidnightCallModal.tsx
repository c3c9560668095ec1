/*
 * Offers the free call in a modal at the bottom of the chat. While the screen is focused, calls
 * are open and the loaded conversation has a free call, it checks the device's note, then asks the
 * server again, and only then opens. Either button closes the modal and writes the note that keeps
 * it from coming back.
 */
import { router, useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useIsCallTime } from '@/call/callHours';
import { ConversationApi } from '@/chat/ConversationApi';
import { useGetConversation } from '@/chat/conversationQueries';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { isMidnightEnabled } from '@/core/isMidnightEnabled';
import { markHere } from '@/core/navigation/here';
import { SCREENS } from '@/core/navigation/screens';
import { useModalV2 } from '@/design/modals/useModalV2';
import { deviceStore } from '@/platform/deviceStore';

import { MidnightCallModal } from './MidnightCallModal';

/**
 * The key holds no conversation id, so an answer in one chat counts for all of them. Only its
 * presence is checked, not its value.
 */
const ANSWERED = 'midnight_call_viewed';

/** Invites to the free first call, until it was answered once on this device. */
export function ChatMidnightCallModal({ conversationId }: { conversationId: string }) {
  return isMidnightEnabled() ? <Invitation conversationId={conversationId} /> : null;
}

function Invitation({ conversationId }: { conversationId: string }) {
  const { data: conversation } = useGetConversation(conversationId);
  const { bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const isOpen = useIsCallTime();
  // The strict comparison keeps this false while the conversation is still loading.
  const isDue = isFocused && isOpen && conversation?.midnight_call?.is_free === true;
  const modal = useModalV2({
    onClose: remember,
    style: styles.backdrop,
    childrenStyle: [styles.card, { marginBottom: bottom }],
  });

  function remember() {
    deviceStore.setItem(ANSWERED, 'true').catch(() => undefined); // it will ask again
  }

  // As an effect event it reads the current conversation and modal without making the effect below
  // depend on them.
  const invite = useEffectEvent(async () => {
    if ((await deviceStore.getItem(ANSWERED)) !== null) return;
    // Marked before the request, so that a reply which comes after the user has moved on can be
    // told apart.
    const here = markHere();
    // The free call may have been used elsewhere.
    const { midnight_call } = await ConversationApi.getConversation(conversationId);
    if (midnight_call?.is_free) here.ifStill(() => modal.setIsModal(true));
  });
  useEffect(() => {
    // A failed check stays silent; the next one comes when `isDue` turns true again, such as on
    // return to the screen.
    if (isDue) invite().catch(() => undefined);
  }, [isDue]);

  function answer() {
    modal.setIsModal(false);
    remember();
  }

  function call() {
    router.push({ pathname: SCREENS.MIDNIGHT_CALLING, params: { conversationId } });
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_MIDNIGHT_CALL_ENTER,
      properties: { from: 'call-modal' },
    });
    answer();
  }

  return modal.renderModal({
    children: (
      <MidnightCallModal
        profiles={conversation?.chat.media.profiles}
        onPressCallNow={call}
        onPressNotNow={answer}
      />
    ),
  });
}

const styles = StyleSheet.create({
  backdrop: { justifyContent: 'flex-end' },
  card: { width: '100%', padding: 8 },
});
