/*
 * Tests a bottom sheet by touch, keyboard and focus, with the language choice of the start page as
 * the example. Playwright's mouse can't drag like a finger, so pullDown sends raw touch events
 * through the DevTools protocol, which ties it to Chromium. The sheet must stand still before each
 * pull, because its position is measured once at the start.
 */
import type { Locator, Page } from '@playwright/test';

import { expect, test } from './fixtures';

async function pullDown(page: Page, sheet: Locator, distance: number) {
  // The bar is the first thing under the sheet's upper edge.
  const box = await sheet.locator('> :last-child').boundingBox();
  if (!box) throw new Error('The sheet is not on the screen');
  const [x, y] = [box.x + box.width / 2, box.y + 10];
  const touch = await page.context().newCDPSession(page);
  await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
  // Moves in four steps, so the sheet sees a drag and not one jump: a pull of 100 passes 25, 50,
  // 75 and 100 pixels below the start.
  for (const part of [0.25, 0.5, 0.75, 1]) {
    const touchPoints = [{ x, y: y + distance * part }];
    await touch.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints });
  }
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('a sheet follows the finger, springs back or goes, and gives the focus back', async ({
  page,
}) => {
  await page.goto('/');
  const opener = page.getByRole('button', { name: 'English' });
  const sheet = page.getByRole('dialog');

  await opener.click();
  const choice = sheet.getByRole('radio', { name: 'Deutsch' });
  await expect(choice).toBeInViewport();
  await expect(opener).toHaveCount(0); // out of reach behind the sheet

  await choice.hover(); // waits until the sheet stands still
  // The two pulls mark the limit from both sides: 100 pixels spring back, 101 close the sheet.
  await pullDown(page, sheet, 100);
  await expect(choice).toBeInViewport();
  await choice.hover();
  await pullDown(page, sheet, 101);
  await expect(sheet).toHaveCount(0);
  await expect(opener).toBeFocused();

  // Enter can reopen the sheet only because the focus is back on its opener.
  await page.keyboard.press('Enter');
  await expect(choice).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(sheet).toHaveCount(0);
});
