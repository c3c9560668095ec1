/*
 * Builds the menu of a world's page and returns a function that opens it together with the element
 * that holds the menu, the moderation sheets and the removal sheet. The page must render that
 * element for the opening to show. Choosing removal deletes nothing yet: it opens a sheet, and the
 * form there calls remove.
 */
import { router } from 'expo-router';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RemoveCharacterForm } from '@/characters/RemoveCharacterForm';
import { type Chat, ChatStatus } from '@/chat/chatRecords';
import { useDeleteChat } from '@/chat/chatQueries';
import { useChatModeration } from '@/comments/moderation/useChatModeration';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { markHere } from '@/core/navigation/here';
import { resetRouter } from '@/core/navigation/resetRouter';
import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { IcEditOutline24 } from '@/design/icons/edit';
import { IcResetOutline24 } from '@/design/icons/reset';
import { DrawerBox, type DrawerItem } from '@/design/modals/DrawerBox';
import { useModalV2 } from '@/design/modals/useModalV2';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';

import { openWorldEditor } from './openWorldEditor';

interface WorldMenuOptions {
  chat: Chat;
  isOwner: boolean;
  /** Where the page was opened from. */
  from?: string;
}

/** What its owner, and everybody else, can do with a world, and the sheets that ask first. */
export function useWorldMenu({ chat, isOwner, from }: WorldMenuOptions) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { id, name, tags, status, chat_media } = chat;
  // Undefined when the chat has no profiles; moderation and the removal form both receive it.
  const picture = chat_media.profiles[0]?.url;
  const { mutateAsync: deleteChat } = useDeleteChat();
  const menu = useModalV2({
    style: styles.backdrop,
    childrenStyle: [styles.menu, { marginBottom: bottom }],
  });
  const removal = useBottomSheetV2({ isHandle: true });
  const moderation = useChatModeration({
    chat: { id, name, tags, picture },
    screen: SCREENS.WORLD_DETAIL,
    onBlocked: () => resetRouter(SCREENS.CHAT),
  });

  // The event is logged before the request, so a failed removal is logged too. If deleteChat
  // rejects, the lines after it do not run: the sheet is not closed from here, the page stays, and
  // the form that called receives the rejection.
  async function remove() {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.REMOVE_CHAT,
      properties: { chat_id: id },
      suggestEvent: {
        page_name: SCREENS.WORLD_DETAIL,
        event: { chats: [{ chat_id: id, tags, position: 0 }] },
      },
    });
    // Taken before the awaits, while this page is still the current one, since the user may have
    // moved on when they settle. The step back is handed to this mark instead of being run
    // directly.
    const here = markHere();
    await deleteChat(id);
    await removal.closeSheet();
    here.whenBack(() => router.back());
  }

  const removeRow: DrawerItem = {
    label: t('friends.remove'),
    icons: <IcResetOutline24 size={20} />,
    onPress: removal.openSheet,
  };
  const editRow: DrawerItem = {
    label: t('common.edit'),
    icons: <IcEditOutline24 size={20} />,
    onPress: () => openWorldEditor(id, from),
  };
  // The editor redirects a chat in processing back to its detail page, so an edit row would lead
  // nowhere.
  const mayEdit = status !== ChatStatus.PROCESSING;
  // An owner gets remove, edit and report, or just remove and report during processing; anybody
  // else gets block and report.
  const rows = [
    ...(isOwner ? [removeRow, ...(mayEdit ? [editRow] : [])] : [moderation.blockRow]),
    moderation.reportRow,
  ].map((row) => ({
    ...row,
    // The action is not awaited, so the menu closes at once. The sheets it may open are rendered
    // beside the modal, not inside it, and so do not go away with it.
    onPress: () => {
      row.onPress();
      menu.setIsModal(false);
    },
  }));

  return {
    open: () => menu.setIsModal(true),
    menu: (
      <>
        {menu.renderModal({ children: <DrawerBox labelList={rows} /> })}
        {moderation.sheets}
        {removal.renderBottomSheet({
          children: (
            <RemoveCharacterForm
              profileImg={picture}
              onRemove={remove}
              onClose={() => void removal.closeSheet()}
            />
          ),
        })}
      </>
    ),
  };
}

const styles = StyleSheet.create({
  backdrop: { justifyContent: 'flex-end' },
  menu: { width: '100%', padding: 16 },
});
