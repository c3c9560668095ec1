import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';

import { type Chat, ChatStatus, ChatType } from '@/chat/chatRecords';

import {
  type ApiEnv,
  badRequest,
  bodyOf,
  flagField,
  notFound,
  requireUser,
  sendItem,
  sendSuccess,
  textField,
  withoutSignIn,
} from './answers';
import { chatFor, requireChat } from './chatCatalogue';
import { timestamp } from './clock';
import { rowOf } from './json';
import { setMark } from './marks';
import type { LocalServer } from './server';

/** The public chats, and the likes they get. */
export function chatRoutes({ state }: LocalServer) {
  return new Hono<ApiEnv>()
    .post('/chats/reco', withoutSignIn, (c) => sendSuccess(c))
    .get('/chats/:id', (c) => {
      const user = requireUser(c);
      return sendItem(c, chatFor(state, user, requireChat(state, user, c.req.param('id'))));
    })
    .get('/chats/:id/permissions', (c) => {
      const user = requireUser(c);
      const chat = requireChat(state, user, c.req.param('id'));
      return sendItem(c, { can_edit: chat.user_id === user.id });
    })
    .post('/user/chats', async (c) => {
      const user = requireUser(c);
      const { type, ...body } = await bodyOf(c);
      if (type !== ChatType.SINGLE && type !== ChatType.MULTI) {
        badRequest('"type" must be "single" or "multi".');
      }
      const now = timestamp(state);
      const text = (name: string) => (name in body ? textField(body, name) : '');
      const chat: Chat = {
        id: randomUUID(),
        user_id: user.id,
        type,
        status: ChatStatus.PENDING,
        name: text('name'),
        sub_title: text('sub_title'),
        biography: text('biography'),
        is_public: true,
        is_available_nsfw: false,
        is_favorite: false,
        tags: [],
        characters: [],
        chat_media: { profiles: [] },
        creator: {
          handle: user.handle,
          nickname: user.nickname,
          follower_count: 0,
          is_following: false,
        },
        created_at: now,
        updated_at: now,
      };
      state.chats[chat.id] = chat;
      return sendItem(c, chat);
    })
    .post('/user/chats/:id/block', async (c) => {
      const chat = rowOf(state.chats, c.req.param('id')) ?? notFound('chat');
      const block = flagField(await bodyOf(c), 'block');
      setMark(state, 'blocked_chats', requireUser(c).id, chat.id, block);
      return sendSuccess(c);
    })
    .post('/user/favorite-chats', async (c) => {
      const user = requireUser(c);
      const chat = requireChat(state, user, textField(await bodyOf(c), 'chat_id', 100));
      setMark(state, 'favorites', user.id, chat.id, true);
      return sendSuccess(c);
    })
    .delete('/user/favorite-chats/:id', (c) => {
      setMark(state, 'favorites', requireUser(c).id, c.req.param('id'), false);
      return sendSuccess(c);
    });
}
