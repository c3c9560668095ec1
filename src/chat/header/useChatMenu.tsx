/*
 * Builds the menu of the chat room and returns a function to open it and one to render it. The
 * rows depend on whether the conversation has loaded and whether its chat is already liked. Each
 * row runs its own action and then closes the menu; deletion goes on in a sheet of its own. The
 * caller has to mount the rendered part, or opening shows nothing.
 */
import { router } from 'expo-router';

import { useFavoriteChat } from '@/chat/chatQueries';
import type { Conversation } from '@/chat/conversationRecords';
import { useChatFavoritesManager } from '@/chat/favorites/useChatFavoritesManager';
import { useChatModeration } from '@/comments/moderation/useChatModeration';
import { resetRouter } from '@/core/navigation/resetRouter';
import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { IcBookOutline24 } from '@/design/icons/book';
import { IcHeartOutline24 } from '@/design/icons/heart';
import { IcMessageDeleteOutline24 } from '@/design/icons/messageDelete';
import { IcShareOutline24 } from '@/design/icons/share';
import { DrawerBox, type DrawerItem } from '@/design/modals/DrawerBox';
import { useMenu } from '@/design/modals/useMenu';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { haptics } from '@/platform/haptics';
import { shareCharacter } from '@/profiles/sharing/sharing';

import { ChatRoomDelete } from './ChatRoomDelete';

/** What can be done with the open conversation and its chat, and the sheets that ask first. */
export function useChatMenu(conversationId: string, conversation?: Conversation) {
  const { t } = useTranslation();
  const chat = conversation?.chat;
  const { mutate: like } = useFavoriteChat();
  const { isLike } = useChatFavoritesManager({
    chatId: chat?.id,
    initialFavorite: conversation?.is_chat_favorite,
    screenName: SCREENS.CHAT_ROOM,
    tags: chat?.tags ?? [],
  });
  const menu = useMenu();
  const removal = useBottomSheetV2({ isHandle: true });
  // Hooks run on each render, even before the conversation arrives, hence the empty fallbacks. The
  // block and report rows are listed only once the chat is there, so the menu does not offer them
  // with an empty id.
  const moderation = useChatModeration({
    chat: {
      id: chat?.id ?? '',
      name: chat?.name ?? '',
      tags: chat?.tags ?? [],
      picture: chat?.media.profiles[0]?.url,
    },
    screen: SCREENS.CHAT_ROOM,
    reportScreen: SCREENS.CHAT,
    // The blocked chat's room is left by resetting the navigation, not by going back one step.
    onBlocked: () => resetRouter(SCREENS.CHAT),
  });

  // Sends the like without waiting for its outcome; the row drops out of the menu when isLike
  // turns true.
  function likeChat() {
    if (!chat) return;
    haptics.tick();
    like({ body: { chat_id: chat.id } });
  }

  const likeRow: DrawerItem = {
    label: t('chat.likeThisChat'),
    icons: <IcHeartOutline24 />,
    onPress: likeChat,
  };
  const shareRow: DrawerItem = {
    label: t('chat.shareThisChat'),
    icons: <IcShareOutline24 />,
    onPress: () => {
      if (chat) void shareCharacter(chat.id, chat.name, SCREENS.CHAT_ROOM);
    },
  };
  const storyRow: DrawerItem = {
    label: t('story.create.title'),
    icons: <IcBookOutline24 />,
    // Needs only the conversation id; the chat itself is not passed on.
    onPress: () => router.push({ pathname: SCREENS.CREATE_STORY, params: { conversationId } }),
  };
  const removeRow: DrawerItem = {
    label: t('chat.removeThisConversation'),
    icons: <IcMessageDeleteOutline24 />,
    onPress: removal.openSheet,
  };
  // Deleting needs nothing but the conversation id, so it is offered even while the chat is
  // absent. All the other rows wait for the chat.
  const actions = chat
    ? [
        ...(isLike ? [] : [likeRow]),
        shareRow,
        storyRow,
        moderation.blockRow,
        removeRow,
        moderation.reportRow,
      ]
    : [removeRow];
  // Wraps every row in one place, so that a new row closes the menu without doing so itself.
  const rows = actions.map((action) => ({
    ...action,
    onPress: () => {
      action.onPress();
      menu.setIsModal(false);
    },
  }));

  // The sheets stand beside the modal, not inside it, so closing the menu does not unmount the
  // sheet a row has just opened.
  return {
    open: () => menu.setIsModal(true),
    render: () => (
      <>
        {menu.renderModal({ children: <DrawerBox labelList={rows} /> })}
        {moderation.sheets}
        {removal.renderBottomSheet({
          children: (
            <ChatRoomDelete
              conversationId={conversationId}
              handleClose={() => void removal.closeSheet()}
            />
          ),
        })}
      </>
    ),
  };
}
