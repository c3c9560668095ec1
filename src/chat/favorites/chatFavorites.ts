import { ChatApi } from '@/chat/ChatApi';
import { sharedFlags } from '@/core/sharedFlags';

/** Which chats the user likes. */
export const chatFavorites = sharedFlags('chat-favorites');

const underWay = new Map<string, Promise<void>>();

async function send(chatId: string, isFavorite: boolean): Promise<void> {
  let confirmed = !isFavorite;
  let wanted = isFavorite;
  try {
    while (wanted !== confirmed) {
      await (wanted
        ? ChatApi.favoriteChat({ chat_id: chatId })
        : ChatApi.deleteChatFavorite(chatId));
      confirmed = wanted;
      wanted = chatFavorites.get(chatId) ?? confirmed;
    }
  } catch (error) {
    chatFavorites.set(chatId, confirmed);
    throw error;
  }
}

/**
 * Likes or unlikes a chat. Hearts change at once and go back when the server refuses. One request
 * is out at a time: a change of mind is sent once the last one is answered, if it still differs.
 */
export function saveChatFavorite(chatId: string, isFavorite: boolean): Promise<void> {
  chatFavorites.set(chatId, isFavorite);
  const running =
    underWay.get(chatId) ?? send(chatId, isFavorite).finally(() => underWay.delete(chatId));
  underWay.set(chatId, running);
  return running;
}
