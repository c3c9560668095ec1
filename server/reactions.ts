import { randomUUID } from 'node:crypto';

import { CharacterCommentStatus } from '@/chat/chatRecords';

import { now } from './clock';
import { addComment, type CommentRow } from './commentStore';
import { followersOf } from './creatorCatalogue';
import { rowOf } from './json';
import { hasMark, setMark } from './marks';
import { tell } from './notificationStore';
import type { Random } from './random';
import { declareSlice, type State } from './state';

/** What one of the made-up people is about to do. */
interface Reaction {
  due_at: number;
  by: string;
  to: string;
  /** The comment that is liked, or answered with these words; without one, the person is followed. */
  comment_id?: string;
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
  const { id: comment_id, user_id: to, chat_id, parent_id, content } = comment;
  const others = Object.values(state.comments)
    .filter((row) => row.chat_id === chat_id && rowOf(state.creators, row.user_id))
    .map(({ user_id }) => user_id);
  const people = [...new Set(others)];
  const liker = pick(people, random);
  if (liker) plan(state, { by: liker, to, comment_id }, 20 + random() * 40);
  const answerer = pick(
    people.filter((id) => id !== liker),
    random,
  );
  const words = pick(ANSWERS[content.trimEnd().endsWith('?') ? 'question' : 'remark'], random);
  if (answerer && !parent_id) {
    plan(state, { by: answerer, to, comment_id, words }, 60 + random() * 60);
  }
}

/** Those whom few people know follow back. */
export function expectFollower(state: State, random: Random, userId: string, by: string): void {
  if (!rowOf(state.creators, by) || followersOf(state, by) > SMALL_CIRCLE) return;
  plan(state, { by, to: userId }, 30 + random() * 60);
}

function react(state: State, { by, to, comment_id, words }: Reaction): void {
  if (hasMark(state.blocked_creators, to, by)) return;
  if (comment_id === undefined) {
    setMark(state, 'follows', by, to, true);
    return tell(state, 'follow', { by, to, once: 'follow' });
  }
  const comment = rowOf(state.comments, comment_id);
  const chat = rowOf(state.chats, comment?.chat_id ?? '');
  if (!chat || comment?.status !== CharacterCommentStatus.Active) return;
  if (words === undefined) {
    if (!comment.liked_by.includes(by)) comment.liked_by.push(by);
    return tell(state, 'comment_like', { by, to, chat, once: comment.id });
  }
  addComment(state, { chat_id: chat.id, user_id: by, content: words, parent_id: comment.id });
  tell(state, 'comment_reply', { by, to, chat, text: words });
}

/** Called before every request: what has become due has happened. */
export function settleReactions(state: State): void {
  for (const [id, reaction] of Object.entries(state.reactions)) {
    if (reaction.due_at > now(state)) continue;
    delete state.reactions[id];
    react(state, reaction);
  }
}
