import { expect, signIn, startConversation, test } from './fixtures';

test('the chats show their last words, newest first, and mark what is unread', async ({
  page,
  server,
}) => {
  await signIn(page);
  await expect(page.getByText('Start a conversation')).toBeVisible();

  await startConversation(page, 'maren-voss');
  await startConversation(page, 'lucien-marrow');
  const [message] = Object.values(server.state.messages);
  if (!message) throw new Error('The conversation has no first message');
  Object.assign(message, { content: '*waves*\n"Hello."  ', status: 'inactive' });
  await page.reload();

  const rows = page.getByRole('button', { name: /ago/ });
  await expect(rows).toHaveText([/^Lucien Marrow/, /^Maren Voss.*waves"Hello\."$/]);
  await expect(rows.nth(0).getByTestId('unread-mark')).toBeHidden();
  await expect(rows.nth(1).getByTestId('unread-mark')).toBeVisible();
});
