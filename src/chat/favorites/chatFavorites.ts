import { ChatApi } from '@/chat/ChatApi';
import { currentSession } from '@/core/auth/session';
import { entryStore } from '@/core/entryStore';

/** Which chats the user likes, for every heart on screen. */
export const chatFavorites = entryStore<boolean>();

/** Takes a record's word only for a chat that nothing is known of. */
export function seedChatFavorite(chatId: string, isFavorite: boolean): void {
  if (chatFavorites.get(chatId) === undefined) chatFavorites.set(chatId, isFavorite);
}

const underWay = new Map<string, Promise<void>>();

async function send(chatId: string, isFavorite: boolean, isPatient: boolean): Promise<void> {
  const session = currentSession();
  const shown = chatFavorites.get(chatId);
  let confirmed = !isFavorite;
  let wanted = isFavorite;
  try {
    while (wanted !== confirmed) {
      await (wanted
        ? ChatApi.favoriteChat({ chat_id: chatId })
        : ChatApi.deleteChatFavorite(chatId));
      confirmed = wanted;
      const isUntouched = session === currentSession() && chatFavorites.get(chatId) === shown;
      if (isPatient && isUntouched) chatFavorites.set(chatId, confirmed);
      wanted = chatFavorites.get(chatId) ?? confirmed;
    }
  } catch (error) {
    if (session === currentSession()) chatFavorites.set(chatId, confirmed);
    throw error;
  }
}

/**
 * Likes or unlikes a chat. Hearts change at once and go back when the server refuses; patient ones
 * change when it has agreed. One request is out at a time: a change of mind is sent once the last
 * one is answered, if it still differs.
 */
export function saveChatFavorite(
  chatId: string,
  isFavorite: boolean,
  { isPatient = false } = {},
): Promise<void> {
  if (!isPatient) chatFavorites.set(chatId, isFavorite);
  const running =
    underWay.get(chatId) ??
    send(chatId, isFavorite, isPatient).finally(() => underWay.delete(chatId));
  underWay.set(chatId, running);
  return running;
}
