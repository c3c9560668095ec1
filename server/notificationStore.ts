/*
 * Keeps the notifications of all users in one state slice and writes the news that one person's
 * deed brings to another. `tell` decides whether there is anything to say, builds the sentence,
 * link and picture, and hands the row to `addNotification`; `tellFollowers` repeats that for each
 * follower. Rows are keyed by id, and a fixed id is what keeps repeated deeds from being told
 * twice.
 */
import { randomUUID } from 'node:crypto';

import type { Chat } from '@/chat/chatRecords';

import { timestamp } from './clock';
import { creatorWithId } from './creatorCatalogue';
import { rowOf } from './json';
import { hasMark } from './marks';
import { declareSlice, type State } from './state';
import type { StoryRow } from './storyStore';

export interface NotificationRow {
  id: string;
  user_id: string;
  type: string;
  title?: string;
  message: string;
  /** A link of the app, an address, or a path of this server. */
  link?: string;
  image_url?: string;
  /** Who did it. */
  source_id?: string;
  is_read: boolean;
  created_at: string;
}

declare module './state' {
  interface State {
    notifications: Record<string, NotificationRow>;
  }
}
declareSlice('notifications', () => ({}));

/**
 * The given fields come last and win over the defaults. Leave a key out to get its default: one
 * that is present but undefined would replace it.
 */
export function addNotification(
  state: State,
  notification: Pick<NotificationRow, 'user_id' | 'type' | 'message'> & Partial<NotificationRow>,
): void {
  const row = { id: randomUUID(), is_read: false, created_at: timestamp(state), ...notification };
  state.notifications[row.id] = row;
}

export function hasUnreadNotification(state: State, userId: string): boolean {
  return Object.values(state.notifications).some(
    ({ user_id, is_read }) => user_id === userId && !is_read,
  );
}

/** What people do that others hear of. */
const messages = {
  chat_favorite: (name: string, chat: string) => `${name} likes ${chat}.`,
  comment_like: (name: string, chat: string) => `${name} likes your comment on ${chat}.`,
  comment: (name: string, chat: string, text: string) => `${name} commented on ${chat}: ${text}`,
  comment_reply: (name: string, _: string, text: string) => `${name} answered you: ${text}`,
  follow: (name: string) => `${name} started following you.`,
  following_content: (name: string, chat: string) => `${name} has someone new for you: ${chat}.`,
  following_story: (name: string, title: string) => `${name} has published a story: ${title}`,
  story_favorite: (name: string, title: string) => `${name} likes your story: ${title}`,
};
/**
 * Taken from the sentences above, so a new kind of deed needs its sentence there first.
 */
export type Deed = keyof typeof messages;

interface News {
  /** Who did it ... */
  by: string;
  /** ... and who should know. */
  to: string;
  /** What it is about, unless it is the person. */
  chat?: Chat;
  story?: StoryRow;
  text?: string;
  /** What can be done again and again is told once. */
  once?: string;
  created_at?: string;
  is_read?: boolean;
}

const MAX_TEXT = 100;
/**
 * A text of 100 characters stays whole; a longer one keeps its first 100, loses any blanks at the
 * cut and gains the ellipsis.
 */
const shorten = (text: string) =>
  text.length > MAX_TEXT ? `${text.slice(0, MAX_TEXT).trimEnd()}…` : text;

function linkTo({ chat, story }: Pick<News, 'chat' | 'story'>, handle: string): string {
  // A story wins over a chat, and the person's own page is the last resort. A chat with the id
  // `maren-voss` gives `world-detail?chatId=maren-voss`.
  const [place, value] = (story && ['story?storyId', story.id]) ??
    (chat && ['world-detail?chatId', chat.id]) ?? ['creator?handle', handle];
  return `vantrelapp://${place}=${encodeURIComponent(value)}`;
}

/** Tells a user of this server what somebody else did. */
export function tell(state: State, type: Deed, news: News): void {
  // What remains in `rest` is `created_at` and `is_read`, which lets news be placed in the past or
  // count as read already.
  const { by, to, chat, story, text = '', once, ...rest } = news;
  const source = creatorWithId(state, by);
  // Nothing is told when the doer is unknown, acts on their own things, or the receiver has no
  // account here; callers need not check this themselves.
  if (!source || by === to || !rowOf(state.users, to)) return;
  // With `once` the id is the same each time, so liking, unliking and liking again finds the first
  // row below and stops. Without it every call makes a new row.
  const id = once === undefined ? randomUUID() : `${to} ${type} ${by} ${once}`;
  if (rowOf(state.notifications, id)) return;
  // A story has no picture of its own here and borrows that of its chat.
  const pictured = chat ?? rowOf(state.chats, story?.chat_id ?? '');
  addNotification(state, {
    id,
    user_id: to,
    type,
    message: messages[type](source.nickname, story?.title ?? chat?.name ?? '', shorten(text)),
    link: linkTo(news, source.handle),
    image_url: pictured?.chat_media.profiles[0]?.url,
    source_id: by,
    ...rest,
  });
}

/** The same for everybody who follows the one who did it. */
export function tellFollowers(state: State, type: Deed, news: Omit<News, 'to'>): void {
  for (const to of Object.keys(state.users)) {
    // `once` can be passed on unchanged, since the receiver is part of the id and followers do not
    // block each other's news.
    if (hasMark(state.follows, to, news.by)) tell(state, type, { ...news, to });
  }
}
