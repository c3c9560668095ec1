/*
 * Walks the notification list, the consent switches and pushed messages through the real screens.
 * Tests plant their data by posting to the /__local endpoints or by emitting events on
 * globalThis.localPlatform, then act on the page. Where the effect has to reach the server, they
 * read server.state directly, so screen and stored data are checked apart from each other.
 */
import { expect, signIn, test } from './fixtures';

test('the bell leads to what others did; it is read once looked at, and opens what it is about', async ({
  page,
  server,
}) => {
  await signIn(page);
  const userId = Object.keys(server.state.users)[0] ?? '';
  const bell = page.getByRole('button', { name: 'Notification', exact: true });
  const back = page.getByRole('button', { name: 'Back', exact: true });
  await page.goto('/chat');
  await bell.click();
  await expect(page.getByText('No notifications yet').first()).toBeVisible();
  await back.click();

  const say = (data: object) => page.request.post('/__local/notifications', { data });
  const link = 'vantrelapp://creator?handle=northbound';
  await say({ type: 'follow', message: 'Northbound started following you.', link });
  await say({ title: 'New today', message: 'Nobody has read this.' });
  await bell.click();
  await page.getByRole('tab', { name: 'Follow' }).click();
  // This passes whether the row has been moved off the screen or is not in the page at all, so it
  // doesn't depend on how the tabs keep their lists.
  await expect(page.getByText('New today')).not.toBeInViewport();
  await page.getByRole('button', { name: /^Northbound started/ }).click();
  await expect(page.getByRole('heading', { name: 'Northbound' })).toBeVisible();
  // Gives one boolean per stored row, and true only if the row belongs to the signed-in user and
  // is read. [true, true] therefore proves both ownership and reading.
  const isRead = () =>
    Object.values(server.state.notifications).map((row) => row.user_id === userId && row.is_read);
  // Opening the list and following one row has marked nothing yet.
  expect(isRead()).toEqual([false, false]);

  // The first step goes from the creator back to the list, the second leaves the list. Only then
  // do both rows count as read, the unopened one too, and the write is polled for because it
  // arrives in its own time.
  await back.click();
  await back.click();
  await expect.poll(isRead).toEqual([true, true]);
});

test('the switches show what the server holds, and rest while the system silences the app', async ({
  page,
  server,
}) => {
  await signIn(page);
  await page.goto('/setting');
  const settings = page.getByRole('button', { name: 'Notifications' });
  await settings.click();
  const offers = page.getByRole('switch', { name: 'Special offers: Email' });
  const likes = page.getByRole('switch', { name: 'Like', exact: true });
  await offers.click();
  await likes.click();
  await expect(offers).toBeChecked();
  await expect(likes).not.toBeChecked();
  const [consent] = Object.values(server.state.consents);
  // Each switch was clicked once, so the neighbours named here must be untouched: the app push for
  // promotions stays off and the one for comments stays on.
  expect(consent).toMatchObject({
    promotion: { email: { consent: true }, app_push: { consent: false } },
    activity_like: { app_push: { consent: false } },
    activity_comment: { app_push: { consent: true } },
  });

  // The half second before the refusal keeps the switch visibly off for a while. Without the delay
  // it could jump back before the first check below looks at it.
  const data = { method: 'POST', path: '/api/user/consent', status: 400, delay: 500 };
  await page.request.post('/__local/rules', { data });
  await offers.click();
  await expect(offers).not.toBeChecked();
  await expect(offers).toBeChecked();

  await page.getByRole('button', { name: 'Back' }).click();
  await page.evaluate(() => globalThis.localPlatform?.emit('notifications', 'allowed', false));
  await settings.click();
  await expect(offers).toBeDisabled();
  await page.getByRole('button', { name: 'Go to Settings' }).click();
  await page.getByRole('switch', { name: 'All Vantrel notifications' }).click();
  await page.getByRole('button', { name: 'Back to the app' }).click();
  await expect(offers).toBeEnabled();
});

test('a message is shown over any screen, and its link followed, also when it starts the app', async ({
  page,
}) => {
  await signIn(page);
  await page.goto('/setting');
  await expect(page.getByTestId('settings-logout-button')).toBeVisible();
  const banner = page.getByRole('button', { name: /^Moss Your comment/ });
  await page.evaluate(() => {
    const link = 'vantrelapp://creator?handle=mossgarden';
    const message = { title: 'Moss', body: 'Your comment made my day.', link };
    globalThis.localPlatform?.emit('push', 'message', message);
  });
  await banner.click();
  await expect(page.getByRole('heading', { name: 'Moss' })).toBeVisible();
  await expect(banner).toBeHidden();

  await page.evaluate(() => {
    const link = 'vantrelapp://creator?handle=gone';
    globalThis.localPlatform?.emit('push', 'opened', { link });
  });
  await expect(page.getByText('Deleted User')).toBeVisible();

  // The link has a ? and a = of its own, so it must be encoded to remain one parameter. Loading
  // this address starts the app anew with the message already opened.
  await page.goto(`/?push=${encodeURIComponent('vantrelapp://creator?handle=northbound')}`);
  await expect(page.getByRole('heading', { name: 'Northbound' })).toBeVisible();
});
