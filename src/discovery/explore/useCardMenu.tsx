/*
 * Offers to block or report a chat from a menu over the card. A tapped row closes the menu and
 * runs its own action only after the fade, through a mark of the place where it was tapped. The
 * caller has to render `menu`, which also holds the sheets that the rows lead to.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Chat } from '@/chat/chatRecords';
import { useChatModeration } from '@/comments/moderation/useChatModeration';
import { markHere } from '@/core/navigation/here';
import { type Screen, SCREENS } from '@/core/navigation/screens';
import { DrawerBox } from '@/design/modals/DrawerBox';
import { useModalV2 } from '@/design/modals/useModalV2';

/** The menu fades before the sheet that it leads to comes. */
const FADE = 300;

/** What a card offers against its chat. */
export function useCardMenu(
  { id, name, tags, chat_media }: Chat,
  screen: Screen = SCREENS.EXPLORE,
) {
  const { bottom } = useSafeAreaInsets();
  // With `||` an inset of 0 becomes 16 as well, while one of 34 stays 34.
  const menu = useModalV2({
    style: styles.backdrop,
    childrenStyle: [styles.menu, { marginBottom: bottom || 16 }],
  });
  const { blockRow, reportRow, sheets } = useChatModeration({
    chat: { id, name, tags, picture: chat_media.profiles[0]?.url },
    screen,
  });
  const rows = [blockRow, reportRow].map((row) => ({
    ...row,
    onPress: () => {
      const here = markHere();
      menu.setIsModal(false);
      setTimeout(() => here.ifStill(row.onPress), FADE);
    },
  }));

  return {
    open: () => menu.setIsModal(true),
    menu: (
      <>
        {menu.renderModal({ children: <DrawerBox labelList={rows} /> })}
        {sheets}
      </>
    ),
  };
}

const styles = StyleSheet.create({
  backdrop: { justifyContent: 'flex-end' },
  menu: { width: '100%', paddingHorizontal: 16 },
});
