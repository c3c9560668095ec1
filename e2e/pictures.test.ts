/*
 * Checks that generated pictures survive leaving their form, and that past ones can be downloaded.
 * The first test sets the price and a misfire in the server's state while the app runs, so one
 * generation covers the paid start, the return to the form, the refused second try and the
 * selection. Its steps build on each other and can't be reordered.
 */
import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import { expect, passHints, signIn, test } from './fixtures';

test('a character’s picture is made from a description, also while its form is in front', async ({
  page,
  server,
}) => {
  // Pictures may take up to 40 seconds to appear, which needs more room than a usual test has.
  test.setTimeout(90_000);
  const generate = page.getByTestId('media-generate-submit-button');
  const result = (index: number) => page.getByTestId(`media-generate-result-${index}`);
  const openPictures = async () => {
    await page.getByRole('button', { name: 'Upload image' }).click();
    await page.getByText('Generate AI image').click();
  };
  await signIn(page);
  await passHints(page);
  await page.evaluate(() => localStorage.setItem('isGenerateTutorial', 'false'));
  await page.goto('/create-character');
  await openPictures();
  await generate.click();
  await expect(page.getByText('Please fill in all required fields')).toBeInViewport();

  // The price equals the whole balance of 1530, so the first generation can be paid for and
  // Regenerate must later fail for want of keps.
  server.state.config.media_generation_image_cost = 1530; // all that Robin has
  await page.getByTestId('media-generate-prompt-input').fill('A red-haired pilot, smiling');
  await page.getByTestId('media-generate-style-cinematic').click();
  await generate.click();
  await expect(page.getByRole('button', { name: 'Regenerate' })).toBeVisible();
  const [generation] = Object.values(server.state.media_generations);
  // Only the fourth picture gets a misfire, and the loop below still expects all four to arrive.
  generation?.items.forEach((item, index) => (item.misfires = index === 3 ? 1 : 0));

  await page.goBack();
  await openPictures();
  for (const index of [0, 1, 2, 3]) await expect(result(index)).toBeVisible({ timeout: 40_000 });
  await page.getByRole('button', { name: 'Regenerate' }).click();
  await expect(page.getByText('You need more keps')).toBeVisible();
  await page.getByRole('button', { name: 'Not now' }).click();

  // Two pictures are picked to provoke the refusal. The second click on the first one then drops
  // it, so the fourth is what gets selected and must show up in the character form.
  await result(0).click();
  await result(3).click();
  await page.getByTestId('media-generate-select-button').click();
  await expect(page.getByText('You can only select one character image')).toBeInViewport();
  await result(0).click();
  await page.getByTestId('media-generate-select-button').click();
  await expect(page.locator(`img[src*="${generation?.items[3]?.id}"]`)).toBeVisible();
});

test('pictures of the past are saved as PNG files', async ({ page }) => {
  await signIn(page, LOCAL_ACCOUNTS[2].name);
  await page.goto('/media-generated-images');
  await page.getByRole('checkbox').first().click();
  // The listener has to be in place before the click, or a quick download would be over before
  // anyone waits for it.
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Save' }).click();
  // The new extension is added behind the old one, not put in its place.
  expect((await download).suggestedFilename()).toBe('marguerite.webp.png');
  await expect(page.getByText('Saved', { exact: true })).toBeVisible();
});
