/*
 * Runs the made-up past against the test client, from sign-in to the answers of the routes. The
 * fixed counts and sums here mirror the seed entries, so a change to a seed has to be carried over
 * by hand. The last test needs no server: it checks the written talks as plain text, before
 * anything is made of them.
 */
import { ChatStatus } from '@/chat/chatRecords';
import type { ConversationMessage } from '@/chat/conversationRecords';
import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import { pastTalks } from './seed/past/talks';
import { createTestClient } from './testClient';

/**
 * The gap skips the second account. Kit must be the one whose user id is WITH_A_PAST, and robin
 * any other.
 */
const [robin, , kit] = LOCAL_ACCOUNTS;

test('one account has a past when it first signs in, written once', async () => {
  const { app, signIn, state } = createTestClient();
  await signIn(robin);
  expect(state.conversations).toEqual({});

  const { request, userId } = await signIn(kit);
  const { items } = (await request('GET', '/conversations?page_size=100')).body;
  expect(items).toHaveLength(20);
  const times = items.map((item: { updated_at: string }) => Date.parse(item.updated_at));
  expect(times[0]).toBeLessThan(Date.now());
  const owned = Object.values(state.chats).filter(({ user_id }) => user_id === userId);
  // Compared as sets: each status has to occur at least once among the chats, however often.
  expect(new Set(owned.map(({ status }) => status))).toEqual(new Set(Object.values(ChatStatus)));
  const pictures = owned.flatMap(({ chat_media, characters = [] }) => [
    ...chat_media.profiles,
    ...characters.flatMap(({ character_media }) => character_media?.profiles ?? []),
  ]);
  expect(pictures).toHaveLength(8);
  for (const { url } of pictures) expect((await app.request(`/media${url}`)).status).toBe(200);
  const mine = (await request('GET', '/creators/kitlarsen')).body.item;
  expect(mine).toMatchObject({ editable: true, statistics: { chat_count: 2, follower_count: 3 } });

  // The second sign-in calls for the past again, but a part already named in state.past is
  // skipped. A deleted conversation therefore stays deleted, and 19 are left of 20.
  await request('DELETE', `/conversations/${items[0].id}`);
  await signIn(kit);
  expect((await request('GET', '/conversations?page_size=100')).body.items).toHaveLength(19);
});

test('the long talk has 250 messages, the last first, with narration and news', async () => {
  const { request } = await createTestClient().signIn(kit);
  const path = '/v1/conversations/kit-maren-voss/messages?page_size=100';
  const all: ConversationMessage[] = [];
  // The first request carries no cursor. Each later one sends back the cursor of the page before
  // as JSON, until a page comes without one.
  for (let next = ''; ;) {
    const { items, cursor } = (await request('GET', path + next)).body;
    all.push(...items);
    if (!cursor) break;
    next = `&cursor=${encodeURIComponent(JSON.stringify(cursor))}`;
  }
  // Runs from 250 down to 1, so a message lost or repeated where two pages meet fails here.
  expect(all.map(({ seq }) => seq)).toEqual(Array.from({ length: 250 }, (_, index) => 250 - index));
  const times = all.map(({ created_at }) => created_at);
  expect(times).toEqual(times.toSorted().reverse());
  expect(new Set(all.map(({ type }) => type)).size).toBe(3);
  const history = (await request('GET', '/conversations/kit-maren-voss/affection-histories')).body;
  expect(history.items[4]).toMatchObject({ label: 'Inseparable', current_rate: 62.5 });
});

test('keps in plenty, some that lapse tonight, and none after one patch', async () => {
  const { app, state, signIn } = createTestClient();
  const { request, userId } = await signIn(kit);
  const amount = async (lapses: boolean) =>
    (await request('GET', `/user/point?has_expired_at=${lapses}`)).body.item.current_amount;
  expect([await amount(false), await amount(true)]).toEqual([10_150, 150]);
  const keps = Object.values(state.points).filter(
    (row) => row.user_id === userId && row.currency_code === 'kep',
  );
  // Spent keps are rows with a negative total, so the sum of all rows has to equal what is left in
  // the open ones.
  const booked = keps.reduce((sum, { total_amount }) => sum + total_amount, 0);
  expect(booked).toBe(10_150);

  await app.request('/__local/state', { method: 'PATCH', body: '{"points":null}' });
  expect(await amount(false)).toBe(0);
});

test.each(pastTalks.map(({ chatId, text }) => [chatId, text] as const))(
  'in the talk with %s each side answers the other, and narration and speech close',
  (_, text) => {
    const messages = text.trim().split(/\n{2,}/);
    const spoken = messages.filter((message) => !/^[~#]/.test(message));
    // Even places belong to the side marked with '>'. The message is compared along with the
    // result so that a failure shows which one it was.
    spoken.forEach((message, index) => {
      expect([message, message.startsWith('>')]).toEqual([message, index % 2 === 0]);
      expect((message.match(/\*/g) ?? []).length % 2).toBe(0);
      expect((message.match(/"/g) ?? []).length % 2).toBe(0);
    });
    // The talk opens with '>', so an even count means that the other side has the last word.
    expect(spoken.length % 2).toBe(0);
  },
);
