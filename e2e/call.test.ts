/*
 * Plays midnight calls through in a browser, from the free first call to the paid one, and checks
 * hanging up, the opening hours and the app with calls left out. `openRoom` signs in, replaces the
 * speech files with silence and opens a chat whose query switches calls on and sets the clock.
 * `say` then takes one turn of a call by pressing and holding the screen. The results are read
 * from the page and from `server.state.midnight_calls`.
 */
import type { Page } from '@playwright/test';

import { expect, signIn, startConversation, test } from './fixtures';

/** Two and a half seconds of silence, so that nobody waits for a whole speech. */
function silence(): Buffer {
  // 80,000 bytes at 32,000 bytes a second last 2.5 seconds. `Buffer.alloc` fills them with zeros,
  // which is silence in 16-bit PCM.
  const samples = Buffer.alloc(80_000);
  const header = Buffer.alloc(44);
  header.write('RIFF', 0);
  // The RIFF size leaves out its own first eight bytes: 44 - 8 + 80,000 = 80,036.
  header.writeUInt32LE(36 + samples.length, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(16_000, 24);
  // Bytes per second have to agree with the fields around them: 16,000 samples of 2 bytes on one
  // channel make 32,000.
  header.writeUInt32LE(32_000, 28);
  header.writeUInt16LE(2, 32);
  header.writeUInt16LE(16, 34);
  header.write('data', 36);
  header.writeUInt32LE(samples.length, 40);
  return Buffer.concat([header, samples]);
}

const callButton = (page: Page) =>
  page.getByRole('button', { name: 'Midnight call', exact: true }).filter({ visible: true });

async function openRoom(page: Page, query: string) {
  await signIn(page);
  // Set before the room is opened, so that no speech of the call is fetched for real.
  await page.route('**/*.wav', (route) =>
    route.fulfill({ contentType: 'audio/wav', body: silence() }),
  );
  const id = await startConversation(page, 'maren-voss');
  await page.goto(`/chat-room?conversationId=${id}&${query}`);
  await expect(page.getByText('You can reply like this')).toBeVisible();
}

/** Holds for so many milliseconds; a browser without a microphone takes what was typed before. */
async function say(page: Page, words: string, ms: number) {
  // The press has to wait for the user's turn, which comes after the other side has spoken.
  await expect(page.getByText('Hold anywhere to speak')).toBeVisible({ timeout: 15_000 });
  await page.getByLabel('What you say').fill(words);
  await page.getByTestId('call-surface').hover({ position: { x: 200, y: 600 } });
  await page.mouse.down();
  await page.waitForTimeout(ms);
  await page.mouse.up();
}

test('the first call is free, the next one is paid for by the second', async ({ page, server }) => {
  test.setTimeout(90_000);
  await openRoom(page, 'calls=on&clock=23:30');
  await page.getByRole('button', { name: 'Free for 1 minute' }).click();
  await expect(page.getByText('Your first call is')).toBeVisible({ timeout: 15_000 });
  // Accepting the free minute stores no call yet; one is there once the notice is confirmed and
  // something has been said.
  expect(server.state.midnight_calls).toEqual({});
  await page.getByRole('button', { name: 'Got it' }).click();
  await page.getByRole('switch', { name: 'See subtitles' }).click();
  await say(page, 'hello maren', 2000);
  await expect(page.getByTestId('call-subtitle')).not.toBeEmpty({ timeout: 15_000 });
  const [call] = Object.values(server.state.midnight_calls);
  expect(call?.turns).toMatchObject([{ heard: 'hello maren' }]);
  await page.getByTestId('call-header-back').click();
  await page.getByRole('button', { name: 'End now' }).click();

  await callButton(page).click();
  await expect(page.getByText('12m 45s')).toBeVisible();
  await page.getByRole('button', { name: 'Call now' }).click();
  await say(page, 'me again', 2300);
  await expect(page.getByText('Your voice sent')).toBeVisible();
  // Waits until the next turn, so that the answer has been played before the call is ended.
  await expect(page.getByText('Hold anywhere to speak')).toBeVisible({ timeout: 15_000 });
  await page.getByTestId('call-header-back').click();
  await page.getByRole('button', { name: 'End now' }).click();
  // What a call costs depends on how long it ran, so the test asks only that the balance has moved
  // from 1530.
  await expect(page.getByRole('button', { name: 'Shop' })).not.toHaveText('1530');
});

test('whoever leaves in mid-call has hung up', async ({ page, server }) => {
  test.setTimeout(60_000);
  await openRoom(page, 'calls=on&clock=23:30');
  await page.getByRole('button', { name: 'Free for 1 minute' }).click();
  await page.getByRole('button', { name: 'Got it' }).click({ timeout: 15_000 });
  await expect(page.getByText('Hold anywhere to speak')).toBeVisible({ timeout: 15_000 });
  // Goes back without the "End now" button. The server hears of it a little later, hence the poll
  // below.
  await page.goBack();
  await expect(callButton(page)).toBeVisible();
  await expect
    .poll(() => Object.values(server.state.midnight_calls).map(({ status }) => status))
    .toEqual(['terminated']);
});

test('outside the hours one is told when they begin, and that screen goes when they do', async ({
  page,
}) => {
  await openRoom(page, 'calls=on&clock=17:59');
  await expect(page.getByText(/^Midnight Call in 00h 0/)).toBeVisible();
  await callButton(page).click();
  await expect(page.getByText('available from 6PM to 2AM')).toBeVisible();
  // Moves the app's clock on without a reload, so the open screen itself has to notice that the
  // hours have begun.
  await page.evaluate(() => localPlatform?.emit('clock', 'set', '18:00'));
  await expect(page.getByText('Ready for Midnight Call')).toBeVisible();
});

test('without calls nothing tells of them', async ({ page, server }) => {
  await openRoom(page, 'clock=23:30');
  await expect(page.getByText(/midnight ?call/i)).toHaveCount(0);
  await expect(callButton(page)).toHaveCount(0);
  // A hidden button is not enough: the app must not even ask the server about calls.
  expect(server.requests.filter(({ path }) => path.includes('midnight'))).toEqual([]);
});
