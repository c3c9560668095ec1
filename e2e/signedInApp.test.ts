/*
 * Drives the app in a browser against a server that the test can read and steer. A test acts on
 * the `page`, waits with `settled` or a poll, and then looks in `server.requests` and
 * `server.state` for what arrived. To provoke outages, delays or test groups it changes
 * `server.state` or pushes to `server.rules`, before the step that should feel them.
 */
import type { Page } from '@playwright/test';

import type { LocalCall } from '@/platform/localPlatform';

import type { RunningServer } from '../server/start';
import { expect, settled, signIn, test } from './fixtures';

/**
 * Runs inside the page, so the test gets a serialised copy of the calls recorded so far. A page
 * without a local platform gives an empty list, not an error.
 */
const calls = (page: Page) =>
  page.evaluate((): LocalCall[] => globalThis.localPlatform?.calls ?? []);

/**
 * Matches the path exactly and keeps the order of arrival, so index 0 is the first body sent
 * there.
 */
const bodiesSentTo = (server: RunningServer, path: string) =>
  server.requests
    .filter((request) => request.method === 'POST' && request.path === path)
    .map(({ body }) => body as Record<string, unknown>);

/** Leaves the app and comes back to it. */
const comeBack = (page: Page) =>
  page.evaluate(() => {
    // The browser's own `visibilityState` cannot be assigned, so a property on the document covers
    // it. It has to be configurable, or the second pass and later calls could not define it again.
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

test('whatever address is opened, nothing is asked for a stranger', async ({ page, server }) => {
  for (const address of [
    '/chat',
    '/explore',
    '/chat-room?conversationId=1',
    '/setting',
    '/no/no',
  ]) {
    await page.goto(address);
    await expect(page.getByRole('button', { name: 'Continue with Google' })).toBeVisible();
  }
  // Waiting first lets late requests be counted too; otherwise a forbidden one could arrive after
  // the check.
  await settled(server);
  // The set folds repeats over the five addresses together, and sorting makes the order of arrival
  // irrelevant.
  const asked = new Set(server.requests.map(({ path }) => path).filter((path) => /api/.test(path)));
  expect([...asked].sort()).toEqual(['/api/app/events', '/api/chats/reco', '/api/devices']);
});

test('the daily reward is announced once a day and counted by every service', async ({
  page,
  server,
}) => {
  await signIn(page);
  const toast = page.getByText("You've received your 30 daily keps");
  await expect(toast).toBeInViewport();
  await settled(server);
  await comeBack(page);
  await settled(server);
  await expect(toast).not.toBeInViewport();

  // The first argument of a recorded call is the name of the event, the second its properties. A
  // second announcement after coming back would make this list longer than three.
  const earned = (await calls(page)).filter(({ args }) => args[0] === 'point_earned');
  expect(earned.map(({ service }) => service)).toEqual(['google', 'attribution', 'mixpanel']);
  expect(earned[0]?.args[1]).toMatchObject({ point: 30, type: 'reward' });
});

test('what a person looks at reaches the recommendations, page by page', async ({
  page,
  server,
}) => {
  await signIn(page);
  await expect(page).toHaveURL(/explore$/); // somebody new has no chats yet
  await settled(server);
  // Leaving the explore tab comes before the check because the batch expected below belongs to
  // that page.
  await page.getByTestId('tab-chat').click();
  const batches = () => bodiesSentTo(server, '/ingest/v2/ingest');
  await expect.poll(() => batches().length).toBeGreaterThan(0);
  const [user] = Object.values(server.state.users);
  // Fields that are not named here may differ, but the `events` array must have exactly these two
  // entries in this order.
  expect(batches()[0]).toMatchObject({
    user_id: user?.id,
    geo_country: 'US',
    page_name: 'explore',
    events: [{ event_type: 'view_explore' }, { event_type: 'explore_character_swiped' }],
  });
  expect(
    server.requests.find(({ path }) => path.startsWith('/ingest'))?.headers,
  ).not.toHaveProperty('authorization');
});

test('an outage is shown until it is over', async ({ page, server }) => {
  await signIn(page);
  await settled(server);
  const notice = page.getByText("We're looking into an issue right now.");
  const warnings = () => bodiesSentTo(server, '/api/app/warnings').length;
  // These are references into the live state, so the later checks see what the server has written
  // since.
  const { config, users } = server.state;

  // Most people may not declare one.
  server.state.chat_errors = { 'Chat Server Error: 500 Internal Server Error': 10 };
  await comeBack(page);
  await expect.poll(() => [config.failure_alert_status, warnings()]).toEqual(['standby', 1]);
  await expect(notice).not.toBeInViewport();

  // The same kind of error now leads to `on` instead of `standby`, because the person is an
  // operator.
  for (const user of Object.values(users)) user.is_operator = true;
  server.state.chat_errors = { 'Chat Server Error: 500 Internal Server Error': 11 };
  await comeBack(page);
  await expect(notice).toBeInViewport();
  expect([config.failure_alert_status, warnings()]).toEqual(['on', 2]);
  // A notice that went away by itself after a moment would fail the check that follows this pause.
  await page.waitForTimeout(2500);
  await expect(notice).toBeInViewport();

  server.state.chat_errors = {};
  await comeBack(page);
  await expect(notice).not.toBeInViewport();
  // The end of the outage is reported as well: one warning for each of the three steps. It is
  // polled because the notice may go before the report arrives.
  await expect.poll(() => [config.failure_alert_status, warnings()]).toEqual(['off', 3]);
});

test('test groups decide where the app opens and which tabs it has', async ({ page, server }) => {
  await signIn(page);
  await settled(server);
  // Set after signing in, so the page is loaded anew below to start the app with these groups.
  server.state.abts = {
    first_landing_page_abt: { group: 'b', status: 'active' },
    landing_to_search_abt: { group: 'b', status: 'active' },
  };
  await page.goto('/');
  await expect(page).toHaveURL(/explore$/);
  await expect(page.getByTestId('tab-explore')).toBeHidden();
  await expect(page.getByTestId('tab-chat')).toBeVisible();
});

test('services that hang or fail hold nothing up', async ({ page, server }) => {
  // One service fails at once and the three paths below answer only after a minute, so the steps
  // after signing in get through only if the app waits for none of them.
  server.rules.push({ path: '/geo', status: 503 });
  for (const path of ['/ingest/*', '/api/app/sync', '/api/chats/reco']) {
    server.rules.push({ path, delay: 60_000 });
  }
  await signIn(page);
  await page.getByTestId('tab-explore').click();
  await expect(page.getByRole('button', { name: 'Start a Conversation' }).first()).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();
});

test('a double tap opens a screen and touches nothing on it', async ({ page, server }) => {
  await signIn(page);
  await page.goto('/more');
  // The second click falls on whatever the first has opened at that spot, which may be the switch.
  await page.getByTestId('more-settings-item').dblclick(); // adult content is switched on there
  const nsfw = page.getByRole('switch');
  await expect(nsfw).toBeVisible();
  await settled(server);
  await expect(nsfw).not.toBeChecked();
});
