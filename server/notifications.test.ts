/*
 * Checks the notification box through the API: the seeded past, news between real accounts, the
 * delayed reactions of made-up people, and news for followers. Every test builds its own client,
 * so state does not carry over from one to the next. Time is moved by setting
 * `state.clock.shift_ms` instead of waiting, and the box is read again afterwards.
 */
import type { Notification } from '@/engagement/notificationBox/notificationRecords';
import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import { createTestClient } from './testClient';

/**
 * Taken by position: reordering the local accounts would change who plays which part, and with it
 * the nicknames, handles and past expected below.
 */
const [robin, sasha, kit] = LOCAL_ACCOUNTS;

test('the past holds news of each kind, in pages, and every link leads to something', async () => {
  const { app, signIn } = createTestClient();
  const { request, token } = await signIn(kit);
  const page = async (query: string) => (await request('GET', `/user/notifications?${query}`)).body;
  const hasUnread = async () =>
    (await request('GET', '/auth/me')).body.item.activity_status.has_unread_notification;

  const first = await page('limit=20');
  const rest = await page(`limit=20&after=${encodeURIComponent(first.cursor.next)}`);
  // The first page has to be full and the second has to be the last, so the seeded past must hold
  // between 20 and 40 entries.
  expect([first.items.length, rest.cursor.has_next]).toEqual([20, false]);
  const all: Notification[] = [...first.items, ...rest.items];
  const headers = { authorization: `Bearer ${token}` };
  for (const { link = '', images } of all) {
    const url = new URL(link);
    const place = {
      'world-detail': `/api/chats/${url.searchParams.get('chatId')}`,
      creator: `/api/creators/${url.searchParams.get('handle')}`,
      story: `/api/conversation-stories/${url.searchParams.get('storyId')}`,
    }[url.host];
    expect((await app.request(place ?? url.pathname, { headers })).status).toBe(200);
    for (const { image_url } of images ?? []) {
      expect((await app.request(`/media${image_url}`)).status).toBe(200);
    }
  }
  // A set keeps the order of first appearance, so these lists also check that the newest entries
  // come first.
  const typesOf = async (tab: string) => [
    ...new Set((await page(`type=${tab}`)).items.map(({ type }: Notification) => type)),
  ];
  expect(await typesOf('like')).toEqual(['comment_like', 'chat_favorite', 'story_favorite']);
  expect(await typesOf('comment')).toEqual(['comment_reply', 'comment']);
  // The tab would show `following_story` as well; the seeded past has none.
  expect(await typesOf('follow')).toEqual(['following_content', 'follow']);

  expect(await hasUnread()).toBe(true);
  await request('PATCH', '/user/notifications');
  expect(await hasUnread()).toBe(false);
});

test('a user hears what others do, once, and never of themselves', async () => {
  const { signIn, state } = createTestClient();
  const { request, userId } = await signIn(robin);
  const other = await signIn(sasha);
  const path = '/chats/maren-voss/comments';
  const { id } = (await request('POST', path, { content: 'Hello' })).body.item;
  const { handle } = state.users[userId] ?? {};

  // Robin does everything first on a comment of their own, then Sasha does the same. Only Sasha's
  // deeds may be heard of, and the like that is taken back and given again may count only once.
  for (const who of [request, other.request]) {
    await who('POST', `${path}/${id}/likes`);
    await who('DELETE', `${path}/${id}/likes`);
    await who('POST', `${path}/${id}/likes`);
    await who('POST', path, { content: 'And hello to you', parent_id: id });
  }
  await other.request('POST', `/creators/${handle}/follow`, { follow: true });
  const { items } = (await request('GET', '/user/notifications')).body;
  // Sorted by name, so the check does not hang on deeds that happen at nearly the same time.
  expect(items.map(({ type }: Notification) => type).sort()).toEqual([
    'comment_like',
    'comment_reply',
    'follow',
  ]);
  expect(items[0].source_creator.nickname).toBe('Sasha');
});

test('made-up people like, answer and follow back after a while, unless they were blocked', async () => {
  const { signIn, state } = createTestClient();
  const { request } = await signIn(robin);
  const news = async () => {
    const { items } = (await request('GET', '/user/notifications')).body;
    return items.map(({ type }: Notification) => type).sort();
  };
  await request('POST', '/chats/maren-voss/comments', { content: 'Is it foggy?' });
  await request('POST', '/creators/northbound/follow', { follow: true });
  await request('POST', '/creators/coldbrewcam/follow', { follow: true });
  await request('POST', '/creators/coldbrewcam/block', { block: true });
  // Reactions are not immediate; the clock has to move before any arrive.
  expect(await news()).toEqual([]);
  state.clock.shift_ms = 10 * 60_000;
  // Two people were followed but only one follow comes back, because the other was blocked before
  // the time was up.
  expect(await news()).toEqual(['comment_like', 'comment_reply', 'follow']);
  // Nothing may stay waiting: what was due has been carried out or dropped.
  expect(state.reactions).toEqual({});
});

test('a new chat is told to those who follow its author, and is liked by some', async () => {
  const { signIn, state } = createTestClient();
  const author = await signIn(kit);
  const { request } = await signIn(robin);
  await request('POST', '/creators/kitlarsen/follow', { follow: true });
  await author.request('PATCH', '/user/notifications');
  const chat = state.chats['elias-thorn'];
  if (!chat) throw new Error('no chat');
  // Copied before the status is changed, so the body sent is the whole chat as it was. Setting it
  // to draft directly in the state makes the next publication count as a new one.
  const body = structuredClone(chat);
  chat.status = 'draft';
  const publish = () => author.request('PUT', '/user/chats/elias-thorn', body);
  // Published twice on purpose: both succeed, yet the follower may hear of it only once.
  expect([(await publish()).status, (await publish()).status]).toEqual([200, 200]);
  const { items } = (await request('GET', '/user/notifications')).body;
  expect(items).toMatchObject([{ type: 'following_content' }]);

  state.clock.shift_ms = 20 * 60_000;
  const news = (await author.request('GET', '/user/notifications?type=like')).body.items;
  // Only the newest like is compared, since this author also has older ones from the seeded past.
  expect(news[0]).toMatchObject({
    type: 'chat_favorite',
    message: expect.stringMatching(/Elias Thorn/),
  });
});
