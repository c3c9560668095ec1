/*
 * Shows signed-in users their notifications, filtered by tab and newest first, and marks them
 * read; it also fills the box of a user with a past made from seed lists. That past goes through
 * `tell`, the same way as live news, and writes the comments, likes and favourites the news speaks
 * of, so that both agree. Offers from the makers of the app have no doer and are added directly.
 */
import { Hono } from 'hono';

import type { Notification } from '@/engagement/notificationBox/notificationRecords';

import {
  type ApiContext,
  type ApiEnv,
  badRequest,
  requireUser,
  sendPageV2,
  sendSuccess,
} from './answers';
import { addComment } from './commentStore';
import { creatorWithId } from './creatorCatalogue';
import { rowOf } from './json';
import { hasMark, markOf } from './marks';
import { addNotification, type NotificationRow, tell } from './notificationStore';
import { addToPast } from './past';
import { pastDeeds, pastOffers } from './seed/past/notifications';
import type { LocalServer } from './server';

/** The types behind each tab of the box. */
const TABS: Readonly<Record<string, readonly string[]>> = {
  like: ['chat_favorite', 'comment_like', 'story_favorite'],
  comment: ['comment', 'comment_reply'],
  follow: ['follow', 'following_content', 'following_story'],
};

/**
 * In hours: seeded news of exactly this age is still unread, anything older counts as read.
 */
const STILL_NEW = 24;

addToPast('notifications', ({ state, user, ago }) => {
  for (const [hours, deed, name, chatId = '', content] of pastDeeds) {
    const by = `user-${name}`;
    const chat = rowOf(state.chats, chatId);
    const created_at = ago(hours);
    // The user's first stored comment on this chat. Replies and likes attach to it, so it has to
    // exist before this step runs.
    const own = Object.values(state.comments).find(
      (comment) => comment.user_id === user.id && comment.chat_id === chatId,
    );
    if (content) {
      const parent_id = deed === 'comment_reply' ? own?.id : null;
      addComment(state, { chat_id: chatId, user_id: by, content, parent_id, created_at });
    }
    // Several seed entries may meet the same comment; the check keeps a person from being listed
    // twice.
    if (deed === 'comment_like' && own && !own.liked_by.includes(by)) own.liked_by.push(by);
    if (deed === 'chat_favorite') {
      const [key, mark] = markOf(by, chatId, created_at);
      state.favorites[key] = mark;
    }
    // Passed without `once`, so each seed entry becomes a row of its own, even if the same person
    // did the same thing before.
    tell(state, deed, {
      by,
      to: user.id,
      chat,
      text: content,
      created_at,
      is_read: hours > STILL_NEW,
    });
  }
  for (const { hours, ...offer } of pastOffers) {
    const row = { user_id: user.id, type: 'promotion', created_at: ago(hours), is_read: true };
    addNotification(state, { ...row, ...offer });
  }
});

/** What the signed-in user is told of others and by the makers of the app. */
export function notificationRoutes({ state }: LocalServer) {
  const ownRows = (c: ApiContext) => {
    const { id } = requireUser(c);
    return Object.values(state.notifications).filter(({ user_id }) => user_id === id);
  };

  // Takes the request first because relative links are completed with its address; links with a
  // scheme of their own stay as they are.
  const show =
    (c: ApiContext) =>
    ({ id, type, title, message, link, created_at, image_url, source_id }: NotificationRow) => {
      const source = source_id === undefined ? undefined : creatorWithId(state, source_id);
      const shown: Notification = {
        id,
        type,
        title,
        message,
        link: link && new URL(link, c.req.url).href,
        created_at,
        images: image_url ? [{ image_url }] : [],
        source_creator: source && {
          nickname: source.nickname,
          image_url: source.media?.profile?.url,
        },
      };
      return shown;
    };

  return new Hono<ApiEnv>()
    .get('/user/notifications', (c) => {
      const user = requireUser(c);
      const tab = c.req.query('type');
      const types = tab === undefined ? undefined : rowOf(TABS, tab);
      // An unknown tab is refused, while no tab at all means every type, including promotions,
      // which belong to none.
      if (tab !== undefined && !types) badRequest('There is no such type of notifications.');
      // Filtering makes new lists, so the sort leaves the state alone. Times are compared as text,
      // which gives the right order only while all are written in the same format.
      const rows = ownRows(c)
        .filter(({ type }) => !types || types.includes(type))
        .filter(({ source_id = '' }) => !hasMark(state.blocked_creators, user.id, source_id))
        .sort((a, b) => b.created_at.localeCompare(a.created_at));
      return sendPageV2(c, rows, { show: show(c) });
    })
    .patch('/user/notifications', (c) => {
      // These are the stored rows themselves, so setting the flag changes the state. Rows hidden
      // because their doer is blocked are marked too; otherwise they would keep the unread sign
      // lit with nothing to show for it.
      for (const row of ownRows(c)) row.is_read = true;
      return sendSuccess(c);
    });
}
