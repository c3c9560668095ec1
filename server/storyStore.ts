import type { ConversationMessage } from '@/chat/conversationRecords';
import {
  type ConversationStory,
  STORY_SEGMENT,
  type StoryMessagePage,
} from '@/stories/storyRecords';

import { notFound, refuse } from './answers';
import { isListed } from './chatCatalogue';
import { allCreators } from './creatorCatalogue';
import { rowOf } from './json';
import { countMarks, hasMark, type Marks } from './marks';
import { seedStories } from './seed/stories';
import { byId, declareSlice, type State } from './state';
import type { UserRow } from './users';

export interface StoryRow {
  id: string;
  user_id: string;
  chat_id: string;
  chat_name: string;
  conversation_id: string;
  title: string;
  description: string;
  highlight_id: string;
  /** Copies: whatever becomes of the conversation, the story stays. */
  messages: ConversationMessage[];
  /** So many of them cost nothing. */
  free_count: number;
  /** Of each segment after those, in keps. */
  price: number;
  /** Likes from elsewhere; those of this server's users come on top. */
  likes: number;
  created_at: string;
}

declare module './state' {
  interface State {
    stories: Record<string, StoryRow>;
    story_favorites: Marks;
    /** By user and story: how many messages the user has opened with what they bought. */
    opened_stories: Record<string, number>;
  }
}
declareSlice('stories', () => byId(seedStories));
declareSlice('story_favorites', () => ({}));
declareSlice('opened_stories', () => ({}));

const isOwn = (user: UserRow, row: StoryRow) => row.user_id === user.id;

/** A story goes with its character and its author, except for the author. */
function mayRead(state: State, user: UserRow, row: StoryRow): boolean {
  if (isOwn(user, row)) return true;
  const chat = rowOf(state.chats, row.chat_id);
  const isBlocked = hasMark(state.blocked_creators, user.id, row.user_id);
  return chat !== undefined && isListed(state, user, chat) && !isBlocked;
}

/** What one user may read of all stories, the newest first. */
export function storiesFor(state: State, user: UserRow): StoryRow[] {
  return Object.values(state.stories)
    .filter((row) => mayRead(state, user, row))
    .sort((a, b) => b.created_at.localeCompare(a.created_at));
}

export function requireStory(state: State, user: UserRow, storyId: string): StoryRow {
  const row = rowOf(state.stories, storyId);
  return row && mayRead(state, user, row) ? row : notFound('story');
}

/** Makes rows what one user sees of them. */
export function storyView(state: State, user: UserRow) {
  const authors = new Map(allCreators(state).map((creator) => [creator.id, creator]));

  return function show(row: StoryRow): ConversationStory {
    const { id, title, description, chat_id, chat_name, conversation_id, price, messages } = row;
    const chat = rowOf(state.chats, chat_id);
    const media = { profiles: chat?.chat_media.profiles ?? [] };
    const author = authors.get(row.user_id);
    const highlight = messages.find((message) => message.id === row.highlight_id);
    const picture = highlight?.role === 'assistant' ? media.profiles[0] : undefined;
    return {
      id,
      title,
      description,
      highlight_message: highlight && {
        role: highlight.role,
        content: highlight.content,
        role_media: picture && { url: picture.url },
      },
      total_message_count: messages.length,
      story_metadata: { chat_name },
      chat: { media },
      chat_id,
      conversation_id,
      conversation: {
        chat: {
          id: chat_id,
          name: chat?.name ?? chat_name,
          sub_title: chat?.sub_title,
          biography: chat?.biography,
          tags: chat?.tags ?? [],
          statistics: chat?.statistics,
          media,
        },
      },
      author: { handle: author?.handle ?? '', nickname: author?.nickname ?? '' },
      is_owner: isOwn(user, row),
      is_favorite: hasMark(state.story_favorites, user.id, id),
      statistics: { favorite_count: row.likes + countMarks(state.story_favorites, id) },
      purchase_point_per_segment: price,
    };
  };
}

const readerKey = (user: UserRow, { id }: StoryRow) => `${user.id} ${id}`;

/** How many messages, from the first, the user may read. */
export function openCount(state: State, user: UserRow, row: StoryRow): number {
  if (isOwn(user, row)) return row.messages.length;
  return Math.max(row.free_count, state.opened_stories[readerKey(user, row)] ?? 0);
}

export function openSegment(state: State, user: UserRow, row: StoryRow): void {
  state.opened_stories[readerKey(user, row)] = openCount(state, user, row) + STORY_SEGMENT;
}

/** The messages from `start` on; a page ends where the next segment has to be bought. */
export function storyPage(
  state: State,
  user: UserRow,
  row: StoryRow,
  start: number,
  size: number,
): StoryMessagePage {
  const { messages, price } = row;
  const open = Math.min(openCount(state, user, row), messages.length);
  if (start >= open) refuse(402, 'SEGMENT_LOCKED', 'This part of the story is still locked.');
  const end = Math.min(start + size, open);
  const hasNext = end < messages.length;
  const isOpen = end < open;
  return {
    items: messages.slice(start, end),
    cursor: {
      from: Math.ceil(start / STORY_SEGMENT) + 1,
      has_next: hasNext,
      ...(hasNext && {
        next: String(end),
        next_accessible: isOpen,
        next_purchase_point: isOpen ? 0 : price,
      }),
    },
  };
}
