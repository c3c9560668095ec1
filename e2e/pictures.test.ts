import type { Page } from '@playwright/test';

import { expect, passHints, signIn, test } from './fixtures';

async function order(page: Page, prompt: string) {
  await page.getByTestId('media-generate-prompt-input').fill(prompt);
  await page.getByTestId('media-generate-style-cinematic').click();
  await page.getByTestId('media-generate-submit-button').click();
}

const result = (page: Page, index: number) => page.getByTestId(`media-generate-result-${index}`);

test('pictures are made from a description, also while the user looks elsewhere, and saved', async ({
  page,
  server,
}) => {
  test.setTimeout(90_000);
  const inTime = { timeout: 40_000 };
  await signIn(page);
  await passHints(page);
  await page.goto('/media-generate?entryPoint=character');
  const generate = page.getByTestId('media-generate-submit-button');
  await generate.click();
  await expect(page.getByText('Please fill in all required fields')).toBeInViewport();
  server.state.config.media_generation_image_cost = 1530; // all that Robin has
  await order(page, 'A red-haired pilot, smiling');
  await expect(page.getByRole('button', { name: 'Regenerate' })).toBeVisible();
  const [generation] = Object.values(server.state.media_generations);
  generation?.items.forEach((item, index) => (item.misfires = index === 3 ? 1 : 0));

  await page.getByRole('button', { name: '0 keps' }).click();
  await expect(page).toHaveURL(/shop/);
  await page.goBack();
  for (const index of [0, 1, 2, 3]) await expect(result(page, index)).toBeVisible(inTime);

  await page.getByRole('button', { name: 'Regenerate' }).click();
  await expect(page.getByText('You need more keps')).toBeVisible();
  await page.getByRole('button', { name: 'Not now' }).click();

  await result(page, 0).click();
  await result(page, 3).click();
  await page.getByTestId('media-generate-select-button').click();
  await expect(page.getByText('You can only select one character image')).toBeInViewport();

  await page.goto('/media-generated-images');
  await page.getByRole('checkbox').first().click();
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Save' }).click();
  expect((await download).suggestedFilename()).toBe(`${generation?.items[0]?.id}.png`);
  await expect(page.getByText('Saved', { exact: true })).toBeVisible();
});
