/*
 * Opens single chats, tells whether the user may edit them, and sets or clears likes and blocks.
 * Opening, permissions and liking go through requireChat, while blocking and taking back a like do
 * not. The first part adds a history for a user: own chats in several statuses, older likes and a
 * blocked chat.
 */
import { Hono } from 'hono';

import { ChatStatus } from '@/chat/chatRecords';

import {
  type ApiEnv,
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
import { rowOf } from './json';
import { markOf, setMark } from './marks';
import { tell } from './notificationStore';
import { addToPast } from './past';
import { chatDraft, chatInReview, publishedChats } from './seed/past/ownChats';
import { toChat } from './seed/toChat';
import type { LocalServer } from './server';

const { ACTIVE, DELETED, DRAFT, PENDING, PROCESSING } = ChatStatus;

/** Own chats in every status, friends among the others' characters, and a blocked one. */
addToPast('chats', ({ state, user, ago }) => {
  const [world, tuner] = publishedChats;
  const own = [
    { seed: world, status: ACTIVE, days: 185 },
    { seed: tuner, status: ACTIVE, days: 99 },
    { seed: chatInReview, status: PROCESSING, days: 2 },
    { seed: chatDraft, status: DRAFT, days: 21 },
    { seed: { ...chatDraft, id: 'kit-begun', name: '', biography: '' }, status: PENDING, days: 1 },
    { seed: { ...chatDraft, id: 'kit-first-try', name: 'First try' }, status: DELETED, days: 200 },
  ];
  for (const { seed, status, days } of own) {
    // The function "ago" takes hours, hence days * 24: 2 days become 48. The status is set
    // afterwards, over whatever toChat gives.
    const chat = toChat({ ...seed, created_at: ago(days * 24) }, { ...user, follower_count: 0 });
    state.chats[chat.id] = { ...chat, status };
  }
  const friends = ['wren-ashdown', 'lucien-marrow', 'barnaby-crewe', 'june-okonjo', 'maren-voss'];
  for (const [index, chatId] of friends.entries()) {
    // Builds the mark by hand because setMark is given no time, and these likes lie in the past,
    // from 2000 hours ago to 5.
    const [key, mark] = markOf(user.id, chatId, ago([2000, 1600, 900, 60, 5][index] ?? 0));
    state.favorites[key] = mark;
  }
  setMark(state, 'blocked_chats', user.id, 'two-heirs', true);
});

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
    .post('/user/chats/:id/block', async (c) => {
      // Looks the chat up directly, since requireChat refuses others' chats that are blocked, and
      // nobody could then unblock them.
      const chat = rowOf(state.chats, c.req.param('id')) ?? notFound('chat');
      const block = flagField(await bodyOf(c), 'block');
      setMark(state, 'blocked_chats', requireUser(c).id, chat.id, block);
      return sendSuccess(c);
    })
    .post('/user/favorite-chats', async (c) => {
      const user = requireUser(c);
      const chat = requireChat(state, user, textField(await bodyOf(c), 'chat_id', 100));
      setMark(state, 'favorites', user.id, chat.id, true);
      tell(state, 'chat_favorite', { by: user.id, to: chat.user_id, chat, once: chat.id });
      return sendSuccess(c);
    })
    .delete('/user/favorite-chats/:id', (c) => {
      // Asks for no access to the chat, so a like can be taken back after the chat has been hidden
      // or deleted.
      setMark(state, 'favorites', requireUser(c).id, c.req.param('id'), false);
      return sendSuccess(c);
    });
}
