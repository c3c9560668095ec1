import { Hono } from 'hono';

import {
  type ApiEnv,
  bodyOf,
  cursorPage,
  cursorPageV2,
  flagField,
  refuse,
  requireUser,
} from './answers';
import { chatFor, listedChats, sortChats } from './chatCatalogue';
import {
  allCreators,
  creatorCounts,
  creatorListItem,
  followersOf,
  requireCreator,
} from './creatorCatalogue';
import { hasMark, marksOf, setMark } from './marks';
import type { UserRow } from './records';
import type { LocalServer } from './server';

const NEWEST_FIRST = 'created_at:desc,id:desc';

/** The people behind the characters, and who follows or blocks them. */
export function creatorRoutes({ state }: LocalServer) {
  const chatsOf = (user: UserRow, creatorId: string) =>
    listedChats(state, user)
      .filter((chat) => chat.user_id === creatorId)
      .map((chat) => chatFor(state, user, chat));

  return new Hono<ApiEnv>()
    .get('/creators', (c) => {
      const user = requireUser(c);
      const keyword = c.req.query('keyword')?.trim().toLowerCase() ?? '';
      const found = allCreators(state)
        .filter(({ id }) => !hasMark(state.blocked_creators, user.id, id))
        .filter(({ handle, nickname }) => `${handle} ${nickname}`.toLowerCase().includes(keyword))
        .sort((a, b) => followersOf(state, b.id) - followersOf(state, a.id))
        .map((creator) => creatorListItem(state, user, creator));
      return c.json(cursorPage(c, found));
    })
    .get('/creators/:handle', (c) => {
      const user = requireUser(c);
      const { id, handle, nickname, media } = requireCreator(state, c.req.param('handle'));
      return c.json({
        item: {
          id,
          handle,
          nickname,
          media,
          editable: id === user.id,
          is_following: hasMark(state.follows, user.id, id),
          statistics: {
            ...creatorCounts(state, id),
            following_count: marksOf(state.follows, id).length,
          },
        },
      });
    })
    .get('/creators/:handle/chats', (c) => {
      const user = requireUser(c);
      const creator = requireCreator(state, c.req.param('handle'));
      const chats = sortChats(chatsOf(user, creator.id), c.req.query('sort') ?? NEWEST_FIRST);
      return c.json(cursorPageV2(c, chats, ({ id }) => id));
    })
    .post('/creators/:handle/follow', async (c) => {
      const user = requireUser(c);
      const creator = requireCreator(state, c.req.param('handle'));
      if (creator.id === user.id) refuse(400, 'BAD_REQUEST', 'Nobody follows themselves.');
      const is_following = flagField(await bodyOf(c), 'follow');
      setMark(state.follows, user.id, creator.id, is_following);
      return c.json({ item: { is_following } });
    })
    .post('/creators/:handle/block', async (c) => {
      const user = requireUser(c);
      const creator = requireCreator(state, c.req.param('handle'));
      if (creator.id === user.id) refuse(400, 'BAD_REQUEST', 'Nobody blocks themselves.');
      const is_blocked = flagField(await bodyOf(c), 'block');
      setMark(state.blocked_creators, user.id, creator.id, is_blocked);
      if (is_blocked) setMark(state.follows, user.id, creator.id, false);
      return c.json({ item: { is_blocked } });
    })
    .get('/user/following-creators', (c) => {
      const user = requireUser(c);
      const creators = allCreators(state);
      const followed = marksOf(state.follows, user.id)
        .flatMap((mark) => creators.find(({ id }) => id === mark.target_id) ?? [])
        .map((creator) => creatorListItem(state, user, creator));
      const page = cursorPage(c, followed);
      if (c.req.query('with_chats') !== 'true') return c.json(page);
      const items = page.items.map((item) => ({ ...item, chats: chatsOf(user, item.id) }));
      return c.json({ ...page, items });
    });
}
