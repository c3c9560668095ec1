/*
 * Tests the life of a session: signing in, renewing an expired token, signing out and deleting the
 * account. The tests expire or remove tokens in server.state and slow or fail single endpoints by
 * rules, then compare what the screen shows with the requests the server recorded. Most turn on
 * one distinction: a failing server must not cost the user the session, while a clear refusal must
 * end it.
 */
import type { Page } from '@playwright/test';

import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import type { RunningServer } from '../server/start';
import { expireAccessTokens } from '../server/tokens';
import { expect, settled, signIn, test } from './fixtures';

const [robin, sasha] = LOCAL_ACCOUNTS;
const loginButton = (page: Page) => page.getByRole('button', { name: 'Continue with Google' });
const requestsTo = (server: RunningServer, path: string) =>
  server.requests.filter((request) => request.path === `/api${path}`);

async function openSettings(page: Page) {
  await page.goto('/more');
  await page.getByTestId('more-settings-item').click();
}

test('a person signs in once and stays signed in after a reload', async ({ page, server }) => {
  await signIn(page);
  await page.reload();
  await expect(page.getByRole('tablist')).toBeVisible();
  await expect(loginButton(page)).toBeHidden();
  // The reload must find the same user again and not create a second one.
  expect(Object.values(server.state.users)).toHaveLength(1);
  await page.goto('/terms?terms=PrivacyPolicy');
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('what may go wrong at sign-in leaves the person on the login screen', async ({ page }) => {
  await page.goto('/');
  await loginButton(page).click();
  await page.getByRole('button', { name: 'Cancel' }).click();
  // Cancelling has to release the button, and it is no failure, so no message may appear.
  await expect(loginButton(page)).not.toHaveAttribute('aria-busy', 'true');
  await expect(page.getByText(/Login failed/)).toBeHidden();

  await loginButton(page).click();
  await page.getByRole('button', { name: 'Let it fail' }).click();
  await expect(page.getByText('Login failed: Google could not be reached')).toBeVisible();

  await page.getByRole('link', { name: 'Terms of Service' }).click();
  await expect(page.frameLocator('iframe').getByRole('heading').first()).toHaveText(
    'Terms of Service',
  );
  // After a reload the page has no earlier screen in memory, and Back must still lead to the
  // login.
  await page.reload();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(loginButton(page)).toBeVisible();
});

test('an expired token is renewed once for many requests', async ({ page, server }) => {
  await signIn(page);
  await page.goto('about:blank'); // nothing may be on its way when the token expires
  expireAccessTokens(server.state);
  // The slow renewal gives other requests time to fail with the old token, so they meet while one
  // renewal is under way.
  server.rules.push({ path: '/api/auth/refresh', delay: 500 });
  await page.goto('/');
  await expect(page.getByRole('tablist')).toBeVisible();
  await expect.poll(() => requestsTo(server, '/auth/refresh')[0]?.status).toBe(200);
  await expect.poll(() => requestsTo(server, '/auth/me').at(-1)?.status).toBe(200);
  await settled(server);
  // More than one request was refused, or a single renewal would prove nothing about sharing it.
  expect(server.requests.filter(({ status }) => status === 401).length).toBeGreaterThan(1);
  expect(requestsTo(server, '/auth/refresh')).toHaveLength(1);
});

test('only a refused renewal signs out', async ({ page, server }) => {
  await signIn(page);
  await settled(server);
  expireAccessTokens(server.state);
  server.rules.push({ path: '/api/auth/refresh', status: 502 });
  await page.reload();
  // The failed renewal has to be tried before the tabs are checked, as they might otherwise be
  // seen before the app knows of it.
  await expect.poll(() => requestsTo(server, '/auth/refresh').length).toBeGreaterThan(0);
  await expect(page.getByRole('tablist')).toBeVisible();

  // Emptying the array in place removes the 502. With no tokens left the server now refuses the
  // renewal itself, and this is what signs out.
  server.rules.length = 0;
  server.state.tokens = {};
  await page.reload();
  await expect(loginButton(page)).toBeVisible();
});

test('signing out makes room for another account, also when the server hangs', async ({
  page,
  server,
}) => {
  await signIn(page, robin.name);
  await openSettings(page);
  // The answer would take a minute, so the login screen must appear without it.
  server.rules.push({ path: '/api/auth/signout', delay: 60_000 });
  await page.getByTestId('settings-logout-button').click();
  await expect(loginButton(page)).toBeVisible();
  // The history still holds the settings, but going back must not show them to a signed-out user.
  await page.goBack();
  await expect(loginButton(page)).toBeVisible();
  await expect(page.getByText('Log Out')).toBeHidden();

  await signIn(page, sasha.name);
  await openSettings(page);
  // The id on the screen must be that of the second account, which shows that nothing of the first
  // is still displayed.
  const sashasId = Object.values(server.state.users).find(({ name }) => name === sasha.name)?.id;
  await expect(page.getByText(sashasId ?? 'nobody')).toBeVisible();
});

test('adult content follows the switch, however fast it is tapped', async ({ page, server }) => {
  await signIn(page);
  await openSettings(page);
  const nsfw = page.getByRole('switch');
  const isOnAtServer = () => Object.values(server.state.users)[0]?.nsfw_opt_in;
  // Each change takes at least 300 ms to be answered, so the second tap of the double click falls
  // into the first one's wait.
  server.rules.push({ path: '/api/auth/me', method: 'PATCH', delay: 300 });
  await nsfw.dblclick();
  await expect(nsfw).toBeChecked();
  // The server is polled apart from the switch, because the screen may change before the stored
  // value does.
  await expect.poll(isOnAtServer).toBe(true);
  await nsfw.click();
  await expect(nsfw).not.toBeChecked();
  await expect.poll(isOnAtServer).toBe(false);
});

test('an account is gone only when the server says so, and cannot come back', async ({
  page,
  server,
}) => {
  await signIn(page);
  await openSettings(page);
  await page.getByRole('button', { name: 'Delete Account' }).click();
  // The button that opened the confirmation has the same name, so the last match is taken.
  const confirm = page.getByRole('button', { name: 'Delete Account' }).last();
  const field = page.getByPlaceholder('delete');
  // A capital letter is not accepted: the word has to be typed as asked.
  await field.fill('Delete');
  await expect(confirm).toBeDisabled();
  await field.fill('delete');

  // A status of 200 is not enough: the body says that nothing was deleted, so the user must stay
  // where they are, with the text still in the field.
  server.rules.push({
    path: '/api/auth/withdraw',
    status: 200,
    body: { success: false },
    times: 1,
  });
  await confirm.click();
  await expect.poll(() => requestsTo(server, '/auth/withdraw')[0]?.status).toBe(200);
  await expect(field).toHaveValue('delete');

  // The rule has been used up, so this time the account is really withdrawn.
  await confirm.click();
  await expect(loginButton(page)).toBeVisible();
  await loginButton(page).click();
  // Choosing the same account again must be refused and must not quietly create a new user.
  await page.getByRole('button', { name: robin.name }).click();
  await expect(page.getByText(/You can't sign up again within 30 days/)).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText(/You can't sign up again/)).toBeHidden();
});
