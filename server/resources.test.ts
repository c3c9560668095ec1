/*
 * Tests the server's general behaviour through a test client: unknown paths, state files, uploaded
 * pictures, the ledger and the shifted clock. Each test creates its own client, and some also read
 * or change its state directly next to the requests. What they share is a temporary folder, which
 * holds the state files and is removed at the end.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import { charge, credit, payKeps } from './ledger';
import { createTestClient } from './testClient';
import { requireUpload } from './uploads';

const folder = mkdtempSync(join(tmpdir(), 'resources-'));
afterAll(() => rmSync(folder, { recursive: true }));

const DAY = 24 * 3_600_000;
const PIXEL =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR4nGNgYGBgAAAABQABpfZFQAAAAABJRU5ErkJggg==';

test('what the API does not have is not found, signed in or not; answers are never stored', async () => {
  const { app, signIn, send } = createTestClient({ webRoot: folder });
  const { token } = await signIn();
  expect((await send('GET', '/nothing', token)).body.err_code).toBe('NOT_FOUND');
  expect((await send('GET', '/nothing')).status).toBe(404);
  // A path that exists answers 401 without a token, where an unknown one answers 404.
  expect((await send('GET', '/auth/me')).status).toBe(401);
  // None of these requests carries a token, so refusals and missing paths are checked for the
  // header as well.
  for (const path of ['/api/preferences', '/api/auth/me', '/api/nothing']) {
    expect((await app.request(path)).headers.get('cache-control')).toBe('no-store');
  }
});

test('an old state file gets the slices that are new since', async () => {
  const stateFile = join(folder, 'old.json');
  // The file holds one slice that is still declared and one that is not, and it has no users,
  // which the sign-in below has to cope with.
  writeFileSync(stateFile, JSON.stringify({ devices: { phone: {} }, retired: { a: 1 } }));
  const { state, signIn, end } = createTestClient({ stateFile });
  expect(state.devices).toEqual({ phone: {} });
  expect(state).not.toHaveProperty('retired');
  expect((await signIn()).userId).toBe(LOCAL_ACCOUNTS[0].userId);
  end();
});

test('a picture that was sent is served and can be named; anything else is refused', async () => {
  const stateFile = join(folder, 'state.json');
  const { app, state, signIn, reset, end } = createTestClient({ stateFile });
  const { token, userId } = await signIn();
  const upload = async (content: Buffer | string) => {
    const body = new FormData();
    // The name says HTML while the bytes are a picture. The url must still end in png, so the
    // content decides the type and not the name.
    body.append('file', new File([new Uint8Array(Buffer.from(content))], 'me.html'));
    const headers = { authorization: `Bearer ${token}` };
    return app.request('/api/user/chat-comment-medias', { method: 'POST', headers, body });
  };
  const picture = Buffer.from(PIXEL, 'base64');
  const { item } = await (await upload(picture)).json();
  expect(item).toMatchObject({ source: 'chat_comment_media', url: expect.stringMatching(/png$/) });

  // The size in the query does not change the answer: the same bytes come back.
  const served = await app.request(`/media${item.url}?w=96&h=96`);
  expect(served.headers.get('content-type')).toBe('image/png');
  expect(Buffer.from(await served.arrayBuffer())).toEqual(picture);
  const owner = state.users[userId];
  if (owner) expect(requireUpload(state, owner, item.id)).toEqual(item);

  // Same file name and same route as before; the content alone makes the difference between
  // acceptance and 400.
  expect((await upload('<script>')).status).toBe(400);
  reset();
  expect((await app.request(`/media${item.url}`)).status).toBe(404);
  end();
});

test('what is paid or credited once stays so, however often it is asked for', async () => {
  const { state, signIn } = createTestClient();
  const { userId, request } = await signIn();
  const user = state.users[userId];
  if (!user) throw new Error('no user');
  const balance = async () =>
    (await request('GET', '/user/point?currency_code=kep')).body.item.current_amount;
  const before = await balance();
  payKeps(state, user, 'Story', 40, 'story 1');
  // The last argument identifies the payment. The repeated "story 1" costs nothing more, while
  // "story 2" below takes another 40, which makes 80 in all.
  payKeps(state, user, 'Story', 40, 'story 1');
  expect(await balance()).toBe(before - 40);
  payKeps(state, user, 'Story', 40, 'story 2');
  expect(await balance()).toBe(before - 80);

  const gift = { currency: 'kep', name: 'Gift', amount: 500, once: 'gift' } as const;
  expect([credit(state, userId, gift), credit(state, userId, gift)]).toEqual([true, false]);
  // The 80 paid and the single gift of 500 leave 420 more than at the start.
  expect(await balance()).toBe(before + 420);
  // It has a key of its own, so the refusal comes from the amount and not from a repeated payment.
  expect(charge(state, userId, { ...gift, amount: 10_000, once: 'too much' })).toBe(false);
});

test('the clock can be shifted: a new day pays its reward, and what lapsed is gone', async () => {
  const { app, state, signIn } = createTestClient();
  const { userId, request } = await signIn();
  const sync = async () => (await request('GET', '/app/sync?time_zone=UTC')).body.item.daily_point;
  // Half a day ahead: still valid for the first checks, and lapsed once the clock has moved by a
  // whole day.
  const expired_at = new Date(Date.now() + DAY / 2).toISOString();
  credit(state, userId, { currency: 'kep', name: 'Tonight', amount: 50, expired_at });
  const lapsing = async () =>
    (await request('GET', '/user/point?currency_code=kep&has_expired_at=true')).body.item
      .current_amount;
  // The awaits run from left to right, so the first sync collects the day's 30 and the second
  // finds nothing left to pay.
  expect([await sync(), await sync(), await lapsing()]).toEqual([30, 0, 50]);

  const body = JSON.stringify({ clock: { shift_ms: DAY } });
  await app.request('/__local/state', { method: 'PATCH', body });
  // Signs in again after the shift, because the token from before it is a day old by the server's
  // clock.
  const { request: again } = await signIn();
  expect((await again('GET', '/app/sync?time_zone=UTC')).body.item.daily_point).toBe(30);
  const { item } = (await again('GET', '/user/point?currency_code=kep&has_expired_at=true')).body;
  expect(item.current_amount).toBe(0);
});
