import { UserStatus } from '@/core/auth/authRecords';
import type { CreatorListItem } from '@/profiles/creators/creatorRecords';

import { notFound } from './answers';
import { rowOf } from './json';
import { countMarks, hasMark, type Marks } from './marks';
import { seedCreators } from './seed';
import { seedCommenters } from './seed/comments/people';
import { byId, declareSlice, type State } from './state';
import type { UserRow } from './users';

/** What others see of a person who makes characters. */
export interface CreatorRow {
  id: string;
  handle: string;
  nickname: string;
  media?: { profile?: { url: string } | null } | null;
  /** Those who follow from elsewhere; follows of this server's users come on top. */
  follower_count: number;
}

declare module './state' {
  interface State {
    /** Made-up people who make characters; the server's own users may do so too. */
    creators: Record<string, CreatorRow>;
    follows: Marks;
    blocked_creators: Marks;
  }
}
declareSlice('creators', () => byId([...seedCreators, ...seedCommenters]));
declareSlice('follows', () => ({}));
declareSlice('blocked_creators', () => ({}));

const asCreator = ({ id, handle, nickname, media }: UserRow): CreatorRow => ({
  id,
  handle,
  nickname,
  media,
  follower_count: 0,
});

/** Everyone who makes characters; a user of this server is one as well. */
export function allCreators(state: State): CreatorRow[] {
  const users = Object.values(state.users).filter(({ status }) => status !== UserStatus.DELETED);
  return [...Object.values(state.creators), ...users.map(asCreator)];
}

export function creatorWithId(state: State, id: string): CreatorRow | undefined {
  const user = rowOf(state.users, id);
  return user ? asCreator(user) : rowOf(state.creators, id);
}

export function requireCreator(state: State, handle: string): CreatorRow {
  return allCreators(state).find((creator) => creator.handle === handle) ?? notFound('creator');
}

export function followersOf(state: State, creatorId: string): number {
  return (state.creators[creatorId]?.follower_count ?? 0) + countMarks(state.follows, creatorId);
}

export function creatorCounts(state: State, creatorId: string) {
  const chats = Object.values(state.chats).filter(
    (chat) => chat.user_id === creatorId && chat.status === 'active' && chat.is_public,
  );
  return {
    follower_count: followersOf(state, creatorId),
    chat_count: chats.length,
    conversation_message_count: chats.reduce(
      (sum, { statistics }) => sum + (statistics?.conversation_message_count ?? 0),
      0,
    ),
  };
}

/** A creator as an entry of a list that one user sees. */
export function creatorListItem(
  state: State,
  user: UserRow,
  { id, handle, nickname, media }: CreatorRow,
): CreatorListItem {
  const isMe = id === user.id;
  return {
    id,
    user_id: id,
    creator_id: id,
    handle,
    nickname,
    media,
    is_following: hasMark(state.follows, user.id, id),
    is_me: isMe,
    editable: isMe,
    statistics: creatorCounts(state, id),
  };
}
