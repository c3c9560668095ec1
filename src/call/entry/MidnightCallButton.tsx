/*
 * Shows a button that, during call hours, finds or creates the chat's conversation and goes on to
 * the call, and outside them opens the waiting screen. The conversation decides the next step: a
 * free call goes straight to the calling screen, a paid one first opens the keps sheet, which is
 * rendered beside the button. The lookup takes time, so the place of the tap is marked before it
 * and checked after it.
 */
import { router, usePathname } from 'expo-router';

import { useIsCallTime } from '@/call/callHours';
import { aboutChat } from '@/core/analytics/aboutChat';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import { isMidnightEnabled } from '@/core/isMidnightEnabled';
import { markHere } from '@/core/navigation/here';
import { type Screen, SCREENS } from '@/core/navigation/screens';
import { logFailure } from '@/core/network/logFailure';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';

import { CallIcon } from './CallIcon';
import { findConversation } from './openCall';
import { useEnoughKepBottomSheet } from './useEnoughKepBottomSheet';

interface MidnightCallButtonProps {
  /** Empty while it loads. */
  chatId: string;
  /** Whether this chat takes calls. */
  isMidnightCall: boolean;
  /** Where the button stands. */
  screen: Screen;
  callIconSize?: number;
  /**
   * Counted on both sides of the icon: with the defaults, 16 + 2 * 8 gives a size of 32.
   */
  iconPadding?: number;
}

/** Calls a character; outside the hours it leads to the screen that says when they begin. */
export function MidnightCallButton({ isMidnightCall, ...props }: MidnightCallButtonProps) {
  return isMidnightEnabled() && isMidnightCall ? <CallButton {...props} /> : null;
}

function CallButton({
  chatId,
  screen,
  callIconSize = 16,
  iconPadding = 8,
}: Omit<MidnightCallButtonProps, 'isMidnightCall'>) {
  const { t } = useTranslation();
  const pathname = usePathname();
  const isOpen = useIsCallTime();
  const { openEnoughKepBottomSheet, renderEnoughKepBottomSheet } = useEnoughKepBottomSheet();

  const { run: call } = useOneAtATime(async () => {
    // Without an id there is nothing to look up, so the tap ends before it is logged.
    if (chatId === '') return;
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_MIDNIGHT_CALL_ENTER,
      properties: { from: pathname.slice(1) },
    });
    // Must be taken before the await: by the time the answer comes the user may have moved on, and
    // a call or a sheet would open where nobody asked for it.
    const here = markHere();
    try {
      const conversation = await findConversation(chatId);
      // Happens when a new conversation is needed and the user has no persona; the tap then ends
      // quietly.
      if (!conversation) return;
      here.ifStill(() => {
        // A conversation without midnight_call counts as paid, since undefined is as falsy as
        // false.
        if (!conversation.midnight_call?.is_free) return openEnoughKepBottomSheet(conversation);
        const params = { conversationId: conversation.id };
        router.push({ pathname: SCREENS.MIDNIGHT_CALLING, params });
      });
    } catch (error) {
      logFailure('The call could not begin', error);
    }
  });

  function wait() {
    router.push({ pathname: SCREENS.MIDNIGHT_CALL_WAITING, params: { chatId } });
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_MIDNIGHT_CALL_WAITING,
      suggestEvent: { page_name: screen, event: aboutChat({ id: chatId }) },
    });
  }

  return (
    <>
      <Touchable aria-label={t('midnightCall.midnightCall')} onPress={isOpen ? call : wait}>
        <CallIcon
          size={callIconSize + 2 * iconPadding}
          iconSize={callIconSize}
          backgroundColor={isOpen ? undefined : colors.midnightCall.disabled}
        />
      </Touchable>
      {renderEnoughKepBottomSheet()}
    </>
  );
}
