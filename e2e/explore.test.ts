/*
 * Exercises the explore feed with real touch, wheel, mouse and keyboard input: turning cards,
 * changing feeds, liking, starting a conversation and playing videos. Most tests enter through
 * openExplore, which skips the swipe hints, and then move with flick or turnWheel. Where a wrong
 * extra movement would come late, the test waits a fixed time before it looks again, since a check
 * that already holds would pass at once.
 */
import type { Page } from '@playwright/test';

import { expect, signIn, test } from './fixtures';

/** Shows the cards without the hints about swiping. */
async function openExplore(page: Page) {
  // The init script runs before the app's own scripts on each page load, so the hints are off from
  // the start.
  await page.addInitScript(() => localStorage.setItem('exploreOnboarding', '2'));
  await signIn(page);
  await expect(page).toHaveURL(/explore/);
}

/** A short, quick touch in the middle of the card. */
async function flick(page: Page, distance: number, axis: 'x' | 'y' = 'y') {
  // Playwright's touchscreen can only tap, so the swipe is sent as raw touch events through the
  // DevTools protocol, which needs Chromium.
  const touch = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', way?: number) => {
    // The point is made anew for each event, so the way counts from the start and does not add up.
    const point = { x: 150, y: 450 };
    point[axis] += way ?? 0;
    // The end of a touch must carry no points. Leaving out the way says so, while 0 is a real way
    // and keeps its point.
    const touchPoints = way === undefined ? [] : [point];
    return touch.send('Input.dispatchTouchEvent', { type, touchPoints });
  };
  await send('touchStart', 0);
  // With a distance of -120 the finger moves by -24, -48, -72, -96 and -120, from y 450 up to 330.
  for (let step = 1; step <= 5; step += 1) await send('touchMove', (distance * step) / 5);
  await send('touchEnd');
}

async function turnWheel(page: Page) {
  // The wheel acts on what lies under the mouse, so the mouse goes over the card first.
  await page.mouse.move(150, 300);
  await page.mouse.wheel(0, 100);
}

const start = (page: Page) => page.getByRole('button', { name: 'Start a Conversation' });

test('a new user learns both swipes, and each one shows the next card with its picture', async ({
  page,
  server,
}) => {
  await signIn(page);
  await page.getByRole('button', { name: /Swipe left/ }).click();
  // The second lesson has to come up after a reload as well.
  await page.reload();
  await page.getByRole('button', { name: /Swipe up/ }).click();
  await expect(page.getByRole('button', { name: /Swipe/ })).toBeHidden();

  await expect(page.getByText('Lucien Marrow')).toBeVisible();
  const picture = { path: '/media/chats/orla-seven/poster.webp', query: { w: '412', h: '867' } };
  const requests = async () => (await page.request.get('/__local/requests')).json();
  // The picture belongs to the next card and is asked for before the swipe, while Lucien Marrow is
  // still on the screen.
  await expect.poll(requests).toContainEqual(expect.objectContaining(picture));

  await flick(page, -120);
  await expect(page.getByText('ORLA-7')).toBeInViewport();
  await expect(page.getByText('Lucien Marrow')).not.toBeInViewport();
  // Swiping through the cards must not open a conversation by itself.
  expect(Object.keys(server.state.conversations)).toHaveLength(0);
});

test('the name over a film leads to the character', async ({ page }) => {
  await openExplore(page);
  await page.getByRole('link', { name: /Lucien Marrow/ }).click();
  await expect(page).toHaveURL(/world-detail\?chatId=lucien-marrow&from=explore/);
});

test('a swipe past the first feed stays in the app', async ({ page }) => {
  await openExplore(page);
  await page.goto('/explore');
  await expect(page.getByText('Lucien Marrow')).toBeVisible();
  await flick(page, 240, 'x');
  await page.waitForTimeout(600); // the browser would go back by now
  await expect(page).toHaveURL(/explore/);
});

/** How many swipes the app has told its analytics of. */
const swipes = (page: Page) =>
  page.evaluate(() => {
    const { calls } = (globalThis as unknown as { localPlatform: { calls: unknown[] } })
      .localPlatform;
    // The calls have no known shape, so each is searched as JSON text, and mixpanel has to stand
    // before the event's name.
    return calls.filter((call) => /mixpanel.*explore_character_swiped/.test(JSON.stringify(call)))
      .length;
  });

test('quick swipes each turn one card, also around the end of a feed', async ({ page }) => {
  await openExplore(page);
  await page.getByRole('tab', { name: '#GoodGhosts' }).click();
  const card = (name: string) => page.getByText(name, { exact: true }).first();
  await expect(card('Barnaby Crewe')).toBeInViewport();
  const before = await swipes(page);
  await flick(page, -120);
  await flick(page, -120);
  await flick(page, -120);
  // The feed alternates between two cards, so three swipes from Barnaby Crewe lead over Radio Hush
  // and Barnaby back to Radio Hush. One swipe also ends there, which is why the reported swipes
  // are counted as well.
  await expect(card('Radio Hush 88.8')).toBeInViewport({ ratio: 1 });
  await page.waitForTimeout(800); // whatever else moves would show by now
  await expect(card('Radio Hush 88.8')).toBeInViewport({ ratio: 1 });
  expect((await swipes(page)) - before).toBe(3);
});

