import { StyleSheet } from 'react-native';

import { FavoriteList } from '@/chat/favorites/FavoriteList';
import { shownFavoriteCount } from '@/chat/favorites/shownFavoriteCount';
import { useChatFavoritesManager } from '@/chat/favorites/useChatFavoritesManager';
import { SCREENS } from '@/core/navigation/screens';
import { KeyboardAvoidingView } from '@/design/frames/KeyboardAvoidingView';
import type { Size } from '@/design/frames/useMeasuredSize';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { ConversationCardShortform } from '@/discovery/shortform/ConversationCardShortform';
import { shareCharacter } from '@/profiles/sharing/sharing';

import { ChatCardType, useChatCardType } from './cardType';
import { ConversationCardPoster } from './ConversationCardPoster';
import type { FeedEntry } from './feed';
import { useCardMenu } from './useCardMenu';
import { useStartChat } from './useStartChat';

interface ConversationCardProps {
  item: FeedEntry;
  size: Size;
  /** This is the card that the user looks at. */
  isRender: boolean;
  getSwipeIndex: () => number;
}

/** One character of the explore feed, as large as the page. */
export function ConversationCard({ item, size, isRender, getSwipeIndex }: ConversationCardProps) {
  const { isLike, toggleFavorite } = useChatFavoritesManager({
    chatId: item.id,
    initialFavorite: item.is_favorite,
    screenName: SCREENS.EXPLORE,
    tags: item.tags,
  });
  const likers = useBottomSheetV2({ isHandle: true, style: styles.likers });
  const { start, sheets } = useStartChat({ chat: item, isInView: isRender, getSwipeIndex });

  const { open: openMenu, menu } = useCardMenu(item);

  const isShortform = useChatCardType(item.chat_media) === ChatCardType.SHORTFORM;
  const Card = isShortform ? ConversationCardShortform : ConversationCardPoster;

  return (
    <KeyboardAvoidingView style={size}>
      {likers.renderBottomSheet({ children: <FavoriteList chatId={item.id} /> })}
      {sheets}
      {menu}
      <Card
        item={item}
        size={size}
        isRender={isRender}
        isLike={isLike}
        favoritesCount={shownFavoriteCount(item, isLike)}
        onPressLike={toggleFavorite}
        onPressFavoriteList={likers.openSheet}
        onPressShare={() => void shareCharacter(item.id, item.name, SCREENS.EXPLORE)}
        onPressMore={openMenu}
        onPressSend={start}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ likers: { paddingBottom: 0 } });
