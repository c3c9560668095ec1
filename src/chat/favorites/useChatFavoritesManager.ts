import { useEffect } from 'react';

import { useDeleteChatFavorite, useFavoriteChat } from '@/chat/chatQueries';
import { aboutChat } from '@/core/analytics/aboutChat';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import type { Screen } from '@/core/navigation/screens';
import { useEntry } from '@/core/entryStore';

import { chatFavorites, seedChatFavorite } from './chatFavorites';

interface ChatFavoriteOptions {
  chatId?: string;
  /** What the record says; it holds until the user or another record says otherwise. */
  initialFavorite?: boolean;
  screenName: Screen;
  tags: string[];
}

/** The heart of one chat, the same on every screen that shows it. */
export function useChatFavoritesManager({
  chatId = '',
  initialFavorite = false,
  screenName,
  tags,
}: ChatFavoriteOptions) {
  const isLike = useEntry(chatFavorites, chatId) ?? initialFavorite;
  const { mutate: like } = useFavoriteChat();
  const { mutate: unlike } = useDeleteChatFavorite();

  useEffect(() => {
    if (chatId !== '') seedChatFavorite(chatId, initialFavorite);
  }, [chatId, initialFavorite]);

  const toggleFavorite = () => {
    if (chatId === '') return;
    const wasLiked = chatFavorites.get(chatId) ?? isLike;
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_FAVORITE,
      properties: { source_screen: screenName, chat_id: chatId, is_like: !wasLiked },
      suggestEvent: {
        page_name: screenName,
        event: {
          ...aboutChat({ id: chatId, tags }),
          params: { is_like: !wasLiked },
        },
      },
    });
    if (wasLiked) unlike(chatId);
    else like({ body: { chat_id: chatId } });
  };

  return { isLike, toggleFavorite };
}
