/*
 * Takes the user through two confirmations and then rewinds the conversation. `isSure` picks the
 * step, and with it the texts and the analytics event. The first submit moves to the second step,
 * and the second one starts the rewind.
 */
import { useState } from 'react';

import { type ConversationMessage, MessageRole } from '@/chat/conversationRecords';
import { findObstacle } from '@/chat/sending/obstacle';
import { LONG_MESSAGE } from '@/chat/sending/sendMessage';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { DefaultBottomSheet } from '@/design/sheets/DefaultBottomSheet';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';

import { rewindTo } from './changeMessages';
import { convertAssistantToCharacter } from './senderOf';

/**
 * The order matters: index 0 is shown while `isSure` is false, index 1 once it is true.
 */
const steps = [
  {
    title: 'chatRoom.rewindToHere',
    description: 'chatRoom.rewindConfirm',
    button: 'common.next',
    event: STATISTICS_EVENTS.TAP_REWIND_MODAL_STEP1,
  },
  {
    title: 'chatRoom.chatHistoryErased',
    description: 'chatRoom.actionPermanent',
    button: 'chatRoom.rewindChat',
    event: STATISTICS_EVENTS.TAP_REWIND_MODAL_STEP2,
  },
] as const;

/** Asks twice before the conversation goes back to a message. */
export function useRewindSheet(message: ConversationMessage) {
  const { t } = useTranslation();
  const [isSure, setSure] = useState(false);
  const { title, description, button, event } = steps[isSure ? 1 : 0];

  function log(action: 'next' | 'back', more: Record<string, string> = {}) {
    const sender_type = convertAssistantToCharacter(message);
    StatisticsFactory.getInstance().logEvent({
      event,
      properties: { sender_type, action, ...more },
    });
  }

  const length = message.content.length > LONG_MESSAGE ? 'long' : 'short';
  // Only the user's own messages report a length; for a reply the empty object adds no property.
  const lengthOfOwn: Record<string, string> =
    message.role === MessageRole.user ? { is_long_chat: length } : {};

  const sheet = useBottomSheetV2({
    isHandle: true,
    onPressBackground: () => log('back'),
    // Without this reset, a sheet opened again would start at the second step, one tap away from
    // erasing.
    onClose: () => setSure(false),
  });

  const rewind = useOneAtATime(async () => {
    // The menu checked this when it opened, but an obstacle may have come up since. The sheet then
    // stays open and nothing is erased.
    if (findObstacle(message.conversation_id)) return;
    try {
      // This also resolves when there is nothing to erase, and the sheet closes then too.
      await rewindTo(message);
    } catch {
      return; // the sheet stays open for another try
    }
    void sheet.closeSheet();
  });

  function goOn() {
    log('next', lengthOfOwn);
    // `isSure` is the value from the render on screen, so one tap cannot pass both steps.
    if (isSure) rewind.run();
    else setSure(true);
  }

  function goBack() {
    log('back', lengthOfOwn);
    void sheet.closeSheet();
  }

  return {
    openSheet: sheet.openSheet,
    sheet: sheet.renderBottomSheet({
      children: (
        <DefaultBottomSheet
          title={t(title)}
          description={t(description)}
          descriptionColor={`${colors.additional.negativeNoti}E5`}
          buttonLabel={t(button)}
          isBusy={rewind.isRunning}
          onSubmit={goOn}
          closeButtonLabel={t('chatRoom.goBack')}
          onClose={goBack}
        />
      ),
    }),
  };
}
