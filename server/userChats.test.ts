/*
 * Checks through the API how users manage their lists, public profile and consent. Each test
 * creates its own server from the default seed, so changes do not leak between tests, but the
 * expected ids, handles and counts depend on the seeded data.
 */
import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import { createTestClient } from './testClient';

/**
 * The second account is skipped; the order of `LOCAL_ACCOUNTS` matters here.
 */
const [robin, , kit] = LOCAL_ACCOUNTS;
const idsOf = (items: { id: string }[]) => items.map(({ id }) => id);

test('friends, blocks and own chats are listed, and leave their lists again', async () => {
  const { request } = await createTestClient().signIn(kit);
  const list = async (path: string) => (await request('GET', path)).body.items;
  const friends = await list('/user/favorite-chats');
  expect(friends[0]).toMatchObject({ is_favorite: true, favorite_at: expect.any(String) });
  await request('POST', `/user/characters/${friends[0].id}/favorite`, { favorite: false });
  // Comparing with the rest of the first answer also proves that the order has not changed.
  expect(idsOf(await list('/user/favorite-chats'))).toEqual(idsOf(friends.slice(1)));

  await request('POST', `/user/chats/${friends[1].id}/block`, { block: true });
  // The new block comes before 'two-heirs', which the seed had already blocked.
  expect(idsOf(await list('/user/blocked-chats'))).toEqual([friends[1].id, 'two-heirs']);
  // Two friends are missing by now: the first was removed as a favorite, the second left through
  // the block alone.
  expect(idsOf(await list('/user/favorite-chats'))).toEqual(idsOf(friends.slice(2)));
  expect(await list('/user/blocked-creators')).toMatchObject([{ handle: 'quietpost' }]);

  const own = await list('/user/chats');
  expect(own).toHaveLength(5);
  // A chat of somebody else's is refused as forbidden, not reported as missing.
  expect((await request('DELETE', '/user/chats/maren-voss')).status).toBe(403);
  await request('DELETE', `/user/chats/${own[0].id}`);
  expect(idsOf(await list('/user/chats'))).toEqual(idsOf(own.slice(1)));
});

test('a new handle and name show wherever their owner does; a taken one is refused', async () => {
  const { request } = await createTestClient().signIn(kit);
  const change = (handle: string, body: object) => request('PUT', `/creators/${handle}`, body);
  const taken = await change('kitlarsen', { handle: 'mossgarden' });
  expect(taken).toMatchObject({ status: 403, body: { err_code: 'FORBIDDEN' } });
  expect(taken.body.message).toContain('already exists');
  // A capital letter, an underscore and an empty handle are malformed, hence 400, unlike the 403
  // for a well-formed handle that is taken.
  for (const handle of ['Kit', 'kit_larsen', '']) {
    expect((await change('kitlarsen', { handle })).status).toBe(400);
  }
  expect((await change('mossgarden', { nickname: 'Mine now' })).status).toBe(403);

  const media = { profile_id: 'kit-profile' };
  expect((await change('kitlarsen', { handle: 'kit9', nickname: 'K.', media })).status).toBe(200);
  // The old handle stops working at once, and the chats listed under the new one carry the new
  // name too.
  expect((await request('GET', '/creators/kitlarsen')).status).toBe(404);
  const { items } = (await request('GET', '/creators/kit9/chats')).body;
  expect(items[0].creator).toMatchObject({ handle: 'kit9', nickname: 'K.' });
});

test('new users get a handle of letters and digits that nobody else has', async () => {
  const { signIn, state } = createTestClient();
  // Written straight into the state before the sign-in, so that the handle made from Robin's name
  // is already taken and gets a 2 added.
  state.creators.other = { id: 'other', handle: 'robinhale', nickname: 'R', follower_count: 0 };
  const { userId } = await signIn(robin);
  expect(state.users[userId]?.handle).toBe('robinhale2');
});

test('one switch of the consent changes at a time', async () => {
  const { request } = await createTestClient().signIn();
  const change = (body: object) => request('POST', '/user/consent', body);
  // Two switches in one request are refused, and so is a channel that does not exist.
  expect((await change({ notice: { email: false }, promotion: { email: true } })).status).toBe(400);
  expect((await change({ notice: { fax: true } })).status).toBe(400);
  await change({ notice: { email: false } });
  // Promotion by email is still off, so the refused first request did not take effect in part.
  expect((await request('GET', '/user/consent')).body.item).toMatchObject({
    notice: { email: { consent: false }, app_push: { consent: true } },
    promotion: { email: { consent: false } },
  });
});
