/*
 * Tests what can be done with a message in a room: rewinding, correcting, rating and commenting on
 * it, and sharing a picture of the talk. openTalk fills a conversation with seven numbered
 * messages, and hold opens the menu of one of them. The tests then compare the page with the
 * server's requests and state, mostly after an answer was refused or lost.
 */
import { readFile } from 'node:fs/promises';

import type { Page } from '@playwright/test';

import { expect, settled, test } from './fixtures';
import { addMessages, composer, expectReply, openRoom, say } from './room';

async function openTalk(page: Page, server: Parameters<typeof addMessages>[0]) {
  // The room has to exist before messages can be put into the server's state. They are added
  // behind the page's back, so the room is loaded again, and settled keeps that loading apart from
  // the rules and counts of the test.
  const id = await openRoom(page);
  addMessages(server, 7, (seq) => `Message ${seq}.`);
  await page.goto(`/chat-room?conversationId=${id}`);
  await expect(page.getByText('Message 7.')).toBeVisible();
  await settled(server);
}

/**
 * The delay lies between pressing and letting go, which makes the click a long press.
 */
const hold = (page: Page, text: string) => page.getByText(text).click({ delay: 700 });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('the talk goes on from the message that it was taken back to', async ({ page, server }) => {
  await openTalk(page, server);
  await hold(page, 'Message 4.');
  await button(page, 'Rewind to here').click();
  await button(page, 'Next').click();
  // The double click must send a single request, which is counted below.
  await button(page, 'Rewind chat').dblclick();
  // The message itself is taken back, too, and returns to the field as a draft.
  await expect(composer(page)).toHaveValue('Message 4.');
  await expect(page.getByText('Message 5.')).toBeHidden();
  expect(server.requests.filter(({ path }) => path.endsWith('/rewind'))).toHaveLength(1);

  await hold(page, 'Message 3.'); // nothing stands behind it
  await expect(button(page, 'Edit')).toBeVisible();
  await expect(button(page, 'Rewind to here')).toBeHidden();
  await page.keyboard.press('Escape');
  await say(page, 'Something else.');
  await expectReply(page, server);
});

test('a correction changes one message, also when its answer gets lost', async ({
  page,
  server,
}) => {
  await openTalk(page, server);
  // The first correction loses its answer, yet the new text has to stand there once and the editor
  // has to close.
  server.rules.push({ method: 'PUT', path: '*/messages/*', cut: 5, times: 1 });
  await hold(page, 'Message 5.');
  await button(page, 'Edit').click();
  await page.keyboard.type(' And more.');
  await button(page, 'Done').click();
  await expect(page.getByText('Message 5. And more.', { exact: true })).toHaveCount(1);
  await expect(button(page, 'Done')).toBeHidden();
  await expect(page.getByText('Message 6.', { exact: true })).toBeVisible();

  server.rules.push({ method: 'PUT', path: '*/messages/*', status: 500, times: 1 });
  await hold(page, 'Message 6.');
  await button(page, 'Edit').click();
  await page.keyboard.type(' Again.');
  await button(page, 'Done').click();
  await settled(server);
  // After a refusal the editor stays open with the typed words, so nothing has to be written
  // again.
  await expect(page.getByRole('textbox', { name: 'Correct the message' })).toHaveValue(
    'Message 6. Again.',
  );
});

test('stars and words about a message stay only where the server has them', async ({
  page,
  server,
}) => {
  await openTalk(page, server);
  await hold(page, 'Message 5.');
  // The name matches as a part of each star's label, so the number of hits is the number of lit
  // stars: 3 for a score of three.
  const stars = page.getByRole('button', { name: 'How was this message?', pressed: true });
  server.rules.push({ method: 'POST', path: '*/score', status: 500, times: 1 });
  await button(page, 'How was this message? 4').click();
  // The refused score of 4 must not stay on the screen.
  await expect(stars).toHaveCount(0);
  await button(page, 'How was this message? 3').click();
  await expect(stars).toHaveCount(3);
  await expect.poll(() => server.state.messages.m5?.score).toBe(3);

  server.rules.push({ method: 'POST', path: '*/feedbacks', status: 500, times: 1 });
  await button(page, 'Tell us more').click();
  await button(page, 'Funny').click();
  await page.getByLabel('Leave a comment').fill('So true');
  await button(page, 'Submit').click();
  await expect(page.getByText('Thanks for your feedback')).toBeHidden();
  // The refused form keeps its words for the second Submit.
  await expect(page.getByLabel('Leave a comment')).toHaveValue('So true');
  await button(page, 'Submit').click();
  await expect(page.getByText('Thanks for your feedback')).toBeVisible();
  // The list must hold exactly one entry, so the refused try has left nothing behind.
  expect(Object.values(server.state.feedbacks)).toMatchObject([
    { content: 'So true', tags: ['Funny'], score: 3, conversation_message_id: 'm5' },
  ]);
});

test('a character that grows closer says so at once, and its heart beats', async ({
  page,
  server,
}) => {
  const id = await openRoom(page);
  const beats = () =>
    page.evaluate(() => localPlatform?.calls.filter(({ call }) => call === 'success').length);
  const conversation = server.state.conversations[id];
  // The rate is raised beforehand so that one friendly message is enough for the next level.
  if (conversation) conversation.affection.rate = 99;
  await say(page, 'Thank you, my dear. I like you very much.');
  const card = page.getByTestId('level-up-card');
  await expect(card).toContainText('Acquaintances');
  // The first call comes with the card and the second with the tap on it.
  expect(await beats()).toBe(1);
  await card.click();
  expect(await beats()).toBe(2);
});

test('a screenshot gives a picture of the room to share', async ({ page, server }) => {
  await openTalk(page, server);
  // Measured before the screenshot, while the room stands as the picture should show it.
  const bubble = await page.getByText('Message 6.').boundingBox();
  // The wait starts before the screenshot is announced, or a quick download could be missed.
  const download = page.waitForEvent('download');
  await page.evaluate(() => localPlatform?.emit('screenshots', 'taken'));
  const file = await download;
  expect(file.suggestedFilename()).toMatch(/^vantrel_screenshot_\d{8}_\d{6}\.png$/);
  await expect(page.getByTestId('watermark')).toBeHidden();

  const picture = (await readFile(await file.path())).toString('base64');
  const colour = await page.evaluate(
    async ({ data, x, y }) => {
      const image = new Image();
      image.src = `data:image/png;base64,${data}`;
      await image.decode();
      const canvas = new OffscreenCanvas(innerWidth, innerHeight);
      const context = canvas.getContext('2d');
      // The picture is scaled to the window's size, so positions measured in the page also fit on
      // the canvas.
      context?.drawImage(image, 0, 0, innerWidth, innerHeight);
      return [...(context?.getImageData(x, y, 1, 1).data ?? [])];
    },
    { data: picture, x: (bubble?.x ?? 0) - 6, y: (bubble?.y ?? 0) + 6 },
  );
  // The point lies 6 pixels left of the text's box and 6 below its top: a box at 40, 500 gives 34,
  // 506. The values are red, green, blue and full opacity.
  expect(colour).toEqual([0xe0, 0xe0, 0xe0, 255]);
});
