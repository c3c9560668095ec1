/*
 * Tests the search tab: finding a character while typing, answers that arrive out of order, and
 * the scroll position after a visit to a card. All start in openSearch, which waits for a known
 * card so that nothing is typed or scrolled before the first results are there.
 */
import type { Page } from '@playwright/test';

import { expect, signIn, test } from './fixtures';

async function openSearch(page: Page, name?: string) {
  await signIn(page, name);
  await page.getByTestId('tab-search').click();
  await expect(page.getByText('Lucien Marrow').first()).toBeVisible();
}

const card = (page: Page, name: string) => page.getByTestId('chat-grid').getByText(name).first();

test('whoever types finds a character', async ({ page }) => {
  await openSearch(page);
  const field = page.getByRole('searchbox');
  await field.click();
  await page.getByText('Top creators').waitFor();
  await field.fill('lighthouse');
  // Enter is never pressed here, so typing alone must bring the result.
  await expect(card(page, 'Maren Voss')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Top' })).toHaveAttribute('aria-selected', 'true');
});

test('a late answer never replaces a newer one', async ({ page }) => {
  await openSearch(page);
  // Only the first search is held back, for three seconds; the second is answered normally and so
  // overtakes it.
  const slow = { method: 'GET', path: '/api/search/chats', delay: 3000, times: 1 };
  await page.request.post('/__local/rules', { data: slow });
  const field = page.getByRole('searchbox');
  await field.fill('lighthouse');
  await field.press('Enter');
  await field.fill('florist');
  await field.press('Enter');
  await expect(card(page, 'Lucien Marrow')).toBeVisible();
  // By now the slow answer has come in, so the checks after it would notice if it had replaced the
  // newer cards.
  await page.waitForTimeout(3000);
  await expect(card(page, 'Lucien Marrow')).toBeVisible();
  await expect(page.getByText('Maren Voss')).toBeHidden();
});

test('the cards keep their place behind a visit to one of them', async ({ page }) => {
  await openSearch(page);
  const grid = page.getByTestId('chat-grid').first();
  await grid.hover();
  // Twelve turns of 400 pixels ask for 4800, and the pauses let further cards load. More than 3000
  // must be reached, so that returning to the top could not pass for a kept position.
  for (let turns = 0; turns < 12; turns++) {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(100);
  }
  const offset = () => grid.evaluate((view) => view.scrollTop);
  const before = await offset();
  expect(before).toBeGreaterThan(3000);
  await page.mouse.click(120, 500);
  await page.waitForURL('**/world-detail**');
  await page.goBack();
  await expect(page.getByTestId('tab-search')).toBeVisible();
  await page.waitForTimeout(1000); // whatever comes late must not move them either
  expect(await offset()).toBe(before);
});
