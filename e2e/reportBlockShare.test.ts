/*
 * Covers what the menu of a chat can do: report, block and share, and also the notice of a
 * friend's sign-up. Most steps go through press, and openChatMenu prepares two conversations so
 * that one remains to be seen when the other is blocked. Rules pushed to the server make answers
 * fail or hang at a chosen moment, which shows what the app does without them.
 */
import type { Page } from '@playwright/test';

import { expect, signIn, startConversation, test } from './fixtures';

async function openChatMenu(page: Page) {
  await signIn(page);
  await startConversation(page, 'maren-voss');
  await startConversation(page, 'lucien-marrow');
  await page.goto('/chat');
  await page.getByRole('button', { name: /^Maren Voss/ }).click();
  await page.getByRole('button', { name: 'More' }).click();
}

/**
 * The exact name matters: "Block" would otherwise also match "Block this chat".
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('a chat is reported with a reason; a refused report keeps what was written', async ({
  page,
  server,
}) => {
  await openChatMenu(page);
  await press(page, 'Report');
  await press(page, 'Something Else');
  await press(page, 'Hate Speech');
  const comment = page.getByRole('textbox', { name: 'Leave a comment' });
  await comment.fill('Second message');

  // The rule is used up by the first Submit, so the second one reaches the real handler with the
  // same text.
  server.rules.push({ path: '/api/moderations', status: 500, times: 1 });
  await press(page, 'Submit');
  await expect(page.getByText('Something went wrong. Please try again in a moment.')).toBeVisible();
  await expect(comment).toHaveValue('Second message');

  await press(page, 'Submit');
  await expect(page.getByText(/^Thanks for your report/)).toBeVisible();
  await expect(comment).toBeHidden();
  // An array in toMatchObject must also agree in length, so exactly one report is stored and the
  // refused attempt has left none behind.
  expect(Object.values(server.state.moderations)).toMatchObject([
    {
      type: 'chat',
      reported_target_id: 'maren-voss',
      report_type: 'Something Else',
      report_sub_type: 'Hate Speech',
      reported_content: 'Second message',
    },
  ]);
});

test('a blocked chat leaves the chats at once', async ({ page, server }) => {
  await openChatMenu(page);
  await press(page, 'Block this chat');
  // The lists must not wait for an answer of their own.
  server.rules.push({ method: 'GET', path: '/api/conversations', delay: 60_000 });
  await press(page, 'Block');
  await expect(page.getByText(/^Chat blocked/)).toBeVisible();
  // The other chat is looked for first. Its presence shows that the list is drawn, so the missing
  // row below is not just a list that hasn't loaded.
  await expect(page.getByRole('button', { name: /^Lucien Marrow/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Maren Voss/ })).toBeHidden();
});

test('a chat blocked in the explore feed makes room for the next', async ({ page, server }) => {
  await signIn(page);
  await startConversation(page, 'lucien-marrow');
  await page.goto('/explore');
  const card = (name: string) => page.getByText(name, { exact: true });
  await expect(card('Lucien Marrow')).toBeInViewport();

  await page.getByRole('button', { name: 'More' }).first().click();
  await press(page, 'Block this chat');
  // The wildcard holds back reads of each path that begins with /api/c, conversations among them,
  // for a minute. The next card must therefore come from what the app already has.
  server.rules.push({ method: 'GET', path: '/api/c*', delay: 60_000 });
  await press(page, 'Block');
  await expect(page.getByText(/^Chat blocked/)).toBeVisible();
  await expect(card('ORLA-7')).toBeInViewport();
  await expect(card('Lucien Marrow')).toBeHidden();

  // The blocked chat was the only conversation, so the chat tab falls back to its empty state.
  await page.getByTestId('tab-chat').click();
  await expect(page.getByText('Start a conversation', { exact: true })).toBeVisible();
});

test('a chat is shared with its first words and the user’s code', async ({ page, server }) => {
  await openChatMenu(page);
  await press(page, 'Share this chat');
  await expect(page.getByText(/^Copied/)).toBeVisible();

  // The local platform records the calls made to it, so the copied text is read from there and not
  // from the system clipboard.
  const calls = await page.evaluate(() => globalThis.localPlatform?.calls ?? []);
  const message = calls.find(({ service }) => service === 'clipboard')?.args[0];
  // The fallback can't occur in a real message, so a missing user fails the test and doesn't let
  // it pass unnoticed.
  const code = Object.values(server.state.users)[0]?.referral_code ?? 'no user';
  expect(message).toMatch(/^Maren Voss just messaged you\./);
  expect(message).toContain(`My code: ${code}`);
  expect(message).toContain(server.state.chats['maren-voss']?.messages?.[0]?.content);
  expect(message).toContain(server.url);
});

test('a friend’s sign-up is told once a day', async ({ page }) => {
  await signIn(page);
  const arrive = () =>
    page.evaluate(() =>
      globalThis.localPlatform?.emit('push', 'message', { content_kind: 'referral_reward' }),
    );
  const notice = page.getByText('Someone just signed up using your link!');
  await arrive();
  await expect(notice).toBeVisible();
  await press(page, 'See details');
  await expect(page).toHaveURL(/shop\?tab=history/);
  await expect(notice).toBeHidden();
  // The same push on the same day must stay silent. A check for something hidden passes at once,
  // so the pause gives a wrong notice time to appear.
  await arrive();
  await page.waitForTimeout(500);
  await expect(notice).toBeHidden();
});
