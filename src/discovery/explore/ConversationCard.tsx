/*
 * Joins one feed entry to the card that draws it. The favorite state is held here and goes down to
 * the card together with the count worked out from it. Presses on like and share are dealt with
 * directly, whereas those that need a sheet go through `roads` to the `CardSheets` mounted beside
 * the pager.
 */
import type { RefObject } from 'react';

import { shownFavoriteCount } from '@/chat/favorites/shownFavoriteCount';
import { useChatFavoritesManager } from '@/chat/favorites/useChatFavoritesManager';
import { SCREENS } from '@/core/navigation/screens';
import { KeyboardAvoidingView } from '@/design/frames/KeyboardAvoidingView';
import type { Size } from '@/design/frames/useMeasuredSize';
import { ConversationCardShortform } from '@/discovery/shortform/ConversationCardShortform';
import { shareCharacter } from '@/profiles/sharing/sharing';

import type { CardRoads } from './CardSheets';
import { ChatCardType, useChatCardType } from './cardType';
import { ConversationCardPoster } from './ConversationCardPoster';
import type { FeedEntry } from './feed';

interface ConversationCardProps {
  item: FeedEntry;
  size: Size;
  /** This is the card that the user looks at. */
  isRender: boolean;
  /**
   * Read at the moment of the press, not while rendering. It is null while no `CardSheets` is
   * mounted, and a press then does nothing.
   */
  roads: RefObject<CardRoads | null>;
}

/** One character of the explore feed, as large as the page. */
export function ConversationCard({ item, size, isRender, roads }: ConversationCardProps) {
  const { isLike, toggleFavorite } = useChatFavoritesManager({
    chatId: item.id,
    initialFavorite: item.is_favorite,
    screenName: SCREENS.EXPLORE,
    tags: item.tags,
  });
  const isShortform = useChatCardType(item.chat_media) === ChatCardType.SHORTFORM;
  // Both components take the same `CardProps`, so one element below serves either. If the type
  // changes while the card is mounted, React sees another component and mounts the card anew.
  const Card = isShortform ? ConversationCardShortform : ConversationCardPoster;

  return (
    <KeyboardAvoidingView style={size}>
      <Card
        item={item}
        size={size}
        isRender={isRender}
        isLike={isLike}
        favoritesCount={shownFavoriteCount(item, isLike)}
        onPressLike={toggleFavorite}
        onPressFavoriteList={() => roads.current?.openLikers()}
        commentCount={item.statistics?.comment_count ?? 0}
        onPressComment={() => roads.current?.openComments()}
        onPressShare={() => void shareCharacter(item.id, item.name, SCREENS.EXPLORE)}
        onPressMore={() => roads.current?.openMenu()}
        onPressSend={() => roads.current?.start()}
      />
    </KeyboardAvoidingView>
  );
}
