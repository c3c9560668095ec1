import type { Page } from '@playwright/test';

import { expect, signIn, test } from './fixtures';

/** Starts a conversation as the app does, without going through its screens. */
async function startConversation(page: Page, chat_id: string) {
  const token = await page.evaluate(() => localStorage.getItem('accessToken'));
  const headers = { Authorization: `Bearer ${token}` };
  const personas = await (await page.request.get('/api/user/personas', { headers })).json();
  const answer = await page.request.post('/api/conversations', {
    headers,
    data: { chat_id, persona_id: personas.items[0].id, name: '' },
  });
  expect(answer.ok()).toBe(true);
}

test('the chats show their last words, newest first, and mark what is unread', async ({
  page,
  server,
}) => {
  await signIn(page);
  await page.getByTestId('tab-chat').click();
  await expect(page.getByText('There are characters waiting')).toBeVisible();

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
