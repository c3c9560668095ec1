/*
 * Checks that support opens from the menu, from a link into the running app, and from a link that
 * starts it.
 */
import { expect, passHints, signIn, test } from './fixtures';

test('support opens from the menu and from a link, and knows who asks', async ({ page }) => {
  await signIn(page);
  await passHints(page);
  await page.goto('/more');
  const support = page.getByRole('dialog', { name: 'Support' });
  await page.getByRole('button', { name: 'Help Center' }).click();
  await expect(support).toContainText('Robin');
  await support.getByRole('button', { name: 'Close support' }).click();

  await page.evaluate(() =>
    globalThis.localPlatform?.emit('links', 'open', 'vantrelapp://help?id=refunds'),
  );
  await expect(support).toContainText('refunds');

  // The encoded parameter carries the same kind of link, but here the page loads with it.
  await page.goto('/?link=vantrelapp%3A%2F%2Fhelp%3Fid%3Dlost-keps');
  await expect(support).toContainText('lost-keps');
});
