/*
 * Follows worlds through their editor: drafts that are saved on leaving, published worlds that
 * change only on publishing, and a new world up to its first talk. Edits go through the page by
 * `press` and `write`, while `server.state` shows what has really been saved. One-time entries in
 * `server.rules` delay or refuse the next save, so each must be pushed just before the step that
 * triggers it.
 */
import type { Page } from '@playwright/test';

import { expect, passHints, signIn, test } from './fixtures';

test.describe.configure({ timeout: 60_000 });

/**
 * A sheet may repeat a label of the page under it; `last` takes the one latest in the document.
 * `exact` counts only for names given as strings, a pattern matches as it is written.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();

/**
 * The patterns are anchored at the start only, because the button's name goes on with the current
 * value, as in "Chat title: Ward ten". Waiting for the dialog to go keeps the next step from
 * hitting a sheet that is still closing.
 */
async function write(page: Page, field: RegExp, text: string) {
  await press(page, field);
  await page.getByRole('dialog').getByRole('textbox').fill(text);
  await press(page, 'Done');
  await expect(page.getByRole('dialog')).toBeHidden();
}

test('a draft is saved however its editor is left, unless it is discarded', async ({
  page,
  server,
}) => {
  await signIn(page, 'Kit Larsen');
  await passHints(page);
  // A function, so that polling reads the state afresh each time.
  const name = () => server.state.chats['the-night-nurse']?.name;
  const openDraft = async (title: RegExp) => {
    await page.goto('/my');
    await page.getByText(title).click();
  };

  await openDraft(/^The night nurse/);
  await write(page, /^Chat title/, 'Ward nine');
  await page.goBack();
  await expect.poll(name).toBe('Ward nine');

  // Opened again while the last save is still on its way.
  await openDraft(/^Ward nine/);
  await write(page, /^Chat title/, 'Ward ten');
  // Holds only the next save back for 1.5 seconds. Meanwhile the list still says "Ward nine", but
  // the editor must open with "Ward ten".
  server.rules.push({ method: 'PATCH', path: '/api/user/chats/*', delay: 1500, times: 1 });
  await page.goBack();
  await page.getByText('Ward nine').click();
  await expect(page.getByRole('button', { name: /^Chat title: Ward ten/ })).toBeVisible();

  // The save fails; the words are still there.
  await write(page, /^Chat title/, 'Ward eleven');
  server.rules.push({ method: 'PATCH', path: '/api/user/chats/*', status: 500, times: 1 });
  await page.goBack();
  // The refused save left "Ward ten" on the server and in the list, while the editor still has
  // "Ward eleven".
  await page.getByText('Ward ten').click();
  await expect(page.getByRole('button', { name: /^Chat title: Ward eleven/ })).toBeVisible();
  expect(name()).toBe('Ward ten');
  // After a reload nothing is left in the page's memory, so the words must have been kept outside
  // of it.
  await page.reload();
  await expect(page.getByText('Ward eleven')).toBeVisible();

  // A page that is reloaded hears of no failure.
  await write(page, /^Chat title/, 'Ward twelve');
  server.rules.push({ method: 'PATCH', path: '/api/user/chats/*', status: 500, times: 1 });
  await page.reload();
  await expect(page.getByText('Ward twelve')).toBeVisible();

  await write(page, /^Chat title/, 'Ward thirteen');
  await press(page, 'Close');
  await press(page, 'Discard changes');
  await expect(page).toHaveURL(/chat$/);
  // "Ward twelve" was refused and "Ward thirteen" discarded, so neither may arrive. "Ward eleven"
  // did get through after its first save had failed.
  expect(name()).toBe('Ward eleven');
});

test('a published world changes only when it is published again, and a reload loses nothing', async ({
  page,
  server,
}) => {
  await signIn(page, 'Kit Larsen');
  await passHints(page);
  await page.goto('/edit-world-detail?chatId=plot-seven');
  await write(page, /^Chat title/, 'Plot Eight');
  await page.reload();
  await expect(page.getByText('Plot Eight')).toBeVisible();
  // The reloaded editor shows the edit, while the world that others see keeps its name.
  expect(server.state.chats['plot-seven']?.name).toBe('Plot Seven');
  await press(page, 'Close');
  // Closing without publishing has dropped the edit, so the editor starts from the published name
  // again.
  await page.goto('/edit-world-detail?chatId=plot-seven');
  await expect(page.getByText('Plot Seven')).toBeVisible();
});

test('a world is finished, published once, found by others, and talks', async ({
  page,
  server,
}) => {
  await signIn(page, 'Kit Larsen');
  await passHints(page);
  // The form of a character has a test of its own.
  const headers = {
    Authorization: `Bearer ${await page.evaluate(() => localStorage.getItem('accessToken'))}`,
  };
  // Uses the token of the signed-in page, so what it creates belongs to the same person.
  const send = async (method: string, path: string, data: object) =>
    (await page.request.fetch(`/api/user/chats${path}`, { method, headers, data })).json();
  const { id } = (await send('POST', '', { type: 'multi' })).item;
  const character_ids: string[] = [];
  for (const [name, picture] of [
    ['Ada', '/characters/plot-seven/marguerite.webp'],
    ['Bo', '/characters/plot-seven/tomasz.webp'],
  ]) {
    const profiles = [{ id: `${name}-1`, url: picture, source: 'character_media' }];
    const sheet = { name, gender: 'female', character_media: { profiles } };
    character_ids.push((await send('POST', `/${id}/characters`, sheet)).item.id);
  }
  // The characters are made first because the chat refers to them by the ids that the server gave
  // out.
  await send('PATCH', `/${id}`, { character_ids, type: 'multi' });

  await page.goto(`/edit-world-detail?chatId=${id}`);
  // Pressed too early on purpose: without a picture the editor has to refuse.
  await press(page, 'Create chat');
  await expect(page.getByText('Please add at least one profile image')).toBeVisible();
  await press(page, 'Edit');
  await page.getByTestId('world-media-main-selector').getByRole('button').click();
  // The same label is pressed before and after the choice: first to get to the characters, then to
  // confirm Bo.
  await press(page, 'Add character image');
  await page.getByRole('checkbox', { name: 'Bo' }).click();
  await press(page, 'Add character image');
  await press(page, 'Done');

  await write(page, /^Chat title/, 'Fogmouth');
  await write(page, /^Biography/, 'Two people and a lighthouse.');
  await write(page, /^Intro/, 'The last boat has gone.');
  await write(page, /^First message/, '*A lamp goes on.* "You’re late."');
  await press(page, 'Create chat');
  await page.getByRole('button', { name: 'Publish' }).dblclick();
  await expect.poll(() => server.state.chats[id]?.status).toBe('active');
  await expect(page).not.toHaveURL(/edit-world/);
  // The `PATCH` is the one sent above to link the characters, the `PUT` is the publishing. A
  // second `PUT` from the double click, or a save on leaving the editor, would show up here.
  const writes = server.requests.filter(({ method }) => method === 'PUT' || method === 'PATCH');
  expect(writes.map(({ method }) => method)).toEqual(['PATCH', 'PUT']);

  await page.goto('/search-tab?query=Fogmouth');
  await page.getByText('Two people and a lighthouse.').click();
  await press(page, 'Send message');
  await expect(page.getByText('A lamp goes on.').last()).toBeVisible();
});
