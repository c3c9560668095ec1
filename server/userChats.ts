import { Hono } from 'hono';

import { ChatStatus } from '@/chat/chatRecords';

import {
  type ApiEnv,
  bodyOf,
  flagField,
  forbidden,
  notFound,
  requireUser,
  sendItem,
  sendPage,
  sendPageV2,
  sendSuccess,
} from './answers';
import { chatFor, isBlocked, sortChats } from './chatCatalogue';
import { timestamp } from './clock';
import { rowOf } from './json';
import { type Marks, marksOf, setMark } from './marks';
import type { LocalServer } from './server';
import type { UserRow } from './users';

const NEWEST_FIRST = 'created_at:desc,id:desc';

/** The chats that the signed-in user made, likes and has blocked. */
export function userChatRoutes({ state }: LocalServer) {
  const isDeleted = (status: ChatStatus) => status === ChatStatus.DELETED;

  /** The marked chats with the time of the mark, the newest mark first. */
  const marked = (marks: Marks, user: UserRow) =>
    marksOf(marks, user.id).flatMap(({ target_id, created_at }) => {
      const chat = rowOf(state.chats, target_id);
      return chat && !isDeleted(chat.status) ? { ...chat, marked_at: created_at } : [];
    });

  return new Hono<ApiEnv>()
    .get('/user/chats', (c) => {
      const user = requireUser(c);
      const own = Object.values(state.chats).filter(
        ({ user_id, status }) => user_id === user.id && !isDeleted(status),
      );
      return sendPageV2(c, sortChats(own, c.req.query('sort') ?? NEWEST_FIRST), {
        show: (chat) => chatFor(state, user, chat),
      });
    })
    .delete('/user/chats/:id', (c) => {
      const chat = rowOf(state.chats, c.req.param('id'));
      if (!chat || isDeleted(chat.status)) notFound('chat');
      if (chat.user_id !== requireUser(c).id) forbidden();
      chat.status = ChatStatus.DELETED;
      chat.updated_at = timestamp(state);
      return sendSuccess(c);
    })
    .get('/user/favorite-chats', (c) => {
      const user = requireUser(c);
      const friends = marked(state.favorites, user).filter(
        (chat) =>
          chat.user_id === user.id ||
          (chat.status === ChatStatus.ACTIVE && chat.is_public && !isBlocked(state, user.id, chat)),
      );
      return sendPage(c, friends, {
        show: ({ marked_at, ...chat }) => ({
          ...chatFor(state, user, chat),
          favorite_at: marked_at,
        }),
      });
    })
    .get('/user/favorite-chats/statistics', (c) =>
      sendItem(c, { count: marksOf(state.favorites, requireUser(c).id).length }),
    )
    .get('/user/blocked-chats', (c) => {
      const user = requireUser(c);
      return sendPage(c, marked(state.blocked_chats, user), {
        show: ({ marked_at: _, ...chat }) => chatFor(state, user, chat),
      });
    })
    .post('/user/characters/:id/favorite', async (c) => {
      const { id } = rowOf(state.chats, c.req.param('id')) ?? notFound('chat');
      const isFavorite = flagField(await bodyOf(c), 'favorite');
      setMark(state, 'favorites', requireUser(c).id, id, isFavorite);
      return sendSuccess(c);
    });
}
