/*
 * Opens the app in a window 1280 pixels wide, where it has to run in an iframe of 412, and checks
 * that an address pushed inside the frame reaches the outer page.
 */
import { expect, test } from './fixtures';

test.describe('in a wide window', () => {
  test.use({ viewport: { width: 1280, height: 1000 }, isMobile: false });

  test('the app stands in a phone-sized frame and keeps the address', async ({ page }) => {
    await page.goto('/?_p=1');
    const phone = page.locator('iframe');
    await expect(phone).toHaveJSProperty('clientWidth', 412);
    await expect(phone.contentFrame().locator('#root')).not.toBeEmpty();
    await phone
      .contentFrame()
      .locator('#root')
      .evaluate(() => history.pushState(null, '', '/?moved'));
    await expect(page).toHaveURL(/\?moved$/);
  });
});
