/*
 * Checks the chat lists from the outside: paging, order, search, blocks, likes and follows. Each
 * test signs in on a new client and works by requests, so a change made through one route is
 * judged by what other routes then show. Several tests name chats and creators by fixed ids and
 * handles, so they depend on the catalogue that the client starts with.
 */
import type { Chat } from '@/chat/chatRecords';
import { SearchSortKey } from '@/discovery/search/searchSortKey';

import { createTestClient } from './testClient';

const idsOf = (items: { id: string }[]) => items.map(({ id }) => id);

test.each([
  ['/chats?page_size=5&sort_by=for_you', 'cursor'],
  ['/ranked-chats?limit=5', 'after'],
])('%s pages through every chat once', async (path, parameter) => {
  const { signIn, state } = createTestClient();
  const { request } = await signIn();
  const seen: string[] = [];
  let next = '';
  do {
    const { items, cursor } = (await request('GET', path + next)).body;
    seen.push(...idsOf(items));
    // One route hands over a plain position in cursor.next; the other gives a whole record, sent
    // back as JSON, or nothing at the end.
    const position = parameter === 'after' ? cursor.next : cursor && JSON.stringify(cursor);
    next = position ? `&${parameter}=${encodeURIComponent(position)}` : '';
  } while (next);
  // Both sides are sorted, so the order does not matter, but a chat that came on two pages would
  // still make the list longer.
  expect(seen.toSorted()).toEqual(Object.keys(state.chats).toSorted());
});

test('ranked chats come in the order that was asked for', async () => {
  const { request } = await createTestClient().signIn();
  const sort = 'conversation_message_count:desc,created_at:desc,id:desc';
  const { items } = (await request('GET', `/ranked-chats?sort=${sort}`)).body;
  const counts = items.map((chat: Chat) => chat.statistics?.conversation_message_count);
  // Only the first sort key is checked: chats with equal counts may come in any order.
  expect(counts).toEqual(counts.toSorted((a: number, b: number) => b - a));
});

test('an unknown order is no failure', async () => {
  const { request } = await createTestClient().signIn();
  // Plain objects inherit a constructor, so a bare lookup of the order by name would find a
  // function instead of nothing.
  expect((await request('GET', '/chats?sort_by=constructor')).status).toBe(200);
});

test('search finds words anywhere in what a card shows, and tags as a whole', async () => {
  const { request } = await createTestClient().signIn();
  const search = async (query: string) =>
    idsOf((await request('GET', `/search/chats?${query}`)).body.items);
  expect(await search('keyword=lighthouse%20maren')).toEqual(['maren-voss']);
  expect(await search('tag=vampire')).toEqual(['lucien-marrow', 'count-orsolo']);
  expect(await search('tag=vamp')).toEqual([]);
});

test('a blocked chat, and all of a blocked creator, leave every list', async () => {
  const { request } = await createTestClient().signIn();
  const [persona] = (await request('GET', '/user/personas')).body.items;
  const start = (chat_id: string) =>
    request('POST', '/conversations', { name: '', chat_id, persona_id: persona.id });
  // Both conversations exist before the blocks, so the empty list below shows that blocking hides
  // what is already there.
  await start('maren-voss');
  await start('lucien-marrow');

  await request('POST', '/user/chats/maren-voss/block', { block: true });
  await request('POST', '/creators/velvethour/block', { block: true });
  const lists = ['/chats?page_size=100', '/ranked-chats?limit=100', '/search/chats?page_size=100'];
  for (const path of lists) {
    const { items } = (await request('GET', path)).body;
    expect(idsOf(items)).not.toContain('maren-voss');
    expect(items.map((chat: Chat) => chat.creator?.handle)).not.toContain('velvethour');
  }
  expect((await request('GET', '/conversations')).body.items).toEqual([]);
  expect((await start('maren-voss')).status).toBe(403);

  await request('POST', '/user/chats/maren-voss/block', { block: false });
  // The conversation was hidden and not deleted; the other stays away because its creator is still
  // blocked.
  expect((await request('GET', '/conversations')).body.items).toHaveLength(1);
});

test('likes and follows show wherever the chat does', async () => {
  const { request } = await createTestClient().signIn();
  const read = async (): Promise<Chat> => (await request('GET', '/chats/maren-voss')).body.item;
  const before = await read();
  const like = () => request('POST', '/user/favorite-chats', { chat_id: 'maren-voss' });
  await like();
  // The second like must not count: the number rises by one.
  await like();
  await request('POST', '/creators/oldharbour/follow', { follow: true });

  const after = await read();
  expect(after.is_favorite).toBe(true);
  expect(after.creator?.is_following).toBe(true);
  expect(after.statistics?.favorite_count).toBe((before.statistics?.favorite_count ?? 0) + 1);
  const likers = (await request('GET', '/chats/maren-voss/favorited-creators')).body.items;
  expect(likers[0]).toMatchObject({ is_me: true });
  const followed = (await request('GET', '/user/following-creators?page_size=100')).body.items;
  // An array has to match in length too, so exactly one creator is followed.
  expect(followed).toMatchObject([{ handle: 'oldharbour', is_following: true }]);
});

test('each sort key of the search has an order of its own', async () => {
  const { request } = await createTestClient().signIn();
  const people = ['creator', 'following', 'follower', 'story'];
  const keys = Object.values(SearchSortKey).filter((key) => !people.includes(key));
  // The ids are joined into one string because a Set compares arrays by identity; each list would
  // count as different and the test could not fail.
  const first = await Promise.all(
    keys.map(async (key) =>
      idsOf((await request('GET', `/search/chats?sort_by=${key}`)).body.items).join(' '),
    ),
  );
  expect(new Set(first).size).toBe(keys.length);
});
