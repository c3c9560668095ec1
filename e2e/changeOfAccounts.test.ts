/*
 * Signs out of one account and into another within the same page, then checks that the first one's
 * chat and like are gone. The delayed list lets an answer meant for the first account arrive after
 * the change.
 */
import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import { expect, signIn, startConversation, test } from './fixtures';

const [robin, sasha] = LOCAL_ACCOUNTS;

test('the next account sees nothing of the last one, also when the lists are slow', async ({
  page,
  server,
}) => {
  await signIn(page, robin.name);
  await startConversation(page, 'maren-voss');
  await page.goto('/explore');
  // A locator is looked up anew at each use, so the last line checks the first card as the second
  // account sees it.
  const heart = page.getByRole('button', { name: 'Like', exact: true }).first();
  await heart.click();
  await expect(heart).toHaveAttribute('aria-pressed', 'true');

  const robinsChat = page.getByRole('button', { name: /^Maren Voss/ });
  await page.getByTestId('tab-chat').click();
  await expect(robinsChat).toBeVisible();

  // From here on without a reload, which would empty the app by itself.
  server.rules.push({ method: 'GET', path: '/api/conversations', delay: 3000 });
  await page.getByTestId('tab-explore').click();
  await page.getByTestId('tab-chat').click(); // asks again, and is answered after the sign-out
  await page.getByTestId('tab-my').click();
  await page.getByTestId('my-more-button').click();
  await page.getByTestId('more-settings-item').click();
  await page.getByTestId('settings-logout-button').click();
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  await page.getByRole('button', { name: sasha.name }).click();

  await page.getByTestId('tab-chat').click();
  await expect(robinsChat).toBeHidden();
  await expect(page.getByText('Start a conversation', { exact: true })).toBeVisible();
  // Checked a second time because the first check can pass before the list has come; now the empty
  // list is on the screen.
  await expect(robinsChat).toBeHidden();
  await page.getByTestId('tab-explore').click();
  await expect(heart).toHaveAttribute('aria-pressed', 'false');
});
