import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';

import type { Chat } from '@/chat/chatRecords';
import { FavoriteList } from '@/chat/favorites/FavoriteList';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';

import { useCardMenu } from './useCardMenu';
import { useStartChat } from './useStartChat';

/** Where the controls of a card lead. */
export interface CardRoads {
  start: () => void;
  openMenu: () => void;
  openLikers: () => void;
}

interface CardSheetsProps {
  /** The chat in view. */
  chat: Chat;
  getSwipeIndex: () => number;
  ref: Ref<CardRoads>;
}

/** What the card in view opens: one set for all cards. */
export function CardSheets({ chat, getSwipeIndex, ref }: CardSheetsProps) {
  const likers = useBottomSheetV2({ isHandle: true, style: styles.likers });
  const { start, sheets } = useStartChat({ chat, getSwipeIndex });
  const { open: openMenu, menu } = useCardMenu(chat);
  useImperativeHandle(ref, () => ({ start, openMenu, openLikers: likers.openSheet }));

  return (
    <>
      {likers.renderBottomSheet({ children: <FavoriteList chatId={chat.id} /> })}
      {sheets}
      {menu}
    </>
  );
}

const styles = StyleSheet.create({ likers: { paddingBottom: 0 } });
