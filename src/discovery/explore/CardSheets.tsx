/*
 * Builds the sheets that belong to one chat and hands their openers to the parent through a ref.
 * Likers and comments each get a bottom sheet of their own, while starting a chat and the menu
 * come from hooks that also return the elements to render. A press on a card therefore calls a
 * function of the handle, and the matching sheet opens here, outside the card.
 */
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';

import type { Chat } from '@/chat/chatRecords';
import { FavoriteList } from '@/chat/favorites/FavoriteList';
import { CommentBottomSheet } from '@/comments/sheet/CommentBottomSheet';
import { useIsMyChat } from '@/comments/useIsMyChat';
import type { Screen } from '@/core/navigation/screens';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';

import { useCardMenu } from './useCardMenu';
import { useStartChat } from './useStartChat';

/** Where the controls of a card lead. */
export interface CardRoads {
  start: () => void;
  openMenu: () => void;
  openLikers: () => void;
  openComments: () => void;
}

interface CardSheetsProps {
  /** The chat in view. */
  chat: Chat;
  /** The feed's sort key. */
  sortBy?: string;
  /** Where the card is, and from where the user came there. */
  screen?: Screen;
  from?: string;
  getSwipeIndex?: () => number;
  ref: Ref<CardRoads>;
}

/** What the card in view opens: one set for all cards. */
export function CardSheets(props: CardSheetsProps) {
  const { chat, sortBy, screen, from, getSwipeIndex, ref } = props;
  const likers = useBottomSheetV2({ isHandle: true, style: styles.likers });
  const comments = useBottomSheetV2({ isHandle: true });
  const isMyCharacter = useIsMyChat(chat);
  // The `sheets` returned here have to stay in the output below, as they belong to `start`; the
  // same goes for `menu` and `openMenu`.
  const { start, sheets } = useStartChat({ chat, entryPoint: screen, from, getSwipeIndex });
  const { open: openMenu, menu } = useCardMenu(chat, screen);
  // Without a dependency list the handle is rebuilt after every render, so its functions close
  // over the current chat. It is null again after unmounting, which is why callers use
  // `roads.current?.`.
  useImperativeHandle(ref, () => ({
    start,
    openMenu,
    openLikers: likers.openSheet,
    openComments: comments.openSheet,
  }));

  return (
    <>
      {likers.renderBottomSheet({ children: <FavoriteList chatId={chat.id} /> })}
      {comments.renderBottomSheet({
        children: (
          <CommentBottomSheet
            chatId={chat.id}
            isMyCharacter={isMyCharacter}
            tags={chat.tags}
            sortBy={sortBy}
          />
        ),
      })}
      {sheets}
      {menu}
    </>
  );
}

const styles = StyleSheet.create({ likers: { paddingBottom: 0 } });
