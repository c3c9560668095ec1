/*
 * Follows stories from both sides: a writer who makes one out of a conversation, and a reader who
 * likes and buys one. The tests work through the page, then compare with `server.state` what was
 * stored and count in `server.requests` how often it was sent. Both use double clicks on the
 * decisive button, since publishing and paying must happen once.
 */
import { expect, passHints, settled, signIn, test } from './fixtures';

test('a run of a conversation becomes a story, and is renamed and deleted', async ({
  page,
  server,
}) => {
  await signIn(page, 'Kit Larsen');
  await passHints(page);
  await page.goto('/chat-room?conversationId=kit-maren-voss');
  await page.getByRole('button', { name: 'Create story' }).click();
  await page.getByTestId('chat-publish-story-option').click();
  await page.getByTestId('create-story-intro-start-button').click();

  const message = (index: number) => page.getByTestId(`create-story-message-${index}`);
  await message(1).click();
  const goOn = page.getByTestId('create-story-continue-button');
  // Only message 1 is chosen so far, which is below the minimum of 20, so going on is refused.
  await goOn.click();
  await expect(page.getByText('Please select at least 20 messages')).toBeVisible();
  await page.waitForTimeout(1000); // the first choice moves to the middle
  // Wheel events go to whatever lies under the mouse, so it must be over the list first.
  await page.mouse.move(200, 400);
  // Each round scrolls a bit and looks briefly; the short timeout makes a miss lead to the next
  // scroll instead of a long wait.
  await expect(async () => {
    await page.mouse.wheel(0, -250);
    await expect(message(22)).toBeInViewport({ timeout: 300 });
  }).toPass();
  // The second tap closes the range: messages 1 to 22, both included, make 22.
  await message(22).click();
  await expect(page.getByTestId('create-story-selected-count-22')).toBeVisible();
  await goOn.click();

  const publish = page.getByTestId('story-publish-submit-button');
  await page.getByTestId('story-publish-title-input').fill('  Good night, Doctor Lund ');
  // A title alone is not enough; a highlight has to be chosen before publishing is possible.
  await expect(publish).toBeDisabled();
  await page.getByRole('radio', { name: /That’s one name off the list/ }).click();
  await publish.dblclick();
  await page.getByTestId('story-published-view-now-button').click();
  await expect(page.getByRole('heading', { name: 'Good night, Doctor Lund' })).toBeVisible();
  // New entries are added at the end, so the last one is the story just published.
  const story = Object.values(server.state.stories).at(-1);
  expect(story?.messages).toHaveLength(22);
  // The double click on the publish button must have led to a single request.
  const posts = server.requests.filter(
    ({ method, path }) => method === 'POST' && path.endsWith('/stories'),
  );
  expect(posts).toHaveLength(1);

  const menu = page.getByTestId('story-view-more-button');
  await menu.click();
  await page.getByRole('button', { name: 'Edit story' }).click();
  const save = page.getByRole('button', { name: 'Finish editing' });
  await expect(save).toBeEnabled(); // it has found the old highlight
  await page.getByTestId('story-publish-title-input').fill('Two short, one long');
  await save.click();
  await expect(page.getByRole('heading', { name: 'Two short, one long' })).toBeVisible();

  await menu.click();
  await page.getByRole('button', { name: 'Delete story' }).click();
  // The menu entry and the confirming button share a name, and `last` takes the one that comes
  // later in the dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Delete story' }).last().click();
  await expect(page.getByPlaceholder(/^Talk to/)).toBeVisible();
  expect(server.state.stories[story?.id ?? '']).toBeUndefined();
});

test('a reader likes a story, pays once for its end, and reads it', async ({ page, server }) => {
  await signIn(page, 'Kit Larsen');
  await page.goto('/search-tab?tab=story');
  await page.getByRole('button', { name: /^Version four, with the melon/ }).click();
  await page.getByTestId('story-view-more-button').click();
  await page.getByRole('button', { name: 'Like this story' }).last().click();
  await settled(server);
  expect(Object.values(server.state.story_favorites).at(-1)?.target_id).toBe(
    'version-four-with-the-melon',
  );

  // `done` needs a short timeout of its own, or the first round would use up the time meant for
  // scrolling.
  const scrollUntil = async (done: () => Promise<void>) => {
    await page.mouse.move(200, 400);
    await expect(async () => {
      await page.mouse.wheel(0, 600);
      await done();
    }).toPass();
  };
  const notNow = page.getByRole('button', { name: 'Not now' });
  await scrollUntil(() => expect(notNow).toBeVisible({ timeout: 300 }));
  // This offer comes up on the way down and has to be declined before the scrolling goes on to the
  // locked part.
  await notNow.click();
  const unlock = page.getByTestId('story-unlock-button');
  await scrollUntil(() => expect(unlock).toBeVisible({ timeout: 300 }));

  // The answer gets lost, but the purchase was made.
  server.rules.push({ method: 'POST', path: '*/purchase', cut: 5, times: 1 });
  await unlock.click();
  await page.getByTestId('default-bottom-sheet-submit-button').dblclick();
  await scrollUntil(() =>
    expect(page.getByText(/^I had thought of troubling you on Saturday/)).toBeVisible({
      timeout: 300,
    }),
  );
  await expect(unlock).toBeHidden();
  // Neither the double click nor the lost answer may cause a second purchase request, yet the text
  // has to open.
  const purchases = server.requests.filter(({ path }) => path.endsWith('/purchase'));
  expect(purchases).toHaveLength(1);
});
