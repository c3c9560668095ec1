import { type Chat, ChatStatus } from '@/chat/chatRecords';

import { forbidden, notFound } from './answers';
import { rowOf } from './json';
import { countMarks, hasMark } from './marks';
import type { UserRow } from './records';
import type { State } from './state';

/** A chat as one user sees it. */
export function chatFor(state: State, user: UserRow, chat: Chat): Chat {
  const { statistics } = chat;
  const likes = countMarks(state.favorites, chat.id);
  return {
    ...chat,
    is_favorite: hasMark(state.favorites, user.id, chat.id),
    ...(statistics && {
      statistics: { ...statistics, favorite_count: statistics.favorite_count + likes },
    }),
  };
}

export function isListed(_state: State, _user: UserRow, chat: Chat): boolean {
  return chat.status === ChatStatus.ACTIVE && chat.is_public;
}

export function listedChats(state: State, user: UserRow): Chat[] {
  return Object.values(state.chats).filter((chat) => isListed(state, user, chat));
}

/** A chat that the user may open: a published one, or one of their own. */
export function requireChat(state: State, user: UserRow, chatId: string): Chat {
  const chat = rowOf(state.chats, chatId);
  if (!chat || chat.status === ChatStatus.DELETED) notFound('chat');
  if (chat.user_id !== user.id && !isListed(state, user, chat)) forbidden();
  return chat;
}