test('a tap on another hashtag counts after a swipe past the edge', async ({ page }) => {
  await openExplore(page);
  const tabs = page.getByRole('tab');
  await flick(page, 240, 'x');
  // The tap follows the swipe without a pause, so the feed may still be springing back and must
  // not undo the choice.
  await tabs.nth(1).click();
  await page.waitForTimeout(800);
  await expect(tabs.nth(1)).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('button', { name: 'Start a Conversation' }).click();
  await expect(page).toHaveURL(/chat-room/);
});

test('mouse and arrow keys turn the cards, too', async ({ page }) => {
  await openExplore(page);
  await expect(page.getByText('Lucien Marrow')).toBeInViewport();
  await page.mouse.move(150, 500);
  await page.mouse.down();
  // The drag goes 200 pixels up and drifts 2 to the side, as a hand would.
  await page.mouse.move(152, 300, { steps: 5 });
  await page.mouse.up();
  await expect(page.getByText('ORLA-7')).toBeInViewport();
  // Letting go over the card must not count as a click that leads elsewhere.
  await expect(page).toHaveURL(/explore/);
  await page.keyboard.press('ArrowUp');
  await expect(page.getByText('Lucien Marrow')).toBeInViewport();
  await page.keyboard.press('ArrowRight');
  await expect(page.getByRole('tab').nth(1)).toHaveAttribute('aria-selected', 'true');
});

test('a feed that is through starts over', async ({ page }) => {
  await openExplore(page);
  await page.getByRole('tab', { name: '#GoodGhosts' }).click();
  // The names come twice, so the third entry shows that the feed has begun again.
  for (const name of ['Barnaby Crewe', 'Radio Hush 88.8', 'Barnaby Crewe', 'Radio Hush 88.8']) {
    await expect(page.getByText(name, { exact: true }).first()).toBeInViewport();
    await page.waitForTimeout(600); // the wheel turns one card at a time
    await turnWheel(page);
  }
});

test('a heart answers at once and goes back when the server refuses', async ({ page }) => {
  await openExplore(page);
  const heart = page.getByRole('button', { name: 'Like', exact: true });
  // The refusal comes after 700 ms and the pressed heart is expected within 500, so it has to show
  // before the answer. The rule holds once, which lets the second like through.
  const refusal = { method: 'POST', path: '/api/user/favorite-chats', status: 500, delay: 700 };
  await page.request.post('/__local/rules', { data: { ...refusal, times: 1 } });

  await heart.click();
  await expect(heart).toHaveAttribute('aria-pressed', 'true', { timeout: 500 });
  await expect(heart).toHaveAttribute('aria-pressed', 'false');

  await heart.click();
  await page.getByRole('button', { name: /^Likes/ }).click();
  await expect(page.getByRole('dialog').getByText('robinhale')).toBeVisible();
});

test('a card leads into a conversation, and later back into the same one', async ({
  page,
  server,
}) => {
  const card = page.getByText('ORLA-7');
  await openExplore(page);
  await expect(page.getByText('Lucien Marrow')).toBeVisible();
  await flick(page, -120);
  await expect(card).toBeInViewport();
  await page.waitForTimeout(1200); // the card comes to rest
  await start(page).click();
  await expect(page).toHaveURL(/chat-room\?/);
  // The empty default only satisfies the types; if no conversation existed, the last check of this
  // test would fail.
  const [id = ''] = Object.keys(server.state.conversations);

  await page.goBack();
  await expect(card).toBeInViewport();
  await start(page).click();
  await expect(page.getByText('Continue your chat?')).toBeVisible();
  await page.getByRole('button', { name: 'Continue', exact: true }).click();
  await expect(page).toHaveURL(new RegExp(`conversationId=${id}`));
  expect(Object.keys(server.state.conversations)).toEqual([id]);
});

test('one video plays at a time, with subtitles, and none behind another tab', async ({ page }) => {
  await openExplore(page);
  const videos = page.locator('video');
  // One entry per video element, so [true] says both that there is a single video and that it
  // plays.
  const isPlaying = () =>
    videos.evaluateAll((all: HTMLVideoElement[]) => all.map((v) => !v.paused));

  await expect(page.getByText('We open at dusk. I don’t do mornings.')).toBeVisible();
  await expect.poll(isPlaying).toEqual([true]);
  await page.getByRole('button', { name: 'Sound' }).click();
  await expect(videos).toHaveJSProperty('muted', true);

  await turnWheel(page);
  // The source is checked first, because the film of the card before would also count as playing.
  await expect(videos).toHaveAttribute('src', /orla-seven/);
  await expect.poll(isPlaying).toEqual([true]);

  await page.getByTestId('tab-chat').click();
  // The video elements have to be gone, not merely paused.
  await expect(videos).toHaveCount(0);
});
