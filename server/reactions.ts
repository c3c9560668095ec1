import { randomUUID } from 'node:crypto';

import { type Chat, CharacterCommentStatus, ChatStatus } from '@/chat/chatRecords';

import { now } from './clock';
import { addComment, type CommentRow } from './commentStore';
import { followersOf } from './creatorCatalogue';
import { rowOf } from './json';
import { hasMark, setMark } from './marks';
import { tell, tellFollowers } from './notificationStore';
import type { Random } from './random';
import { declareSlice, type State } from './state';

/** What one of the made-up people is about to do. */
interface Reaction {
  due_at: number;
  by: string;
  to: string;
  deed: 'chat_favorite' | 'comment_like' | 'comment_reply' | 'follow';
  /** The chat or the comment that it is about. */
  target_id?: string;
  /** Of a reply. */
  words?: string;
}

declare module './state' {
  interface State {
    reactions: Record<string, Reaction>;
  }
}
declareSlice('reactions', () => ({}));

const SECOND = 1000;
/** Who is followed by more than these seldom follows back. */
const SMALL_CIRCLE = 20_000;

/** They have to go with anything that somebody may say. */
const ANSWERS = {
  question: [
    'I’ve been wondering the same thing.',
    'Ask and tell us. I’m serious, tell us.',
    'Somebody answer this before I have to find out myself.',
  ],
  remark: [
    'I was going to write this and you were faster.',
    'Came for the character, stayed for the comments.',
    'I read this twice. Then I read it to my cat.',
    'Saving this one.',
  ],
};

const pick = <T>(items: readonly T[], random: Random) => items[Math.floor(random() * items.length)];

function plan(state: State, reaction: Omit<Reaction, 'due_at'>, seconds: number): void {
  state.reactions[randomUUID()] = { ...reaction, due_at: now(state) + seconds * SECOND };
}

/** Someone who talks below the same chat likes a new comment, and another one answers it. */
export function expectAnswers(state: State, random: Random, comment: CommentRow): void {
  const { id: target_id, user_id: to, chat_id, parent_id, content } = comment;
  const others = Object.values(state.comments)
    .filter((row) => row.chat_id === chat_id && rowOf(state.creators, row.user_id))
    .map(({ user_id }) => user_id);
  const people = [...new Set(others)];
  const liker = pick(people, random);
  if (liker) {
    plan(state, { by: liker, to, deed: 'comment_like', target_id }, 20 + random() * 40);
  }
  const answerer = pick(
    people.filter((id) => id !== liker),
    random,
  );
  const words = pick(ANSWERS[content.trimEnd().endsWith('?') ? 'question' : 'remark'], random);
  if (answerer && !parent_id) {
    const reply = { by: answerer, to, deed: 'comment_reply', target_id, words } as const;
    plan(state, reply, 60 + random() * 60);
  }
}

/** Those whom few people know follow back. */
export function expectFollower(state: State, random: Random, userId: string, by: string): void {
  if (!rowOf(state.creators, by) || followersOf(state, by) > SMALL_CIRCLE) return;
  plan(state, { by, to: userId, deed: 'follow' }, 30 + random() * 60);
}

/** Those who follow the author hear of a new chat, and some who pass by like it. */
export function announceChat(state: State, random: Random, chat: Chat): void {
  if (!chat.is_public) return;
  const { id: target_id, user_id: to } = chat;
  tellFollowers(state, 'following_content', { by: to, chat });
  const passersBy = Object.keys(state.creators);
  for (const minutes of [1, 4, 15]) {
    const by = pick(passersBy, random);
    if (by) plan(state, { by, to, deed: 'chat_favorite', target_id }, (minutes + random()) * 60);
  }
}

function react(state: State, { by, to, deed, target_id = '', words = '' }: Reaction): void {
  if (hasMark(state.blocked_creators, to, by)) return;
  if (deed === 'follow') {
    setMark(state, 'follows', by, to, true);
    return tell(state, deed, { by, to, once: deed });
  }
  const comment = rowOf(state.comments, target_id);
  const chat = rowOf(state.chats, comment?.chat_id ?? target_id);
  if (chat?.status !== ChatStatus.ACTIVE) return;
  if (deed === 'chat_favorite') {
    setMark(state, 'favorites', by, chat.id, true);
    return tell(state, deed, { by, to, chat, once: chat.id });
  }
  if (comment?.status !== CharacterCommentStatus.Active) return;
  if (deed === 'comment_like') {
    if (!comment.liked_by.includes(by)) comment.liked_by.push(by);
    return tell(state, deed, { by, to, chat, once: comment.id });
  }
  addComment(state, { chat_id: chat.id, user_id: by, content: words, parent_id: comment.id });
  tell(state, deed, { by, to, chat, text: words });
}

/** Called before every request: what has become due has happened. */
export function settleReactions(state: State): void {
  for (const [id, reaction] of Object.entries(state.reactions)) {
    if (reaction.due_at > now(state)) continue;
    delete state.reactions[id];
    react(state, reaction);
  }
}
