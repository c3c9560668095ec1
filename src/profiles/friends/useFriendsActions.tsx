/*
 * Keeps the friend that was last pressed long and builds the menu for them, with a sheet each for
 * removing, blocking and reporting. A long press stores the friend and shows the menu; a choice
 * there opens its sheet and hides the menu. The caller has to render the returned overlays, or the
 * handler has nothing to show. All three sheets read the same selected friend.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BlockedBottomSheet } from '@/comments/moderation/BlockedBottomSheet';
import { ReportBottomSheet } from '@/comments/moderation/ReportBottomSheet';
import { resetRouter } from '@/core/navigation/resetRouter';
import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { IcBlockOutline24 } from '@/design/icons/block';
import { IcInfoOutline24 } from '@/design/icons/info';
import { IcResetOutline24 } from '@/design/icons/reset';
import { DrawerBox } from '@/design/modals/DrawerBox';
import { useModal } from '@/design/modals/useModal';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import type { FavoriteChat } from '@/profiles/UserApi';
import { useSetCharacterFavorite } from '@/profiles/userQueries';

/**
 * Appends two hex digits of alpha: E5 is 229 of 255, about 90% opaque. This needs the base colour
 * to be written as six hex digits.
 */
const WARNING = `${colors.additional.negativeNoti}E5`;

/** What a long press on a friend offers. */
export function useFriendsActions() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // Not cleared when the menu or a sheet closes, so a sheet still has its friend after the menu
  // has gone. The next long press replaces it.
  const [selectedChat, setSelectedChat] = useState<FavoriteChat>();
  const { mutateAsync: setFavorite } = useSetCharacterFavorite();
  const report = useBottomSheetV2({ isHandle: true });
  const remove = useBottomSheetV2({ isHandle: true });
  const block = useBottomSheetV2({ isHandle: true });
  const menu = useModal({
    style: styles.layer,
    childrenStyle: [styles.menu, { paddingBottom: bottom + 16 }],
  });
  // Builds a press handler for one sheet, so that every entry of the menu opens its sheet and
  // hides the menu in the same way.
  const opening = (sheet: { openSheet: () => void }) => () => {
    sheet.openSheet();
    menu.setIsModal(false);
  };

  // The friend is set together with showing the menu, because the overlays stay undefined as long
  // as nobody is selected.
  function handleLongPress(friend: FavoriteChat) {
    setSelectedChat(friend);
    menu.setIsModal(true);
  }

  // What the remove and block sheets have in common, spread into both; the report sheet takes just
  // the id and the tags from it. The picture is undefined for a friend who has none.
  const chat = selectedChat && {
    chatId: selectedChat.id,
    name: selectedChat.name,
    profileImg: selectedChat.chat_media.profiles[0]?.url,
    tags: selectedChat.tags,
    screen: SCREENS.FRIENDS,
  };
  // Removing and blocking share one component. Removal passes a mutateFn that sets the favourite
  // to false, whereas blocking passes none and differs in its texts and in what follows.
  const overlays = chat && (
    <>
      {menu.renderModal({
        children: (
          <DrawerBox
            labelList={[
              {
                label: t('friends.removeFromFriends'),
                icons: <IcResetOutline24 />,
                onPress: opening(remove),
              },
              {
                label: t('friends.blockThisCharacter'),
                icons: <IcBlockOutline24 />,
                onPress: opening(block),
              },
              {
                label: t('blocks.report'),
                icons: <IcInfoOutline24 color={WARNING} />,
                color: WARNING,
                onPress: opening(report),
              },
            ]}
          />
        ),
      })}
      {remove.renderBottomSheet({
        children: (
          <BlockedBottomSheet
            {...chat}
            title={t('friends.removeThisCharacter')}
            btnLabel={t('friends.remove')}
            mutateFn={() => setFavorite({ characterId: chat.chatId, favorite: false })}
            onPressRemove={() => void remove.closeSheet()}
            closeSheet={() => void remove.closeSheet()}
          />
        ),
      })}
      {block.renderBottomSheet({
        children: (
          <BlockedBottomSheet
            {...chat}
            title={t('friends.blockThisCharacter')}
            btnLabel={t('common.confirm')}
            onPressRemove={() => {
              // Blocking leaves this screen: the sheet is told to close and the router is reset to
              // the chats, without waiting for the closing. Removal just closes its sheet.
              void block.closeSheet();
              resetRouter(SCREENS.CHAT);
            }}
            closeSheet={() => void block.closeSheet()}
          />
        ),
      })}
      {report.renderBottomSheet({
        children: (
          <ReportBottomSheet
            characterId={chat.chatId}
            tags={chat.tags}
            screen={SCREENS.FRIENDS}
            handleClose={() => void report.closeSheet()}
          />
        ),
      })}
    </>
  );

  // The overlays are an element, not a component, so they are placed in the caller's output as
  // they are.
  return { handleLongPress, overlays };
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  menu: { width: '100%', paddingHorizontal: 16 },
});
