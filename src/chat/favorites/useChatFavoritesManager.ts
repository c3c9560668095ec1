import { useEffect } from 'react';

import { useDeleteChatFavorite, useFavoriteChat } from '@/chat/chatQueries';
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
  /** The card's place in its list. */
  position?: number;
  /** The heart changes only when the server has agreed. */
  isPatient?: boolean;
}

/** The heart of one chat, the same on every screen that shows it. */
export function useChatFavoritesManager({
  chatId = '',
  initialFavorite = false,
  screenName,
  tags,
  position = 0,
  isPatient = false,
}: ChatFavoriteOptions) {
  const isLike = useEntry(chatFavorites, chatId) ?? initialFavorite;
  const { mutate: like } = useFavoriteChat({ isPatient });
  const { mutate: unlike } = useDeleteChatFavorite({ isPatient });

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
          chats: [{ chat_id: chatId, tags, position }],
          params: { is_like: !wasLiked },
        },
      },
    });
    if (wasLiked) unlike(chatId);
    else like({ body: { chat_id: chatId } });
  };

  return { isLike, toggleFavorite };
}
