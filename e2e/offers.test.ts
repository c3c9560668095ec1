/*
 * Checks how free messages and keps reach a user: by packs, a watched ad, the daily reward and an
 * invitation. The first two tests share a helper that empties the balance on the server and then
 * sends a message, which leaves the room with an unpaid one. The others sign in with a chosen
 * local account, and arrange what they need through localStorage, a server rule or the address.
 * Results are read from the screen, and for the invitation also from server.state.points.
 */
import type { Page } from '@playwright/test';

import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import type { RunningServer } from '../server/start';
import { expect, signIn, startConversation, test } from './fixtures';

/**
 * The first account is skipped; the two taken here become the invited and the inviting user.
 */
const [, sasha, kit] = LOCAL_ACCOUNTS;

/** A message that its sender can't pay for. */
async function askWithoutKeps(page: Page, server: RunningServer) {
  await signIn(page);
  const id = await startConversation(page, 'maren-voss');
  const names = () => Object.values(server.state.points).map(({ name }) => name);
  // The daily reward must be booked before the points are wiped. If it came later, it would fill
  // the balance again and the message could be paid for.
  await expect.poll(names).toContain('Daily reward');
  server.state.points = {};
  // A full page load makes the app read the balance anew, so it doesn't go on with the one from
  // before the wipe.
  await page.goto(`/chat-room?conversationId=${id}`);
  await page.getByPlaceholder(/^Talk to/).fill('Are you still there?');
  await page.getByRole('button', { name: 'Send', exact: true }).click();
}

test('without keps the room offers packs, and the message waits in the composer', async ({
  page,
  server,
}) => {
  await askWithoutKeps(page, server);
  await expect(page.getByRole('radio')).toHaveCount(3);
  await page.getByTestId('shop-navigate-bottom-sheet-buy-button').click();
  await expect(page.getByText('Select payment method')).toBeVisible();
  // Leaving the payment choice must not cost the user the text that was never sent.
  await page.goBack();
  await expect(page.getByPlaceholder(/^Talk to/)).toHaveValue('Are you still there?');
});

test('a watched ad pays for the message that waits', async ({ page, server }) => {
  await askWithoutKeps(page, server);
  await page.getByRole('button', { name: 'Watch Ad' }).click();
  await expect(page.getByText('Reward earned')).toBeVisible();
  await page.getByRole('button', { name: 'Close ad' }).click();
  await expect(page.getByText('You earned 3 free messages.')).toBeVisible();
  await expect(page.getByTestId('shop-navigate-bottom-sheet-root')).toBeHidden();
  // The ad has brought 3 free messages, but the waiting text is not sent by itself. Sending it
  // uses one, hence the 2 that remain below.
  await page.getByPlaceholder(/^Talk to/).click();
  await page.getByRole('button', { name: 'Send', exact: true }).click();
  await expect(page.getByPlaceholder(/^Talk to/)).toHaveValue('');
  await expect(page.getByText('2 free messages')).toBeVisible();
});

test('the daily reward is offered over the tabs until it is collected', async ({ page }) => {
  await signIn(page, kit.name);
  // The dismissal is kept in the browser and survives a reload, so it is removed first to let the
  // offer come up again.
  await page.evaluate(() => localStorage.removeItem('dailyCheckInDismissedUntil'));
  await page.reload();
  await page.getByRole('button', { name: 'Collect 5 free messages' }).click();
  await expect(page.getByText('You earned 5 free messages.')).toBeVisible();
  await expect(page.getByTestId('daily-check-in')).toBeHidden();

  await page.goto('/shop?tab=history');
  await expect(page.getByText('+5 free messages')).toBeVisible();
});

test('a reward whose answer got lost is shown as collected', async ({ page, server }) => {
  await signIn(page, kit.name);
  await page.goto('/shop?tab=free');
  // The server has paid by then.
  server.rules.push({ path: '/api/promotions/*', times: 1, patience: 500, status: 504 });
  const get = page.getByTestId('free-offer-daily-messages');
  await get.click();
  // The only answer to the claim was a 504, yet the button must not return to its first state, as
  // a second claim would ask for a reward already paid.
  await expect(get).toHaveText('Collected');
  await expect(page.getByText("You've received your 5 free messages")).toBeVisible();
});

test('an invitation brings its code to whoever signs up by it, and keps to both', async ({
  page,
  server,
}) => {
  await signIn(page, kit.name);
  const code = server.state.users[kit.userId]?.referral_code;
  // Forgets the session in the browser while the server keeps the inviting user, whose code has to
  // be read before this.
  await page.evaluate(() => localStorage.clear());
  await page.goto(`/?invite=${code}`);
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  await page.getByRole('button', { name: sasha.name }).click();
  await page.getByRole('button', { name: 'Not now' }).click(); // the welcome offer
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('Invite code applied. 200 keps added.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Received' })).toBeDisabled();
  const rewarded = Object.values(server.state.points).filter(
    ({ name, total_amount }) => name === 'Invitation' && total_amount === 200,
  );
  // Sets compare who was rewarded without regard to the order of the rows: both sides of the
  // invitation, and nobody else.
  expect(new Set(rewarded.map(({ user_id }) => user_id))).toEqual(
    new Set([kit.userId, sasha.userId]),
  );
});
