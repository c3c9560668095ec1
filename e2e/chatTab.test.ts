/*
 * Follows conversations between the list of chats and their rooms: how one is started, shown,
 * marked as unread and removed. Some tests write personas or messages straight into `server.state`
 * and then load a page, which is how the app gets to see them. Double clicks on the deciding
 * buttons check that an action happens once. The last test covers the question of how the user
 * likes the app.
 */
import { expect, passHints, signIn, startConversation, test } from './fixtures';

test('a card leads through the choice of a persona into the room, and the room into the chats', async ({
  page,
  server,
}) => {
  await signIn(page);
  await passHints(page);
  const [robin] = Object.values(server.state.personas);
  if (!robin) throw new Error('The user has no persona');
  // A copy of the user's own persona that is not the default, so the first one should still be the
  // one chosen beforehand.
  server.state.personas.nurse = { ...robin, id: 'nurse', name: 'Nia', is_default: false, order: 1 };
  await page.goto('/explore');

  await page.getByTestId('explore-start-conversation-button').first().click();
  await expect(page.getByRole('radio', { checked: true })).toHaveText(/^Robin/);
  await page.getByRole('radio', { name: /^Nia/ }).click();
  // The second click must not start a second conversation; `second` below has to be undefined.
  await page.getByRole('button', { name: 'Continue', exact: true }).dblclick();

  const composer = page.getByPlaceholder(/^Talk to/);
  await composer.fill('Hello there');
  await page.getByRole('button', { name: 'Send', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Regenerate' })).toBeVisible({ timeout: 20_000 });
  const [conversation, second] = Object.values(server.state.conversations);
  expect([conversation?.persona?.id, second]).toEqual(['nurse', undefined]);

  await page.getByTestId('chat-room-back-button').click();
  await page.getByTestId('tab-chat').click();
  const reply = Object.values(server.state.messages).findLast(({ role }) => role === 'assistant');
  // The list shows the text without its asterisks, and twenty characters are enough to know it by
  // even if the row cuts it short.
  const firstWords = reply?.content.replaceAll('*', '').slice(0, 20) ?? '';
  const row = page.getByRole('button', { name: /ago/ });
  await expect(row).toContainText(firstWords);
  await expect(row.getByTestId('unread-mark')).toBeHidden();
});

test('the chats show their last words, newest first, and mark what was not opened', async ({
  page,
  server,
}) => {
  await signIn(page);
  await startConversation(page, 'maren-voss');
  await startConversation(page, 'lucien-marrow');
  const [message] = Object.values(server.state.messages);
  if (!message) throw new Error('The conversation has no first message');
  // Marks, a line break and trailing spaces in one message: the row has to turn it into `waves
  // "Hello."` on a single line.
  Object.assign(message, { content: '*waves*\n"Hello."  ', status: 'completed' });
  await page.goto('/chat');

  const rows = page.getByRole('button', { name: /ago/ });
  // Checks number and order together: the conversation started last stands first.
  await expect(rows).toHaveText([/^Lucien Marrow/, /^Maren Voss.*waves "Hello\."$/]);
  await expect(rows.nth(0).getByTestId('unread-mark')).toBeHidden();
  await expect(rows.nth(1).getByTestId('unread-mark')).toBeVisible();

  await rows.nth(1).click();
  await expect(page.getByPlaceholder('Talk to Maren Voss')).toBeVisible();
  await page.getByTestId('chat-room-back-button').click();
  await expect(rows.nth(1).getByTestId('unread-mark')).toBeHidden();
});

test('a reply that comes after the user has left is marked in the chats', async ({
  page,
  server,
}) => {
  // The pace holds the reply back until the user has left the room.
  server.rules.push({ path: '*/stream', reply: { text: 'It is late.', pace: 300 } });
  await signIn(page);
  await startConversation(page, 'maren-voss');
  await page.goto('/chat');
  const row = page.getByRole('button', { name: /^Maren Voss/ });
  await row.click();
  await page.getByPlaceholder(/^Talk to/).fill('Hello there');
  await page.getByRole('button', { name: 'Send', exact: true }).click();
  await page.getByTestId('chat-room-back-button').click();
  // The user's own message is the last word at first; the mark comes only with the reply.
  await expect(row).toContainText('Hello there');
  await expect(row.getByTestId('unread-mark')).toBeVisible({ timeout: 20_000 });
});

test('a conversation is removed from its room, once, and is gone from the chats', async ({
  page,
  server,
}) => {
  await signIn(page);
  await startConversation(page, 'maren-voss');
  await page.goto('/chat');
  await page.getByRole('button', { name: /Maren Voss/ }).click();
  await page.getByRole('button', { name: 'More' }).click();
  // The entry in the menu and the button that confirms share this name, so the one locator serves
  // for both.
  const remove = page.getByRole('button', { name: 'Remove this conversation' });
  await remove.click();

  // The trailing space is refused, while "Delete" with a capital is accepted below: case does not
  // matter, extra characters do.
  await page.getByPlaceholder('delete').fill('delete ');
  await remove.click();
  await expect(page.getByText("Please enter 'delete' to confirm.")).toBeVisible();
  await page.getByPlaceholder('delete').fill('Delete');
  await remove.dblclick();
  await expect(page.getByText('Start a conversation')).toBeVisible();
  expect(server.requests.filter(({ method }) => method === 'DELETE')).toHaveLength(1);
});

test('the address of a conversation that is not there leads to the chats', async ({ page }) => {
  await signIn(page);
  // One address has no id and the other an unknown one; both have to end at the list.
  for (const address of ['/chat-room', '/chat-room?conversationId=gone']) {
    await page.goto(address);
    await expect(page.getByText('Start a conversation', { exact: true })).toBeVisible();
  }
});

test('somebody with many conversations is asked once how they like the app', async ({
  page,
  server,
}) => {
  // Holds up the first post, the dislike, so that the explanation is submitted while the server
  // does not know yet what it belongs to.
  server.rules.push({ method: 'POST', path: '*/feedbacks', delay: 1500, times: 1 });
  await signIn(page, 'Kit Larsen'); // whose chats are the first screen
  await page.getByTestId('review-dislike').click();
  // Written before the server has heard of the opinion that it explains.
  await page.getByLabel('How can we do better?').fill('More cats');
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByLabel('How can we do better?')).toBeHidden();
  // Read at once, without a poll, so the closing of the form has to mean that opinion and text are
  // stored, and in one entry.
  expect(Object.values(server.state.feedbacks)).toMatchObject([
    { is_liked: false, content: 'More cats' },
  ]);

  await page.reload();
  // Waits for the list first: on a page still loading, the check below would pass for nothing.
  await expect(page.getByRole('button', { name: /^Maren Voss/ })).toBeVisible();
  await expect(page.getByTestId('review-dislike')).toBeHidden();
});
