/*
 * Builds the routes through which the signed-in user works with chats in state.chats. The handlers
 * resolve the user first, then find the rows, change them in place and answer through chatFor or a
 * bare success. Deleting only sets a status, so the lists of own, liked and blocked chats have to
 * leave such rows out themselves. Likes and blocks are marks kept apart from the chats and joined
 * to them on reading.
 */
import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';

import { type Chat, ChatStatus, ChatType, isUnpublished } from '@/chat/chatRecords';

import {
  type ApiEnv,
  badRequest,
  bodyOf,
  flagField,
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
import { changeChat, publishChat, requireEditableChat, requireOwnChat } from './ownChats';
import { tell } from './notificationStore';
import { announceChat } from './reactions';
import type { LocalServer } from './server';
import type { UserRow } from './users';

/**
 * The id breaks ties, so chats made at the same timestamp keep one order from page to page.
 */
const NEWEST_FIRST = 'created_at:desc,id:desc';

/** The chats that the signed-in user made, likes and has blocked. */
export function userChatRoutes({ state, random }: LocalServer) {
  // A deleted chat stays in state.chats, so whatever lists chats from there has to ask this.
  const isDeleted = (status: ChatStatus) => status === ChatStatus.DELETED;

  /** The marked chats with the time of the mark, the newest mark first. */
  const marked = (marks: Marks, user: UserRow) =>
    marksOf(marks, user.id).flatMap(({ target_id, created_at }) => {
      // A mark can outlive its chat: a missing or deleted one yields [] and flatMap drops it, so
      // three marks with one deleted chat give two entries. The spread makes a copy, which keeps
      // marked_at out of the stored row.
      const chat = rowOf(state.chats, target_id);
      return chat && !isDeleted(chat.status) ? { ...chat, marked_at: created_at } : [];
    });

  return new Hono<ApiEnv>()
    .get('/user/chats', (c) => {
      const user = requireUser(c);
      const own = Object.values(state.chats).filter(
        ({ user_id, status }) => user_id === user.id && !isDeleted(status),
      );
      // Only an absent "sort" falls back to the newest first; an empty one is passed on as it is.
      return sendPageV2(c, sortChats(own, c.req.query('sort') ?? NEWEST_FIRST), {
        show: (chat) => chatFor(state, user, chat),
      });
    })
    .post('/user/chats', async (c) => {
      const user = requireUser(c);
      const body = await bodyOf(c);
      // Searching the enum's values turns unchecked input into a ChatType; a missing or unknown
      // type finds nothing and ends the request below.
      const type = Object.values(ChatType).find((each) => each === body.type);
      if (!type) badRequest('"type" must be "single" or "multi".');
      // Read once, so that a new chat has equal times of creation and change.
      const created_at = timestamp(state);
      const chat: Chat = {
        id: randomUUID(),
        user_id: user.id,
        type,
        status: ChatStatus.PENDING,
        name: '',
        is_public: true,
        is_available_nsfw: false,
        is_favorite: false,
        tags: [],
        characters: [],
        chat_media: { profiles: [] },
        statistics: {
          conversation_message_count: 0,
          favorite_count: 0,
          comment_count: 0,
          conversation_count: 0,
          character_count: 0,
        },
        created_at,
        updated_at: created_at,
      };
      // Runs before the chat is stored, so a body that makes it throw leaves no half-made chat
      // behind.
      changeChat(state, user, chat, body);
      state.chats[chat.id] = chat;
      return sendItem(c, chatFor(state, user, chat));
    })
    .get('/user/chats/:id', (c) => {
      const user = requireUser(c);
      return sendItem(c, chatFor(state, user, requireOwnChat(state, user, c.req.param('id'))));
    })
    .patch('/user/chats/:id', async (c) => {
      const user = requireUser(c);
      const chat = requireEditableChat(state, user, c.req.param('id'));
      changeChat(state, user, chat, await bodyOf(c));
      // Saving turns an unpublished chat, such as a new PENDING one, into a draft; a published
      // chat keeps its status.
      if (isUnpublished(chat)) chat.status = ChatStatus.DRAFT;
      chat.updated_at = timestamp(state);
      return sendSuccess(c);
    })
    .put('/user/chats/:id', async (c) => {
      const user = requireUser(c);
      const chat = requireEditableChat(state, user, c.req.param('id'));
      // Has to be read before publishChat, which works on this same object; asked afterwards, the
      // answer could already be that of a published chat.
      const isNew = isUnpublished(chat);
      publishChat(state, user, chat, await bodyOf(c));
      chat.updated_at = timestamp(state);
      // Only the first publication is announced, not later changes sent by the same route.
      if (isNew) announceChat(state, random, chat);
      return sendSuccess(c);
    })
    .delete('/user/chats/:id', (c) => {
      const chat = requireOwnChat(state, requireUser(c), c.req.param('id'));
      // The row and the marks that point to it stay; the status alone hides the chat from the
      // lists here.
      chat.status = ChatStatus.DELETED;
      chat.updated_at = timestamp(state);
      return sendSuccess(c);
    })
    .get('/user/favorite-chats', (c) => {
      const user = requireUser(c);
      // Own chats are listed in whatever state they are, short of deleted. Those of others must
      // still be active, public and not blocked, so a liked chat vanishes when its maker hides it
      // and returns when it is public again.
      const friends = marked(state.favorites, user).filter(
        (chat) =>
          chat.user_id === user.id ||
          (chat.status === ChatStatus.ACTIVE && chat.is_public && !isBlocked(state, user.id, chat)),
      );
      return sendPage(c, friends, {
        // The time of the mark is taken off before chatFor sees the chat and goes out under the
        // name favorite_at.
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
      const user = requireUser(c);
      // The address speaks of characters, yet the id is looked up among the chats.
      const chat = rowOf(state.chats, c.req.param('id')) ?? notFound('chat');
      const isFavorite = flagField(await bodyOf(c), 'favorite');
      setMark(state, 'favorites', user.id, chat.id, isFavorite);
      // Taking a like back uses this route too, with the flag false, and tells nobody.
      if (isFavorite) {
        tell(state, 'chat_favorite', { by: user.id, to: chat.user_id, chat, once: chat.id });
      }
      return sendSuccess(c);
    });
}
