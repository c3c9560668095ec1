/*
 * Opens a world's page, drags its sheet up, looks through its tabs and starts a conversation from
 * it.
 */
import { expect, passHints, signIn, test } from './fixtures';

test('a world tells of itself, is pulled up by its handle, and leads into a talk', async ({
  page,
  server,
}) => {
  await signIn(page);
  await passHints(page);
  await page.goto('/world-detail?chatId=last-tavern');
  await expect(page.getByRole('heading', { name: 'The Last Tavern' })).toBeVisible();

  const tab = page.getByTestId('tab-details');
  const topOfTab = async () => (await tab.boundingBox())?.y ?? 0;
  const low = await topOfTab();
  await page.mouse.move(200, low - 12);
  await page.mouse.down();
  // The mouse ends 225 pixels above the tab's old place, yet the tab must rise by more than 300:
  // after release the sheet goes on by itself.
  for (let y = low; y > low - 250; y -= 25) await page.mouse.move(200, y);
  await page.mouse.up();
  await expect.poll(topOfTab).toBeLessThan(low - 300);

  await page.getByTestId('tab-comments').click();
  await expect(page.getByText('Last orders! What are you having?').last()).toBeVisible();
  await tab.click();
  await page.getByRole('button', { name: 'Send message' }).click();
  await expect(page).toHaveURL(/chat-room\?/);
  // The array must match in length, so exactly one conversation exists.
  expect(Object.values(server.state.conversations)).toMatchObject([{ chat_id: 'last-tavern' }]);
});
