/*
 * Drives the roulette routes through a test client and compares balances before and after, so that
 * a price or prize booked twice would show. Two of the tests set the next tier and multiplier in
 * the shared state, which makes the sums exact. Each test starts a client of its own and signs in
 * first.
 */
import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import { createTestClient } from './testClient';

async function start() {
  const { state, signIn } = createTestClient();
  const { request } = await signIn();
  const own = async (currency: string) =>
    (await request('GET', `/user/point?currency_code=${currency}`)).body.item.current_amount;
  const play = (path = '', body?: unknown) =>
    request('POST', `/games/roulette/sessions${path}`, body);
  const multiply = (id: string) => play(`/${id}/actions`, { step_id: 'roulette-multiplier' });
  return { state, signIn, request, own, play, multiply };
}

test('whatever is asked for twice is paid for once and paid out once', async () => {
  const { state, own, play, multiply } = await start();
  const [tickets, keps] = [await own('event_ticket'), await own('kep')];
  // Tier 4 is worth 25, and times 5 that makes 125. Each preset is used up by the first draw that
  // takes it.
  Object.assign(state.season, { next_tier: '4', next_multiplier: 5 });

  const { id } = (await play()).body.item;
  // Still the same session: without a multiplier a second request counts as a repeat, so 3 tickets
  // are gone, not 6.
  expect((await play()).body.item).toMatchObject({ id, reward_preview: { current: 25 } });
  expect(await own('event_ticket')).toBe(tickets - 3);

  expect((await multiply(id)).body.item.computed_value).toBe(5);
  expect((await multiply(id)).body.item.computed_value).toBe(5);
  expect(await own('event_ticket')).toBe(tickets - 6);

  const completed = await play(`/${id}/completion`);
  expect(completed.body.item.final_reward).toEqual({ amount: 125 });
  expect(await play(`/${id}/completion`)).toEqual(completed);
  expect(await own('kep')).toBe(keps + 125);
});

test('a new spin pays out the one that was left after its multiplier', async () => {
  const { state, own, play, multiply } = await start();
  const keps = await own('kep');
  Object.assign(state.season, { next_tier: '3', next_multiplier: 2 });
  const { id } = (await play()).body.item;
  await multiply(id);
  expect((await play()).body.item.id).not.toBe(id);
  // Only the first game is paid here, 12 times 2; the prize of the new one is still open.
  expect(await own('kep')).toBe(keps + 24);
});

test('nobody plays without tickets, out of season or with the prize of another', async () => {
  const { state, signIn, request, play, multiply } = await start();
  const { id } = (await play()).body.item;
  const other = await signIn(LOCAL_ACCOUNTS[1]);
  const path = `/games/roulette/sessions/${id}/completion`;
  expect((await other.request('POST', path)).status).toBe(404);

  // Ended first, because an open game would be answered again for free and the 402 below would not
  // come.
  await play(`/${id}/completion`);
  expect((await multiply(id)).status).toBe(409);
  state.points = {};
  expect((await play()).status).toBe(402);
  state.season.is_on = false;
  expect((await request('GET', '/games?type=gacha')).body.items).toEqual([]);
  expect((await play()).status).toBe(404);
});
