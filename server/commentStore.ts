/*
 * Stores the comments on chats and shapes them for a reader. A reply is a row with a parent_id,
 * and lists are filtered from the one table of rows when asked for. Reading passes through
 * mayRead, which leaves out people the user has blocked, and commentView turns rows into what the
 * app gets. Removing a comment that has replies empties it but keeps the row, so the other
 * functions have to reckon with emptied rows.
 */
import { randomUUID } from 'node:crypto';

import { type Chat, type ChatComment, CharacterCommentStatus } from '@/chat/chatRecords';
import type { MediaProfile } from '@/core/records';

import { notFound } from './answers';
import { timestamp } from './clock';
import { allCreators } from './creatorCatalogue';
import { rowOf } from './json';
import { hasMark, type Marks } from './marks';
import { seedComments } from './seed/comments';
import { byId, declareSlice, type State } from './state';
import type { UserRow } from './users';

export interface CommentRow {
  id: string;
  chat_id: string;
  user_id: string;
  /** The comment that a reply answers. */
  parent_id: string | null;
  content: string;
  attachments: MediaProfile[];
  status: CharacterCommentStatus;
  pinned: boolean;
  /**
   * User ids; the like count is the length of this list, so an id must not stand in it twice.
   */
  liked_by: string[];
  created_at: string;
}

declare module './state' {
  interface State {
    comments: Record<string, CommentRow>;
    /** Whose comments a creator no longer wants to see. */
    blocked_commenters: Marks;
  }
}
declareSlice('comments', () => byId(seedComments));
declareSlice('blocked_commenters', () => ({}));

const { Active, Blocked, Deleted } = CharacterCommentStatus;

/** Its text is gone; it stands for the replies to it. */
const isEmptied = ({ status }: CommentRow) => status === Deleted;

/**
 * Counts replies and blocked comments too, whoever asks. An emptied comment with two replies adds
 * 2, not 3.
 */
export function countComments(state: State, chatId: string): number {
  const isCounted = (row: CommentRow) => row.chat_id === chatId && !isEmptied(row);
  return Object.values(state.comments).filter(isCounted).length;
}

/** Nobody reads those whom they have blocked. */
function mayRead(state: State, user: UserRow, { user_id }: CommentRow): boolean {
  return (
    !hasMark(state.blocked_creators, user.id, user_id) &&
    !hasMark(state.blocked_commenters, user.id, user_id)
  );
}

/** A chat's comments or, of one of them, the replies: the pinned ones first, then the newest. */
export function commentsOf(
  state: State,
  user: UserRow,
  chatId: string,
  parentId: string | null = null,
): CommentRow[] {
  // The default parent of null picks the comments that answer nothing. Times are ISO texts, which
  // sort by date when compared as text, and the id settles equal times.
  return Object.values(state.comments)
    .filter((row) => row.chat_id === chatId && row.parent_id === parentId)
    .filter((row) => mayRead(state, user, row))
    .sort(
      (a, b) =>
        Number(b.pinned) - Number(a.pinned) ||
        b.created_at.localeCompare(a.created_at) ||
        b.id.localeCompare(a.id),
    );
}

export function requireComment(
  state: State,
  user: UserRow,
  chat: Chat,
  commentId: string,
): CommentRow {
  const row = rowOf(state.comments, commentId);
  // A missing row, one from another chat and one by a blocked person all get the same answer. The
  // missing row is caught by the first test, as undefined differs from the chat's id.
  if (row?.chat_id !== chat.id || !mayRead(state, user, row)) notFound('comment');
  return row;
}

/** Makes rows what one user sees of them. */
export function commentView(state: State, user: UserRow) {
  // The creators and the time are gathered once for all rows that "show" is called on, so make a
  // new view for each request rather than keeping one.
  const creators = new Map(allCreators(state).map((creator) => [creator.id, creator]));
  const now = timestamp(state);

  return function show(row: CommentRow): ChatComment {
    const { id, chat_id, parent_id, pinned, liked_by, created_at } = row;
    const author = creators.get(row.user_id);
    const ownerId = rowOf(state.chats, chat_id)?.user_id;
    const isMine = row.user_id === user.id;
    // Writers still read their own blocked comment; everyone else gets the substitute text,
    // without name or media. An emptied comment is hidden even from its writer.
    const isHidden = isEmptied(row) || (row.status === Blocked && !isMine);
    const replies = Object.values(state.comments).filter((reply) => reply.parent_id === id);
    // A reply r1 to c1 gets thread c1 and depth 1; c1 itself has thread c1 and depth 0. Comments
    // at depth 0 also carry the number of replies that this reader may see.
    return {
      id,
      chat_id,
      parent_id,
      thread_id: parent_id ?? id,
      depth: parent_id ? 1 : 0,
      // The words of someone who has left the app stay, without the name.
      status: author || row.status !== Active ? row.status : Deleted,
      content: isHidden ? HIDDEN_TEXTS[row.status] : row.content,
      media: isHidden || row.attachments.length === 0 ? null : { attachments: row.attachments },
      created_at: created_at < now ? created_at : now, // the clock may have been set back
      author: {
        handle: (!isHidden && author?.handle) || '',
        nickname: (!isHidden && author?.nickname) || '',
        is_creator: !isHidden && row.user_id === ownerId,
        media: isHidden ? null : author?.media,
      },
      pinned,
      editable: isMine,
      like_count: liked_by.length,
      is_liked: liked_by.includes(user.id),
      is_liked_by_author: ownerId !== undefined && liked_by.includes(ownerId),
      ...(!parent_id && {
        total_children_count: replies.filter((reply) => mayRead(state, user, reply)).length,
      }),
    };
  };
}

/**
 * Active needs an entry although it is not shown, because the texts are looked up by any status
 * and active rows are not hidden.
 */
const HIDDEN_TEXTS = {
  [Active]: '',
  [Blocked]: 'This comment was blocked.',
  [Deleted]: 'This comment was deleted.',
};

export function addComment(
  state: State,
  comment: Pick<CommentRow, 'chat_id' | 'user_id' | 'content'> & Partial<CommentRow>,
): CommentRow {
  // The given fields come last and win over the defaults, so seeds or replies can set their own
  // time, status or parent. A field passed as undefined would wipe out its default.
  const row: CommentRow = {
    id: randomUUID(),
    parent_id: null,
    attachments: [],
    status: Active,
    pinned: false,
    liked_by: [],
    created_at: timestamp(state),
    ...comment,
  };
  state.comments[row.id] = row;
  return row;
}

/** The replies of others stay, and with them an empty place for what they answer. */
export function removeComment(state: State, row: CommentRow): void {
  // Taken before the row is deleted, so the list still holds it; that is why the search for other
  // replies skips the row itself.
  const rows = Object.values(state.comments);
  if (rows.some(({ parent_id }) => parent_id === row.id)) {
    // Changes the stored row in place; its likes and its time stay.
    Object.assign(row, { status: Deleted, content: '', attachments: [], pinned: false });
    return;
  }
  delete state.comments[row.id];
  const parent = rowOf(state.comments, row.parent_id ?? '');
  // An emptied comment goes with its last reply: if c1 is emptied and has r1 and r2, removing r1
  // keeps it and removing r2 deletes both r2 and c1. A parent that still has its text stays.
  const isLast = !rows.some((other) => other !== row && other.parent_id === parent?.id);
  if (parent && isEmptied(parent) && isLast) delete state.comments[parent.id];
}
