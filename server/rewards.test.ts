/*
 * Tests how promotions pay: the daily reward, the streak, ads and a survey. Each test calls start,
 * which signs in one account and returns helpers that act for it. Time passes through waitFor,
 * which shifts the server's clock and signs in again, so a test can cross days without really
 * waiting. Balances are compared with the one read at the start of the test, not with fixed
 * totals.
 */
import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';
import { EligibilityStatus, type Promotion } from '@/wallet/promotions/promotionRecords';

import { createTestClient } from './testClient';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const [robin, sasha] = LOCAL_ACCOUNTS;

async function start() {
  const client = createTestClient();
  let user = await client.signIn(robin);
  // Looks up user at each call. Passing user.request on directly would keep the helpers on the
  // first sign-in after waitFor has replaced it.
  const request = (...args: Parameters<typeof user.request>) => user.request(...args);
  const balance = async (currency: string) =>
    (await request('GET', `/user/point?currency_code=${currency}`)).body.item.current_amount;
  const offer = async (code: string): Promise<Promotion> => {
    const { items } = (await request('GET', '/v1/promotions')).body;
    return items.find((each: Promotion) => each.code === code);
  };
  // Fetches the offer anew for its id, then returns just the status, so a test can expect a
  // refusal as easily as a success.
  const claim = async (code: string) =>
    (await request('POST', `/promotions/${(await offer(code)).id}/grant`)).status;
  const waitFor = async (ms: number) => {
    client.state.clock.shift_ms += ms;
    user = await client.signIn(robin); // the access token has lapsed
  };
  return { ...client, userId: user.userId, request, balance, offer, claim, waitFor };
}

test('the daily reward is paid once a day', async () => {
  const { balance, offer, claim, waitFor } = await start();
  const before = await balance('message');
  // The claims run one after the other: the first is paid, and the second meets a conflict.
  expect([await claim('daily_check_in_flat'), await claim('daily_check_in_flat')]).toEqual([
    200, 409,
  ]);
  expect(await balance('message')).toBe(before + 5);

  const { eligibility_status, next_renewal_at } = await offer('daily_check_in_flat');
  expect(eligibility_status).toBe(EligibilityStatus.ALREADY_PARTICIPATED);
  // The clock has not been shifted yet, so the difference from the real time is exactly the wait
  // until the renewal.
  await waitFor(Date.parse(next_renewal_at ?? '') - Date.now());
  expect(await claim('daily_check_in_flat')).toBe(200);
});

test('a streak pays more each day, and a missed day ends it', async () => {
  const { offer, claim, waitFor } = await start();
  const today = async () => {
    const { amount, daily_check_in_reward_details: days = [] } = await offer('daily_check_in');
    // The position of today within the streak, counted from 0, and the amount on offer.
    return [days?.findIndex((day) => day.today), amount];
  };
  await claim('daily_check_in');
  expect(await today()).toEqual([0, 5]);
  await waitFor(DAY);
  await claim('daily_check_in');
  await waitFor(DAY);
  // Two days are claimed and the third is open: index 2, with 10 instead of 5.
  expect(await today()).toEqual([2, 10]);
  // The third day passes without a claim, so the streak starts over at index 0 with 5.
  await waitFor(DAY);
  expect(await today()).toEqual([0, 5]);
});

test('an ad pays once its network has confirmed it, and the next one comes later', async () => {
  const { request, send, signIn, userId, balance, claim, waitFor } = await start();
  const before = await balance('message');
  const watch = () => request('POST', '/ads/attempts', { provider: 'admob', unit_id: 'unit' });
  const { attempt_number } = (await watch()).body.item;
  const status = async () => (await request('GET', `/ads/attempts/${attempt_number}`)).body.item;
  // Sent without a token, as the ad network would; the body names the user.
  const confirm = (user_id: string) =>
    send('POST', '/ads/confirmations', undefined, { user_id, attempt_number });

  expect(await status()).toEqual({ status: 'pending' });
  expect(await claim('ad_rewarded')).toBe(403);
  const other = await signIn(sasha);
  // The attempt belongs to the first account, so another user can neither have it confirmed nor
  // see it.
  expect((await confirm(other.userId)).status).toBe(404);
  expect((await other.request('GET', `/ads/attempts/${attempt_number}`)).status).toBe(404);

  await confirm(userId);
  // A repeated confirmation must not pay again: the balance below rises by 3, not 6.
  await confirm(userId);
  expect((await status()).transaction.status).toBe('verified');
  // The reward follows the confirmation with a delay, so the status moves from verified to
  // rewarded.
  await waitFor(2000);
  expect((await status()).transaction).toMatchObject({ status: 'rewarded', reward_amount: 3 });
  expect(await balance('message')).toBe(before + 3);

  expect((await watch()).body.err_code).toBe('UNPROCESSABLE_ENTITY');
  await waitFor(HOUR);
  expect((await watch()).status).toBe(200);
});

test('a survey pays whoever has answered it, once', async () => {
  const { app, userId, balance, offer } = await start();
  const { id, survey_url } = await offer('first_impressions');
  const before = await balance('kep');
  const answer = async (user: string) => {
    // The user and the promotion travel in the address, so answering needs no token.
    const address = `${survey_url}?user_id=${user}&promotion_id=${id}`;
    return (await app.request(address, { method: 'POST' })).text();
  };
  expect(await answer(userId)).toContain('reward is waiting');
  expect(await answer(userId)).toContain('no further reward');
  // An unknown user gets the same text as one who has already answered.
  expect(await answer('nobody')).toContain('no further reward');
  expect(await balance('kep')).toBe(before + 100);
  expect((await app.request(survey_url ?? '')).status).toBe(200);
});
