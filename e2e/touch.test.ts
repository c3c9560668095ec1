/*
 * Covers what needs more than plain clicks: a state that may last only a moment, a finger that
 * drags, and a tap beside its target.
 */
import { expect, signIn, startConversation, test } from './fixtures';

test('whoever comes in sees the way to the first card, and no empty list', async ({ page }) => {
  // Installed before the page's own scripts run. The mark stays on the root element, so an empty
  // list that flashed up and vanished is still found at the end.
  await page.addInitScript(() => {
    new MutationObserver(() => {
      const hasEmptyList = document.body?.innerText.includes('Start a conversation');
      if (hasEmptyList) document.documentElement.dataset.emptyList = 'seen';
    }).observe(document, { childList: true, subtree: true });
  });
  await signIn(page);
  await expect(page.getByText('Lucien Marrow')).toBeVisible({ timeout: 20_000 });
  await expect(page.locator('html')).not.toHaveAttribute('data-empty-list', 'seen');
});

test('in a room a finger pulls the times into view and needs not hit an icon exactly', async ({
  page,
}) => {
  await signIn(page);
  const id = await startConversation(page, 'maren-voss');
  await page.goto('/chat');
  await page.goto(`/chat-room?conversationId=${id}&entryPoint=chat`);
  const time = page.getByText(/^\d\d:\d\d$/).first();
  await expect(time).toBeAttached();
  await expect(time).not.toBeInViewport();

  // A drag needs raw touch events, sent through the browser's debugging protocol. The finger goes
  // from 350 to 260, so 90 pixels to the left.
  const touch = await page.context().newCDPSession(page);
  const touchPoints = (x: number) => [{ x, y: 500 }];
  await touch.send('Input.dispatchTouchEvent', {
    type: 'touchStart',
    touchPoints: touchPoints(350),
  });
  for (const x of [335, 320, 300, 280, 260]) {
    await touch.send('Input.dispatchTouchEvent', {
      type: 'touchMove',
      touchPoints: touchPoints(x),
    });
  }
  // Checked before the finger is lifted, while the pull still holds.
  await expect(time).toBeInViewport();
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });

  const icon = await page.getByRole('button', { name: 'More', exact: true }).boundingBox();
  if (!icon) throw new Error('The header has no menu');
  // Eight pixels to the right of the icon's box and eight above it, so outside of it.
  await page.mouse.click(icon.x + icon.width + 8, icon.y - 8);
  await expect(page.getByRole('dialog', { name: 'More' })).toBeVisible();
});
