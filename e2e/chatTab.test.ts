import { expect, signIn, startConversation, test } from './fixtures';

test('the chats show their last words, newest first, and mark what was not opened', async ({
  page,
  server,
}) => {
  await signIn(page);
  await expect(page.getByText('Start a conversation')).toBeVisible();

  await startConversation(page, 'maren-voss');
  await startConversation(page, 'lucien-marrow');
  const [message] = Object.values(server.state.messages);
  if (!message) throw new Error('The conversation has no first message');
  Object.assign(message, { content: '*waves*\n"Hello."  ', status: 'completed' });
  await page.reload();

  const rows = page.getByRole('button', { name: /ago/ });
  await expect(rows).toHaveText([/^Lucien Marrow/, /^Maren Voss.*waves"Hello\."$/]);
  await expect(rows.nth(0).getByTestId('unread-mark')).toBeHidden();
  await expect(rows.nth(1).getByTestId('unread-mark')).toBeVisible();

  await rows.nth(1).click();
  await expect(page.getByPlaceholder('Talk to Maren Voss')).toBeVisible();
  await page.getByTestId('chat-room-back-button').click();
  await expect(rows.nth(1).getByTestId('unread-mark')).toBeHidden();
});

test('a conversation is removed from its room, once, and is gone from the chats', async ({
  page,
  server,
}) => {
  await signIn(page);
  await startConversation(page, 'maren-voss');
  await page.reload();
  await page.getByRole('button', { name: /Maren Voss/ }).click();
  await page.getByRole('button', { name: 'More' }).click();
  const remove = page.getByRole('button', { name: 'Remove this conversation' });
  await remove.click();

  await page.getByPlaceholder('delete').fill('delete ');
  await remove.click();
  await expect(page.getByText("Please enter 'delete' to confirm.")).toBeVisible();
  await page.getByPlaceholder('delete').fill('Delete');
  await remove.dblclick();
  await expect(page.getByText('Start a conversation')).toBeVisible();
  expect(server.requests.filter(({ method }) => method === 'DELETE')).toHaveLength(1);
});
