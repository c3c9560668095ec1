/*
 * Follows the making of a character from one typed sentence to a chat with it, and the making of
 * personas up to the point where the points run out. `upload` supplies the picture that a
 * character cannot do without. A rule makes the server fail once on the way, and `server.state`
 * shows what was really stored.
 */
import type { Page } from '@playwright/test';

import { expect, passHints, signIn, test } from './fixtures';
import { sendButton } from './room';

const PICTURE = 'server/media/chats/maren-voss/1.webp';

async function upload(page: Page) {
  // The wait starts before the clicks and is awaited after them: begun later it could miss the
  // event, awaited here it would block the clicks.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Upload image' }).click();
  await page.getByText('Upload image').click();
  await (await chooser).setFiles(PICTURE);
}

test('a sentence becomes a character, though the first try fails, and answers in its own way', async ({
  page,
  server,
}) => {
  test.setTimeout(60_000);
  await signIn(page);
  await passHints(page);
  await page.goto('/my');
  await page.getByTestId('tab-new').click();
  await page.getByTestId('new-chat-single-card').click();
  await page.getByTestId('tooltip-dismiss-overlay').click();
  await page.getByRole('button', { name: 'Generate with AI' }).click();
  await page
    .getByTestId('character-generate-prompt-input')
    .fill('A grumpy beekeeper called Ada Moss');
  await page.getByTestId('character-generate-submit-button').click();

  const name = page.getByRole('textbox', { name: 'Name' });
  await expect(name).toHaveValue('Ada Moss');
  const submit = page.getByTestId('character-submit-button');
  await submit.click();
  await expect(page.getByText('A profile image is required.')).toBeVisible();
  await upload(page);
  await expect(page.getByText('A profile image is required.')).toBeHidden();

  // The chat's id is part of this path, so the chat is already there when its character fails.
  server.rules.push({
    method: 'POST',
    path: '/api/user/chats/*/characters',
    status: 500,
    times: 1,
  });
  await submit.click();
  await expect(page.getByText(/500/)).toBeInViewport();
  // The name changes between the two tries, so the second has to send the form as it is now, for
  // the chat as well as the character.
  await name.fill('Ida Moss');
  await submit.click();
  await expect(page).toHaveURL(/world-detail/);
  const own = () =>
    Object.values(server.state.chats).filter(({ user_id }) => user_id === 'user-robin');
  // The arrays must match in length, so a second chat made by the second try would fail here.
  expect(own()).toMatchObject([{ name: 'Ida Moss', characters: [{ name: 'Ida Moss' }] }]);

  await page.goBack();
  // Back on the form, the stored character is edited; the form does not offer to make another.
  await expect(page.getByText('Update', { exact: true })).toBeVisible();
  await expect(name).toHaveValue('Ida Moss');
  await page.goForward();

  await page.getByRole('button', { name: 'Continue to chat setup' }).click();
  await page.getByRole('button', { name: 'Create chat' }).last().click();
  await page.getByRole('button', { name: 'Publish' }).click();
  await page.getByRole('button', { name: 'Start a chat' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page).toHaveURL(/chat-room\?/);
  await page.getByPlaceholder(/^Talk to/).fill('What do you do for a living?');
  await sendButton(page).click();
  // The answer draws on the sentence typed at the start, which made her a beekeeper.
  await expect(page.getByText(/^Beekeeper/)).toBeVisible();
});

test('a persona is made for nothing, and the next slot has its price', async ({ page, server }) => {
  await signIn(page);
  await page.goto('/persona-list');
  await page.getByRole('button', { name: /^Add slot/ }).click();
  await page.getByRole('textbox', { name: 'Name' }).fill('Nurse Robin');
  await page.getByRole('textbox', { name: 'Description' }).fill('Works nights.');
  await page.getByRole('button', { name: /^Create persona/ }).click();
  await expect(page.getByText('Works nights.')).toBeVisible();

  await page.getByRole('button', { name: /^Add slot/ }).click();
  await page.getByRole('textbox', { name: 'Name' }).fill('Diver');
  await page.getByRole('textbox', { name: 'Description' }).fill('Deep.');
  // The first slot cost nothing; the button of this one carries its price.
  await page.getByRole('button', { name: /2,953/ }).click();
  await expect(page.getByText('You need more keps')).toBeVisible();
  // One persona came with the account and "Nurse Robin" is the other: "Diver" was not stored.
  expect(
    Object.values(server.state.personas).filter(({ user_id }) => user_id === 'user-robin'),
  ).toHaveLength(2);
});
