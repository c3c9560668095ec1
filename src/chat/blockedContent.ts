import { removeFromLists } from '@/core/network/removeFromLists';
import type { CreatorListItem } from '@/profiles/creators/creatorRecords';

import type { Chat } from './chatRecords';
import type { Conversation } from './conversationRecords';

const isChat = (item: object): item is Chat => 'chat_media' in item;
const isConversation = (item: object): item is Conversation => 'chat' in item;
const isCreator = (item: object): item is CreatorListItem => 'creator_id' in item;

/** A blocked chat leaves every list at once, and so do the conversations with it. */
export function hideChat(chatId: string): void {
  removeFromLists((item) => {
    if (isChat(item)) return item.id === chatId;
    return isConversation(item) && item.chat.id === chatId;
  });
}

/** A blocked creator leaves every list at once, with all that they made. */
export function hideCreator(handle: string): void {
  removeFromLists((item) => {
    if (isChat(item)) return item.creator?.handle === handle;
    if (isConversation(item)) return item.chat.handle === handle;
    return isCreator(item) && item.handle === handle;
  });
}
