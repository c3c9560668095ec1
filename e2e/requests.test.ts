/*
 * Guards how often the app asks its server, by remembering the length of server.requests before an
 * action and looking only at what was added after it. Each test first waits until earlier traffic
 * has settled, since a late request would otherwise be counted against the action. Polling then
 * ties each step to the request it should cause, and readsSince lists all GET reads at the end.
 */
import type { RunningServer } from '../server/start';
import { expect, passHints, settled, signIn, startConversation, test } from './fixtures';

/** What the app has read from its server since then. */
async function readsSince(server: RunningServer, start: number) {
  // Waits first, so that requests still on their way are part of the list.
  await settled(server);
  // Runs of 36 letters, digits, underscores or hyphens become "…", so paths with changing ids can
  // be compared: /api/v1/conversations/<id>/messages turns into /api/v1/conversations/…/messages.
  return server.requests
    .slice(start)
    .filter(({ method, path }) => method === 'GET' && path.startsWith('/api/'))
    .map(({ path }) => path.replace(/[\w-]{36}/g, '…'));
}

test('ten swipes ask only for the conversations with the ten characters', async ({
  page,
  server,
}) => {
  await signIn(page);
  await passHints(page);
  await page.goto('/explore');
  await expect(page.getByText('Lucien Marrow')).toBeVisible();
  await settled(server);

  const start = server.requests.length;
  const reads = () => server.requests.slice(start).filter(({ query }) => query.chat_ids).length;
  // The wheel acts on what lies under the pointer, so it has to stand over the feed first.
  await page.mouse.move(150, 300);
  for (let swipe = 1; swipe <= 10; swipe += 1) {
    await page.waitForTimeout(600); // the wheel turns one card at a time
    await page.mouse.wheel(0, 100);
    await expect.poll(reads).toBe(swipe);
  }
  expect(await readsSince(server, start)).toEqual(Array(10).fill('/api/conversations'));
});

test('an opened room and an answered message leave the loaded lists alone', async ({
  page,
  server,
}) => {
  await signIn(page);
  await startConversation(page, 'maren-voss');
  await page.goto('/chat');
  const row = page.getByRole('button', { name: /^Maren Voss/ });
  await expect(row).toBeVisible();
  await settled(server);

  const opening = server.requests.length;
  // Counts from the opening of the room on, which is why the answered message brings the number to
  // 2 and not to 1.
  const confirmations = () =>
    server.requests.slice(opening).filter(({ path }) => path.endsWith('/active-messages')).length;
  await row.click();
  await expect.poll(confirmations).toBe(1);
  expect(await readsSince(server, opening)).not.toContain('/api/conversations');

  const sending = server.requests.length;
  await page.getByPlaceholder(/^Talk to/).fill('Hello there');
  await page.getByRole('button', { name: 'Send', exact: true }).click();
  await expect.poll(confirmations, { timeout: 20_000 }).toBe(2);
  const reads = await readsSince(server, sending);
  // Repeats are removed and the order is fixed by sorting, so this checks only which paths were
  // read. The list of conversations must not be among them.
  expect([...new Set(reads)].sort()).toEqual([
    '/api/user/point',
    '/api/user/point-balances',
    '/api/v1/conversations/…/messages',
    '/api/v2/conversations/…/messages/…/stream',
  ]);
  // At most two reads each of the two balances and the messages, plus one stream, make 7.
  expect(reads.length).toBeLessThanOrEqual(7); // the balances twice, the messages perhaps too
});
