/*
 * Gathers the state and the actions that result cards share, so that a card component only has to
 * draw them. The like state comes from the favorites manager, and the count shown is worked out
 * from the record together with that state. A press on the card is logged first and then opens the
 * chat's page.
 */
import { router } from 'expo-router';

import type { Chat } from '@/chat/chatRecords';
import { shownFavoriteCount } from '@/chat/favorites/shownFavoriteCount';
import { useChatFavoritesManager } from '@/chat/favorites/useChatFavoritesManager';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { type Screen, SCREENS } from '@/core/navigation/screens';

import { shortestFirst } from './displayTags';

interface SearchItemOptions {
  data: Chat;
  /** The card's place in its list. */
  index: number;
  /** Where the card is. */
  screen: Screen;
}

/** What every kind of result card knows and does. */
export function useSearchItem({ data, index, screen }: SearchItemOptions) {
  const { isLike: isFavorite, toggleFavorite } = useChatFavoritesManager({
    chatId: data.id,
    initialFavorite: data.is_favorite,
    screenName: screen,
    tags: data.tags,
    position: index,
    isPatient: true,
  });
  // The sort returns a new array, so the order in the chat's record stays as it was.
  const sortTags = shortestFirst(data.tags);

  function openWorld() {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_SEARCH_RESULT,
      properties: { chat_name: data.name, chat_id: data.id, index, screen },
    });
    // Only the id travels with the route, not the record.
    router.push({
      pathname: SCREENS.WORLD_DETAIL,
      params: { chatId: data.id, from: SCREENS.SEARCH_TAB },
    });
  }

  return {
    isFavorite,
    sortTags,
    hasTags: sortTags.length > 0,
    favoritesCount: shownFavoriteCount(data, isFavorite),
    handlePressLike: toggleFavorite,
    handlePress: openWorld,
  };
}
