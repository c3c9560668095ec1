/*
 * Checks that a language chosen in the menu is stored with the user on the server, and that Arabic
 * turns the layout round, either after a restart or at once in an Arabic browser.
 */
import { expect, signIn, test } from './fixtures';

test('a chosen language reaches the profile, and Arabic mirrors the app after a restart', async ({
  page,
  server,
}) => {
  await signIn(page);
  await page.goto('/more'); // a restart: the session comes from the device's store
  await page.getByRole('button', { name: /Language/ }).click();
  await page.getByRole('radio', { name: 'العربية' }).click();

  await expect(page.getByText('Please close and reopen the app')).toBeVisible();
  await expect.poll(() => Object.values(server.state.users)[0]?.language_code).toBe('ar');

  await page.goto('/more');
  const row = page.getByRole('button', { name: /العربية/ });
  const [outer, label] = [await row.boundingBox(), await row.getByText('اللغة').boundingBox()];
  // Positions count from the left edge, so in a row 380 pixels wide the mirrored label has to
  // start beyond 190. A missing label fails here too.
  expect(label?.x).toBeGreaterThan((outer?.width ?? 0) / 2);

  await page.goto('/shop');
  await expect(page.getByTestId('shop-balance-kep')).toBeVisible();
  const width = await page.evaluate(() => document.documentElement.scrollWidth);
  expect(width).toBe(page.viewportSize()?.width); // a wider page is shown smaller
});

test.describe('in an Arabic browser', () => {
  // Only the browser's locale speaks for Arabic here; nothing is chosen in the app.
  test.use({ locale: 'ar-SA' });

  test('the first start is mirrored already', async ({ page }) => {
    await page.goto('/');
    await expect(page.getByText('المتابعة مع Google')).toBeVisible();
    await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');
  });
});
