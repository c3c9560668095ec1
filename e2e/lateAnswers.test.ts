/*
 * Delays single answers of the server and moves on in the app meanwhile, to check that a late
 * answer has its effect where it belongs and nowhere else. Rules are added just before the action
 * they should slow down. After the answer a short fixed wait gives an unwanted jump time to show
 * before the last check.
 */
import type { Page } from '@playwright/test';

import { expect, passHints, settled, signIn, startConversation, test } from './fixtures';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();
/**
 * More than one room may be in the page at once, so the last back button is taken.
 */
const goBack = (page: Page) => page.getByTestId('chat-room-back-button').last().click();

test('a slow removal leaves the room alone that was opened meanwhile', async ({ page, server }) => {
  await signIn(page);
  await startConversation(page, 'maren-voss');
  await startConversation(page, 'lucien-marrow');
  await page.goto('/chat');
  await press(page, /^Maren Voss/);
  await press(page, 'More');
  await press(page, 'Remove this conversation');
  await page.getByPlaceholder('delete').fill('delete');
  // Four seconds keep the removal open until the other room has been entered.
  server.rules.push({ method: 'DELETE', path: '/api/conversations/*', delay: 4000 });
  await press(page, 'Remove this conversation');
  await press(page, 'Go Back');
  await goBack(page);
  await press(page, /^Lucien Marrow/);
  await expect(page.getByText('The chat has been deleted')).toBeVisible();
  await page.waitForTimeout(500);
  // The address was right before as well, so the wait above gives this check its meaning.
  await expect(page).toHaveURL(/chat-room/);
});

test('a slow block still closes its room after the sheet was closed', async ({ page, server }) => {
  await signIn(page);
  await startConversation(page, 'lucien-marrow');
  await page.goto('/chat');
  await press(page, /^Lucien Marrow/);
  await press(page, 'More');
  await press(page, 'Block this chat');
  server.rules.push({ path: '/api/user/chats/*/block', delay: 1500 });
  await press(page, 'Block');
  await press(page, 'Go Back');
  await expect(page.getByText(/^Chat blocked/)).toBeVisible();
  // Here the blocked room is still the open one, so the late answer has to lead back to the list.
  await expect(page).toHaveURL(/chat$/);
});

test('of two quick choices of a language the last one stays, and a sheet opened again too', async ({
  page,
  server,
}) => {
  await signIn(page);
  await page.goto('/more');
  const openSheet = () => page.getByRole('button', { name: /English|Deutsch|Italiano/ }).click();
  const choose = (name: string) => page.getByRole('radio', { name }).click();
  const language = () => Object.values(server.state.users)[0]?.language_code;
  // Only the first request is slow, so Deutsch could arrive after Italiano and overwrite it. The
  // wait of 2000 ms outlasts that delay.
  server.rules.push({ path: '/api/user/profile', delay: 1500, times: 1 });
  await openSheet();
  await choose('Deutsch');
  await choose('Italiano');
  await expect.poll(language).toBe('it');
  await page.waitForTimeout(2000);
  expect(language()).toBe('it');

  server.rules.push({ path: '/api/user/profile', delay: 1500, times: 1 });
  await openSheet();
  await choose('Deutsch');
  // A click above the sheet closes it while the choice is still under way.
  await page.mouse.click(200, 50);
  await expect(page.getByRole('radio').first()).toBeHidden();
  await openSheet();
  await expect.poll(language).toBe('de');
  await page.waitForTimeout(500);
  // The answer belongs to the sheet that was closed and must not close the new one.
  await expect(page.getByRole('radio').first()).toBeVisible();
});

test('who touches the tabs is not moved by the landing, nor by the menu of a card', async ({
  page,
  server,
}) => {
  await signIn(page);
  await passHints(page);
  // The requests of the sign-in have to be over, or they could meet the rule meant for the next
  // start.
  await settled(server);
  const landing = { first_landing_page_abt: { group: 'b', status: 'active' } };
  Object.assign(server.state.abts, landing);
  // The sync that can name another landing page is answered only after the tabs were touched.
  server.rules.push({ path: '/api/app/sync', delay: 4000 });
  await page.goto('/');
  await page.getByTestId('tab-explore').click();
  await page.getByTestId('tab-chat').click();
  await settled(server);
  await expect(page).toHaveURL(/chat$/);

  await page.getByTestId('tab-explore').click();
  await page.getByRole('button', { name: 'More' }).first().click();
  await press(page, 'Report');
  // The open sheet may cover the tab, so the event is sent straight to the element instead of
  // clicking at its position.
  await page.getByTestId('tab-chat').dispatchEvent('click');
  await page.waitForTimeout(700);
  await expect(page.getByRole('dialog')).toBeHidden();
});
