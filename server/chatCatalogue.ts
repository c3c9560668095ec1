/*
 * Holds the chats with their likes and blocks, and decides who may see which. Lists start from
 * listedChats, single chats go through requireChat, and both rest on isListed. chatFor then turns
 * a stored chat into one user's view of it without changing the row, while sortChats orders
 * whatever chats it is given.
 */
import { type Chat, ChatStatus } from '@/chat/chatRecords';

import { forbidden, notFound } from './answers';
import { countComments } from './commentStore';
import { creatorWithId, followersOf } from './creatorCatalogue';
import { rowOf } from './json';
import { countMarks, hasMark, markOf, type Marks } from './marks';
import { callerOf } from './midnightCallStore';
import { allSeedChats, seedChats, seedCreators } from './seed';
import { byId, declareSlice, type State } from './state';
import type { UserRow } from './users';

declare module './state' {
  interface State {
    chats: Record<string, Chat>;
    /** Likes, by user and chat. */
    favorites: Marks;
    blocked_chats: Marks;
  }
}
declareSlice('chats', () => byId(allSeedChats));
declareSlice('blocked_chats', () => ({}));
declareSlice('favorites', () => {
  // The same likes come out at every start: a creator skips their own chats and every fourth
  // column. Row 0 skips columns 0, 4 and 8; row 1 skips 1, 5 and 9, as (5 + 3) % 4 is 0.
  const likes = seedCreators.flatMap(({ id }, row) =>
    seedChats
      .filter((chat, column) => chat.user_id !== id && (row * 5 + column * 3) % 4 > 0)
      .map((chat) => markOf(id, chat.id, chat.created_at)),
  );
  return Object.fromEntries(likes);
});

/** A chat as one user sees it. */
export function chatFor(state: State, user: UserRow, chat: Chat): Chat {
  const { statistics } = chat;
  const creator = creatorWithId(state, chat.user_id);
  // Marks come on top of the stored count, so 100 stored likes and 3 marks show as 103. The
  // comment count is replaced instead, by a fresh count.
  const likes = countMarks(state.favorites, chat.id);
  return {
    ...chat,
    is_favorite: hasMark(state.favorites, user.id, chat.id),
    is_voice_call_enabled: callerOf(state, chat.id) !== undefined,
    ...(creator && {
      creator: {
        handle: creator.handle,
        nickname: creator.nickname,
        follower_count: followersOf(state, chat.user_id),
        is_following: hasMark(state.follows, user.id, chat.user_id),
      },
    }),
    ...(statistics && {
      statistics: {
        ...statistics,
        favorite_count: statistics.favorite_count + likes,
        comment_count: countComments(state, chat.id),
      },
    }),
  };
}

/** Neither the chat nor its creator may show up anywhere once blocked. */
export function isBlocked(state: State, userId: string, chat: Chat): boolean {
  return (
    hasMark(state.blocked_chats, userId, chat.id) ||
    hasMark(state.blocked_creators, userId, chat.user_id)
  );
}

/** Others than its author may see it too. */
export function isListed(state: State, user: UserRow, chat: Chat): boolean {
  return chat.status === ChatStatus.ACTIVE && chat.is_public && !isBlocked(state, user.id, chat);
}

export function listedChats(state: State, user: UserRow): Chat[] {
  return Object.values(state.chats).filter((chat) => isListed(state, user, chat));
}

/** A chat that the user may open: a published one, or one of their own. */
export function requireChat(state: State, user: UserRow, chatId: string): Chat {
  const chat = rowOf(state.chats, chatId);
  // A deleted chat is not found even for its author. Authors pass the next check with drafts and
  // private chats; others are refused whatever is not listed for them.
  if (!chat || chat.status === ChatStatus.DELETED) notFound('chat');
  if (chat.user_id !== user.id && !isListed(state, user, chat)) forbidden();
  return chat;
}

type SortValue = string | number;

/**
 * A count in the statistics wins over a field of the same name on the chat; what is missing or
 * neither text nor number sorts as 0.
 */
function sortValue(chat: Chat, field: string): SortValue {
  const counts: Record<string, unknown> = { ...chat.statistics };
  const value = counts[field] ?? (chat as unknown as Record<string, unknown>)[field];
  return typeof value === 'number' || typeof value === 'string' ? value : 0;
}

/** Sorts as a text such as "favorite_count:desc,id:asc" says. */
export function sortChats(chats: Chat[], sort: string): Chat[] {
  const keys = sort.split(',').map((key) => key.split(':'));
  return chats.toSorted((a, b) => {
    for (const [field = '', direction] of keys) {
      const [first, second] = [sortValue(a, field), sortValue(b, field)];
      // With "desc", 5 against 8 gives true === true and so 1, which puts the 8 first. Any other
      // direction sorts upwards, and equal values pass on to the next key.
      if (first !== second) return first < second === (direction === 'desc') ? 1 : -1;
    }
    return 0;
  });
}
