/*
 * Follows creators and their chats from both sides: a visitor who follows and blocks, and an owner
 * who deletes a chat or opens the page while the server is busy. Each test acts on the page and
 * then looks into the server's state or its list of requests, so a change that exists only on the
 * screen would fail.
 */
import { expect, passHints, signIn, test } from './fixtures';

test('a creator is followed, shows their chats, and is gone everywhere once blocked', async ({
  page,
  server,
}) => {
  await signIn(page);
  await page.getByTestId('tab-explore').click();
  await page.goto('/creator-detail?handle=northbound&from=chat');
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await press('Follow');
  await expect(page.getByText('Followed successfully')).toBeVisible();
  await expect(page.getByText('18.6K', { exact: true })).toBeVisible();
  expect(Object.values(server.state.follows)).toMatchObject([{ target_id: 'user-northbound' }]);

  // The name comes from the server's state, so the test needs no fixed title for the card.
  const [chat] = Object.values(server.state.chats).filter(
    ({ user_id }) => user_id === 'user-northbound',
  );
  const card = page.getByText(chat?.name ?? 'no chat', { exact: true });
  await expect(card).toBeVisible();
  // The profile leaves with the list, also above a single row of cards.
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 600);
  const share = page.getByRole('button', { name: 'Share Profile' });
  await expect(share).not.toBeInViewport();
  await expect(
    page.getByRole('button', { name: 'Following', exact: true }).first(),
  ).toBeInViewport();
  await page.mouse.wheel(0, -600);
  await expect(share).toBeInViewport();

  // The step up to the heading's parent limits More to the bar, as other buttons may carry the
  // same label.
  const bar = page.getByRole('heading', { name: 'Northbound' }).locator('..');
  await bar.getByLabel('More').click();
  await press('Block this creator');
  // Names are matched exactly, so this presses the confirmation and not "Block this creator".
  await press('Block');
  await expect(page.getByText(/^Creator has been blocked/)).toBeVisible();
  await expect(card).toBeHidden();
  // Blocking also has to take back the follow made at the start.
  expect(Object.values(server.state.follows)).toEqual([]);
});

test('one’s own page leads to the menu, and a deleted chat leaves it', async ({ page, server }) => {
  await signIn(page, 'Kit Larsen');
  await passHints(page);
  await page.goto('/my');
  await expect(page.getByText('@kitlarsen').first()).toBeVisible();
  const pager = page.getByTestId('pager');
  const removed = pager.getByText('Plot Seven', { exact: true });
  const kept = pager.getByText('Elias Thorn', { exact: true });

  await pager.getByLabel('More').first().click();
  await page.getByRole('button', { name: 'Remove', exact: true }).click();
  await page.getByPlaceholder('delete').fill('delete');
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await expect(removed).toBeHidden();
  await expect(kept).toBeVisible();
  // The server keeps a deleted chat and only changes its status, so it can still be found by name.
  expect(Object.values(server.state.chats).find(({ name }) => name === 'Plot Seven')).toMatchObject(
    {
      status: 'deleted',
    },
  );
  await page.getByTestId('my-more-button').click();
  await expect(page.getByTestId('more-settings-item')).toBeVisible();
});

test('whoever has chats is not told to make a first one while the server is busy', async ({
  page,
  server,
}) => {
  await signIn(page, 'Kit Larsen');
  const path = '/api/user/chats';
  // Two requests are refused and the third is answered, so the chats appear only if the app asks
  // again.
  server.rules.push({ method: 'GET', path, status: 503, times: 2 });
  await page.goto('/my');
  const refusals = () => server.requests.filter((request) => request.path === path).length;
  // Without this wait the check for the hidden invitation could pass before the app has asked at
  // all.
  await expect.poll(refusals).toBeGreaterThan(0);
  await expect(page.getByText('@kitlarsen').first()).toBeVisible();
  await expect(page.getByText('Create your first chat')).toBeHidden();
  await expect(page.getByTestId('pager').getByText('Elias Thorn')).toBeVisible();
});
