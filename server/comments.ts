/*
 * Serves the comments below a chat: reading, writing, liking, pinning and blocking them, and
 * listing a user's own across chats. A request passes through a chain of lookups that find the
 * user, the chat and the comment, and each link adds one condition, so a handler picks the link
 * that fits what it does. Handlers change the found row in place in the shared `state`, then
 * answer either with a plain success or with the row as the caller may see it. Loading the module
 * also registers comments for a user's past.
 */
import { Hono } from 'hono';

import { CharacterCommentStatus } from '@/chat/chatRecords';
import type { MediaProfile } from '@/core/records';

import {
  type ApiContext,
  type ApiEnv,
  badRequest,
  bodyOf,
  flagField,
  forbidden,
  notFound,
  requireUser,
  sendItem,
  sendPageV2,
  sendSuccess,
  textField,
} from './answers';
import { requireChat } from './chatCatalogue';
import {
  addComment,
  type CommentRow,
  commentsOf,
  commentView,
  removeComment,
  requireComment,
} from './commentStore';
import { isRecord, type JsonRecord, rowOf } from './json';
import { setMark } from './marks';
import { tell } from './notificationStore';
import { addToPast } from './past';
import { expectAnswers } from './reactions';
import { ownComments } from './seed/past/ownComments';
import type { LocalServer } from './server';
import { requireUpload } from './uploads';

const { Active, Blocked } = CharacterCommentStatus;
const MAX_LENGTH = 3000;
const PAGE = 50;

/**
 * Trimming serves the check alone: " \n " is refused, while "  Hi " is kept with its spaces.
 */
function contentOf(body: JsonRecord): string {
  const content = textField(body, 'content', MAX_LENGTH);
  return content.trim() === '' ? badRequest('A comment needs a text.') : content;
}

// The id is built from the user and the hours, so two entries with the same hours would share one
// id. An entry of 120 hours gets three likes; one of exactly 100 gets none.
addToPast('comments', ({ state, user, ago }) => {
  for (const [hours, chat_id, content, parent_id] of ownComments) {
    addComment(state, {
      id: `${user.id}-comment-${hours}`,
      chat_id,
      user_id: user.id,
      content,
      parent_id,
      liked_by: hours > 100 ? ['user-bea_writes', 'user-nadia.quill', 'user-zola'] : [],
      created_at: ago(hours),
    });
  }
});

