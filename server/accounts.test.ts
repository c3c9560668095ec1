/*
 * Checks sign-in, token renewal, sign-out, withdrawal, the daily reward and the operator's right
 * by sending requests through a test client. Each test creates its own client and signs in as it
 * needs. Two tests also change `state` directly, to expire access tokens and to make a user an
 * operator, and then watch how the next requests are answered.
 */
import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import { createTestClient, identityToken } from './testClient';
import { expireAccessTokens } from './tokens';

const [robin, sasha] = LOCAL_ACCOUNTS;

const signInBody = (account: Parameters<typeof identityToken>[0]) => ({
  provider_account_id: account.id,
  id_token: identityToken(account),
});

test('an account signs up once and signs in afterwards', async () => {
  const { send } = createTestClient();
  const first = await send('POST', '/auth/signin/google', undefined, signInBody(robin));
  const second = await send('POST', '/auth/signin/google', undefined, signInBody(robin));
  expect(first.body.item.is_signed_up).toBe(true);
  // The same `user_id` shows that the second sign-in found the first user instead of creating
  // another.
  expect(second.body.item).toMatchObject({ is_signed_up: false, user_id: first.body.item.user_id });
});

// Each row spoils one thing. In the first, the id and the token agree, so only the unknown account
// can cause the refusal; in the second, the token is genuine but names another account than the
// body.
test.each([
  ['an unknown account', { ...signInBody({ ...robin, id: '7' }) }],
  ["somebody else's token", { ...signInBody(robin), provider_account_id: sasha.id }],
  ['a signed token', { ...signInBody(robin), id_token: `${identityToken(robin)}x` }],
  ['no token', { provider_account_id: robin.id, id_token: '' }],
])('refuses to sign in with %s', async (_, body) => {
  const { send } = createTestClient();
  expect((await send('POST', '/auth/signin/google', undefined, body)).status).toBe(401);
});

test('an expired access token is renewed, also when the first answer got lost', async () => {
  const { send, signIn, state } = createTestClient();
  const { token, refreshToken } = await signIn();
  expireAccessTokens(state);
  expect((await send('GET', '/auth/me', token)).status).toBe(401);

  const refresh = (refresh_token: string) =>
    send('POST', '/auth/refresh', undefined, { refresh_token });
  // This answer is thrown away, as if it had been lost, so the same refresh token must work a
  // second time.
  await refresh(refreshToken);
  const { access_token, refresh_token } = (await refresh(refreshToken)).body.item;
  expect((await send('GET', '/auth/me', access_token)).status).toBe(200);

  // Using the new refresh token proves that it arrived. From then on the old one is refused.
  await refresh(refresh_token);
  expect((await refresh(refreshToken)).status).toBe(401);
});

test('signing out ends that session only', async () => {
  const { signIn, send } = createTestClient();
  const phone = await signIn();
  const tablet = await signIn();
  await phone.request('POST', '/auth/signout', { device_id: 'phone' });
  expect((await phone.request('GET', '/auth/me')).status).toBe(401);
  // The refresh token must end with the session too, or the phone could renew its way back in.
  const refreshed = await send('POST', '/auth/refresh', undefined, {
    refresh_token: phone.refreshToken,
  });
  expect(refreshed.status).toBe(401);
  expect((await tablet.request('GET', '/auth/me')).status).toBe(200);
});

test('a withdrawn account cannot come back, and nobody finds it', async () => {
  const { signIn, send } = createTestClient();
  const { request } = await signIn();
  await request('POST', '/auth/withdraw');
  // Withdrawal keeps the user's row and marks it as deleted, so the same identity meets a 403
  // instead of getting a fresh account.
  const { status, body } = await send('POST', '/auth/signin/google', undefined, signInBody(robin));
  expect([status, body.err_code]).toEqual([403, 'ACCOUNT_DELETED']);
  const other = await signIn(sasha);
  const found = await other.request('GET', `/creators?keyword=${robin.name.split(' ')[0]}`);
  expect(found.body.items).toEqual([]);
});

test('the daily reward is paid once a day', async () => {
  const { signIn } = createTestClient();
  const { request } = await signIn();
  const sync = async (zone: string): Promise<number> =>
    (await request('GET', `/app/sync?time_zone=${zone}`)).body.item.daily_point;
  // These zones are 25 hours apart, so their dates always differ: 00:30 on the 3rd in Kiritimati
  // is 23:30 on the 1st in Pago Pago. Switching zones must not earn a second reward.
  expect(await sync('Pacific/Kiritimati')).toBeGreaterThan(0);
  expect(await sync('Pacific/Kiritimati')).toBe(0);
  expect(await sync('Pacific/Pago_Pago')).toBe(0);
});

test('only an operator changes the outage status', async () => {
  const { signIn, state } = createTestClient();
  const { request, userId } = await signIn();
  const change = () => request('POST', '/app/config', { failure_alert_status: 'on' });
  expect((await change()).body.err_code).toBe('FORBIDDEN');
  // The same token is used before and after, so the right has to be read from the user's row at
  // each request. If the row were missing, the flag would land on a throwaway object and the next
  // check would fail.
  Object.assign(state.users[userId] ?? {}, { is_operator: true });
  expect((await change()).status).toBe(200);
  expect((await request('GET', '/app/sync')).body.item.config.failure_alert_status).toBe('on');
});
