/*
 * Drives the comment screens while rules on the test's server make a post fail or lose its answer.
 * The first test follows one comment and its reply through the thread, the counter on the card and
 * a separate screen. The second compares what was sent with what the server has stored.
 */
import { expect, signIn, test } from './fixtures';

test('a comment shows once, is answered in its thread, and every screen agrees on it', async ({
  page,
  server,
}) => {
  await page.addInitScript(() => localStorage.setItem('exploreOnboarding', '2'));
  await signIn(page);
  const press = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).first().click();
  const card = page.getByRole('button', { name: 'Comments', exact: true }).first();
  // Comments may exist already, so the count is read first: from 12, a comment and its reply must
  // lead to 14.
  const before = Number(await card.textContent());
  await card.click();

  const field = page.getByRole('textbox');
  const mine = page.getByText('Hello from Robin');
  await field.fill('Hello from Robin');
  // The rule is used up by the first post, so the second press of Send goes through with the text
  // still in the field.
  server.rules.push({ method: 'POST', path: '/api/chats/*/comments', status: 500, times: 1 });
  await press('Send');
  await expect(page.getByText('Failed to post comment')).toBeVisible();
  await expect(field).toHaveValue('Hello from Robin');
  await press('Send');
  await expect(field).toHaveValue('');
  await expect(mine).toHaveCount(1);

  await press('Reply: 0');
  await field.fill('Answering myself');
  await press('Send');
  await expect(page.getByText('Answering myself')).toHaveCount(1);
  await expect(page.getByRole('button', { name: 'Reply: 1' })).toBeVisible();
  await page.keyboard.press('Escape');
  // The heading shows that the first Escape has only left the thread; the second one then closes
  // the list.
  await expect(page.getByRole('heading', { name: 'Comments' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(card).toHaveText(String(before + 2));

  await page.goto('/chat-comments?chatId=lucien-marrow');
  await expect(mine).toBeVisible();
  await press('Reply: 1');
  await expect(page.getByText('Answering myself')).toBeVisible();
  const heart = page.getByRole('button', { name: /^Like: / });
  await expect(heart.first()).toHaveAttribute('aria-pressed', 'false');
  await heart.first().click();
  await expect(heart.first()).toHaveAttribute('aria-pressed', 'true');
  // The like was given inside the thread, and the list behind it has to show it too.
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Like: 1', pressed: true })).toBeVisible();
});

test('a comment whose answer gets lost is posted once, however late it arrives', async ({
  page,
  server,
}) => {
  await signIn(page);
  await page.goto('/chat-comments?chatId=maren-voss');
  const field = page.getByTestId('comment-input-field');
  const send = page.getByTestId('comment-input-send-button');
  // The page gets a 504 while the comment still reaches the server, after the given delay.
  const lose = (delay: number) => {
    const gateway = { times: 1, patience: 0, status: 504, delay };
    server.rules.push({ method: 'POST', path: '*/comments', ...gateway });
  };
  await expect(page.getByText('Pinned')).toBeVisible();

  lose(0);
  await field.fill('In the tunnel');
  await send.click();
  await expect(field).toHaveValue('');
  await expect(page.getByText('In the tunnel')).toHaveCount(1);

  lose(1500);
  await field.fill('Out of the tunnel');
  await send.click();
  await expect(page.getByText('Failed to post comment')).toBeVisible();
  await page.waitForTimeout(1500); // it has arrived
  await send.click();
  await expect(field).toHaveValue('');
  const texts = Object.values(server.state.comments).map(({ content }) => content);
  // One text for each of the two comments; a repeated send that was stored again would make three.
  expect(texts.filter((text) => text.includes('tunnel'))).toHaveLength(2);
});