/** What people say to each other below a chat. */
export function commentRoutes({ state, random }: LocalServer) {
  // The user is resolved before the chat is looked up, so a request without a user fails first,
  // whatever chat it names.
  const chatOf = (c: ApiContext) => requireChat(state, requireUser(c), c.req.param('id') ?? '');

  const commentOf = (c: ApiContext) =>
    requireComment(state, requireUser(c), chatOf(c), c.req.param('comment') ?? '');

  /** Of a comment that can still be changed, liked and answered. */
  const activeCommentOf = (c: ApiContext): CommentRow => {
    // Blocked and deleted comments answer like missing ones here. Reading goes through `commentOf`
    // instead, which lets a deleted comment with replies still be shown.
    const row = commentOf(c);
    return row.status === Active ? row : notFound('comment');
  };

  // The status is checked before the owner: another user's active comment gives "forbidden", but
  // their deleted one gives "not found".
  function ownCommentOf(c: ApiContext): CommentRow {
    const row = activeCommentOf(c);
    return row.user_id === requireUser(c).id ? row : forbidden();
  }

  /** For what only the chat's creator may do with it, also when they have blocked its author. */
  function moderated(c: ApiContext): CommentRow {
    // Reads the row straight from the state, because a creator must still reach a comment they
    // have blocked in order to unblock it. Comparing `chat_id` stops them from naming a comment of
    // another chat under their own chat's path.
    const chat = chatOf(c);
    if (chat.user_id !== requireUser(c).id) forbidden();
    const row = rowOf(state.comments, c.req.param('comment') ?? '');
    return row?.chat_id === chat.id ? row : notFound('comment');
  }

  const send = (c: ApiContext, row: CommentRow) =>
    sendItem(c, commentView(state, requireUser(c))(row));

  /** Pictures that the user has sent for this, and those that the comment has already. */
  function attachmentsOf(c: ApiContext, { media }: JsonRecord, before: MediaProfile[] = []) {
    // Missing and null both mean no pictures, so an edit that leaves out `media` removes those the
    // comment had.
    if (media === undefined || media === null) return [];
    const attachments = isRecord(media) ? media.attachments : undefined;
    if (!Array.isArray(attachments)) badRequest('"media" must hold a list of attachments.');
    return attachments.map((attachment: unknown): MediaProfile => {
      const id = isRecord(attachment) ? textField(attachment, 'id', 100) : badRequest('No id.');
      // Pictures already on the comment are kept as they are; another id must be an upload that
      // the user may use. With A and B there before, naming B and a new C gives B, C in the order
      // of the request.
      const known = before.find((picture) => picture.id === id);
      return known ?? requireUpload(state, requireUser(c), id);
    });
  }

  const pin = (isPinned: boolean) => (c: ApiContext) => {
    const row = moderated(c);
    row.pinned = isPinned;
    return send(c, row);
  };

  const like = (isLiked: boolean) => (c: ApiContext) => {
    const { id } = requireUser(c);
    const row = activeCommentOf(c);
    // Taking the user out first makes repeats harmless: a second like still counts once, and
    // withdrawing a like that was not given changes nothing.
    row.liked_by = row.liked_by.filter((liker) => liker !== id);
    if (isLiked) {
      row.liked_by.push(id);
      tell(state, 'comment_like', { by: id, to: row.user_id, chat: chatOf(c), once: row.id });
    }
    return sendSuccess(c);
  };

  const routes = new Hono<ApiEnv>();
  routes.get('/chats/:id/comments', (c) => {
    const user = requireUser(c);
    const rows = commentsOf(state, user, chatOf(c).id);
    return sendPageV2(c, rows, { show: commentView(state, user), size: PAGE });
  });
  routes.post('/chats/:id/comments', async (c) => {
    const user = requireUser(c);
    const chat = chatOf(c);
    const body = await bodyOf(c);
    // A missing, null or empty `parent_id` starts a new thread. Another value must name a comment
    // in this same chat.
    const parent = body.parent_id
      ? requireComment(state, user, chat, textField(body, 'parent_id', 100))
      : undefined;
    if (parent && (parent.parent_id || parent.status !== Active)) notFound('thread');
    // Text and pictures are checked while this object is built, so a bad request ends before
    // anything is stored or told.
    const comment = {
      chat_id: chat.id,
      user_id: user.id,
      content: contentOf(body),
      attachments: attachmentsOf(c, body),
    };
    const row = addComment(state, { ...comment, parent_id: parent?.id ?? null });
    // A reply is told to the author of its parent, a new thread to the chat's creator.
    const [deed, to] = parent
      ? (['comment_reply', parent.user_id] as const)
      : (['comment', chat.user_id] as const);
    tell(state, deed, { by: user.id, to, chat, text: row.content });
    expectAnswers(state, random, row);
    return send(c, row);
  });
  routes.get('/chats/:id/comments/:comment', (c) => send(c, commentOf(c)));
  routes.patch('/chats/:id/comments/:comment', async (c) => {
    const row = ownCommentOf(c);
    const body = await bodyOf(c);
    const content = contentOf(body);
    // Both values are worked out before the row is touched, so a refused picture leaves the old
    // text in place too.
    Object.assign(row, { content, attachments: attachmentsOf(c, body, row.attachments) });
    return send(c, row);
  });
  routes.delete('/chats/:id/comments/:comment', (c) => {
    removeComment(state, ownCommentOf(c));
    return sendSuccess(c);
  });
  routes.get('/chats/:id/comments/:comment/full-replies', (c) => {
    const user = requireUser(c);
    // Uses `commentOf` and not `activeCommentOf`, so that the replies below a deleted comment can
    // still be read.
    const { id, chat_id } = commentOf(c);
    const rows = commentsOf(state, user, chat_id, id);
    return sendPageV2(c, rows, { show: commentView(state, user), size: PAGE });
  });
  routes.post('/chats/:id/comments/:comment/pin', pin(true));
  routes.delete('/chats/:id/comments/:comment/pin', pin(false));
  routes.post('/chats/:id/comments/:comment/likes', like(true));
  routes.delete('/chats/:id/comments/:comment/likes', like(false));
  routes.post('/chats/:id/comments/:comment/block', async (c) => {
    const row = moderated(c);
    const user = requireUser(c);
    if (row.user_id === user.id) badRequest('Nobody blocks themselves.');
    const block = flagField(await bodyOf(c), 'block');
    // The status belongs to this one comment, the mark to its author. Both are set from the same
    // flag, so unblocking undoes the two together.
    row.status = block ? Blocked : Active;
    setMark(state, 'blocked_commenters', user.id, row.user_id, block);
    return send(c, row);
  });
  routes.get('/user/chat-comments', (c) => {
    const user = requireUser(c);
    // Covers all chats and includes replies and blocked comments. Filtering makes a new array, so
    // sorting does not disturb the state.
    const mine = Object.values(state.comments)
      .filter((row) => row.user_id === user.id && row.status !== CharacterCommentStatus.Deleted)
      .sort((a, b) => b.created_at.localeCompare(a.created_at));
    return sendPageV2(c, mine, { show: commentView(state, user), size: PAGE });
  });
  return routes;
}
