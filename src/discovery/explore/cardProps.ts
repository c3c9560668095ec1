import type { Size } from '@/discovery/media/chatMedia';

import type { FeedEntry } from './feed';

/** What both kinds of cards are given. */
export interface CardProps {
  item: FeedEntry;
  size: Size;
  /** This is the card that the user looks at. */
  isRender: boolean;
  isLike: boolean;
  favoritesCount: number;
  onPressLike: () => void;
  onPressFavoriteList: () => void;
  onPressSend: () => void;
}
