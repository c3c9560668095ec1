/*
 * Opens the action menu for a chat message that was held down and hosts the sheets its rows lead
 * to. A 'held' event of the room picks the message, which is then looked up by id in the loaded
 * list at each render, so that the menu works with its current text and score. `MessageActions`
 * builds the rows from the message's role and its place in the list. The sheets are rendered
 * beside the menu, not inside it, so they can be open after it has closed.
 */
import { router } from 'expo-router';
import { useState } from 'react';

import { useGetConversation } from '@/chat/conversationQueries';
import { type ConversationMessage, MessageRole } from '@/chat/conversationRecords';
import { useGetConversationMessages } from '@/chat/messageQueries';
import { useRoomEvent } from '@/chat/roomEvents';
import { findObstacle } from '@/chat/sending/obstacle';
import { ReportBottomSheet } from '@/comments/moderation/ReportBottomSheet';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { IcBookOutline24 } from '@/design/icons/book';
import { IcEditOutline24 } from '@/design/icons/edit';
import { IcInfoOutline24 } from '@/design/icons/info';
import { IcRewindOutline24 } from '@/design/icons/rewind';
import { DrawerBox, type DrawerItem } from '@/design/modals/DrawerBox';
import { useMenu } from '@/design/modals/useMenu';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';

import { MessageRating } from './MessageRating';
import { convertAssistantToCharacter } from './senderOf';
import { TellUsMoreSheet } from './TellUsMoreSheet';
import { useEditSheet } from './useEditSheet';
import { useRewindSheet } from './useRewindSheet';

/**
 * The suffix is the alpha byte of a hex colour, 229 of 255 or about 90 % opaque, so the base
 * colour has to have six hex digits.
 */
const negative = `${colors.additional.negativeNoti}E5`;

/** What can be done with a message that was held down. */
export function MessageMenu({ conversationId }: { conversationId: string }) {
  const { messages = [] } = useGetConversationMessages(conversationId);
  // Not cleared when the menu closes: the sheets below need a message for as long as they are
  // open.
  const [held, setHeld] = useState<ConversationMessage>();
  // This is −1 before anything is held and when the id has left the list. `messages[-1]` is
  // undefined, so the copy in `held` steps in.
  const index = messages.findIndex(({ id }) => id === held?.id);
  // A corrected message goes on under another id while its sheet closes.
  const message = messages[index] ?? held;

  // The callback reads `sender` from the line below, which works because it runs on closing, after
  // this render has set it.
  const menu = useMenu({ onClose: () => log({ send_type: sender, action: 'close' }) });
  const sender = message && convertAssistantToCharacter(message);

  function log(properties: Record<string, unknown>) {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_CHAT_BUBBLE_MODAL,
      properties,
    });
  }

  useRoomEvent(conversationId, 'held', (messageId) => {
    const chosen = messages.find(({ id }) => id === messageId);
    // A message that is no longer loaded, or an obstacle in the conversation, leaves the menu shut
    // and nothing logged.
    if (!chosen || findObstacle(conversationId)) return;
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_MESSAGE_LONG_PRESS,
      properties: { send_type: convertAssistantToCharacter(chosen) },
    });
    setHeld(chosen);
    menu.setIsModal(true);
  });

  // Has to stay below the hooks, as React needs the same ones at each render.
  if (!message) return null;
  return (
    <MessageActions
      message={message}
      index={index}
      menu={menu}
      onAction={(action) => log({ sender_type: sender, is_last_message: index > 0, action })}
    />
  );
}

interface MessageActionsProps {
  message: ConversationMessage;
  /** Among the loaded ones, the newest first; −1 when it is gone. */
  index: number;
  menu: ReturnType<typeof useMenu>;
  /**
   * Used for analytics only; the story and report rows do not call it.
   */
  onAction: (name: 'rewind' | 'edit') => void;
}

/**
 * A component of its own, so that its sheet hooks are given a message that exists.
 */
function MessageActions({ message, index, menu, onAction }: MessageActionsProps) {
  const { t } = useTranslation();
  const { id, conversation_id: conversationId, role } = message;
  const { data: conversation } = useGetConversation(conversationId);
  const rewind = useRewindSheet(message);
  const edit = useEditSheet(message);
  const feedback = useBottomSheetV2({ isHandle: true });
  const report = useBottomSheetV2({ isHandle: true });

  const rewindRow: DrawerItem = {
    label: t('chatRoom.rewindToHere'),
    icons: <IcRewindOutline24 />,
    onPress() {
      rewind.openSheet();
      onAction('rewind');
    },
  };
  const editRow: DrawerItem = {
    label: t('common.edit'),
    icons: <IcEditOutline24 />,
    onPress() {
      onAction('edit');
      edit.openSheet();
    },
  };
  const storyRow: DrawerItem = {
    label: t('chatRoom.publishStoryFromHere'),
    icons: <IcBookOutline24 />,
    onPress() {
      // A message that has left the list has no position to start a story from, so the row then
      // only closes the menu.
      if (index < 0) return;
      router.push({
        pathname: SCREENS.CREATE_STORY,
        params: { conversationId, startIndex: index, startMsgId: id },
      });
    },
  };
  const reportRow: DrawerItem = {
    label: t('blocks.report'),
    icons: <IcInfoOutline24 color={negative} />,
    color: negative,
    onPress: report.openSheet,
  };
  // Index 0 is the newest message, with nothing after it to erase. The user's own newest message
  // gets edit and story; a reply at index 3 gets all four rows.
  const rows = [
    ...(index > 0 ? [rewindRow] : []), // it erases what stands after the message
    editRow,
    storyRow,
    ...(role === MessageRole.user ? [] : [reportRow]),
  ];
  // Wraps the rows and the button for more feedback. Tapping a star is not wrapped, so the menu
  // stays open while rating.
  const andClose = (act: () => void) => () => {
    act();
    menu.setIsModal(false);
  };

  return (
    <>
      {menu.renderModal({
        children: (
          <DrawerBox labelList={rows.map((row) => ({ ...row, onPress: andClose(row.onPress) }))}>
            <MessageRating message={message} onPressTellUsMore={andClose(feedback.openSheet)} />
          </DrawerBox>
        ),
      })}
      {rewind.sheet}
      {edit.sheet}
      {feedback.renderBottomSheet({
        children: (
          <TellUsMoreSheet
            messageId={id}
            score={message.score}
            handleClose={() => void feedback.closeSheet()}
          />
        ),
      })}
      {report.renderBottomSheet({
        children: (
          <ReportBottomSheet
            screen={SCREENS.CHAT_ROOM}
            tags={conversation?.chat.tags}
            chatId={conversation?.chat.id}
            messageId={id}
            conversationId={conversationId}
            handleClose={() => void report.closeSheet()}
          />
        ),
      })}
    </>
  );
}
