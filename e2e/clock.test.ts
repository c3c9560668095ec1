/*
 * Moves the time through the clock value in the address and checks both sides: the page's relative
 * labels and the shift that the server keeps. The value now brings the first label back.
 */
import { expect, signIn, startConversation, test } from './fixtures';

test('the address sets the time for the app and its server', async ({ page, server }) => {
  await signIn(page);
  await startConversation(page, 'maren-voss');
  await page.goto('/chat');
  await expect(page.getByText('a few seconds ago')).toBeVisible();

  const inThreeDays = new Date(Date.now() + 3 * 24 * 3_600_000).toISOString();
  await page.goto(`/chat?clock=${inThreeDays}`);
  await expect(page.getByText('3 days ago')).toBeVisible();
  await expect.poll(() => server.state.clock.shift_ms).toBeGreaterThan(0);
  await page.goto('/chat?clock=now');
  await expect(page.getByText('a few seconds ago')).toBeVisible();
});
