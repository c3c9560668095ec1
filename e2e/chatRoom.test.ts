/*
 * Puts the chat room through sending, streaming and scrolling in a browser. A message goes out as
 * a post and its reply comes over a separate stream, so the tests disturb the two apart from each
 * other with `server.rules` and count the requests to see that nothing was sent twice. Leaving the
 * room, losing the network or losing the sign-in must not lose the reply. The last tests measure
 * the list itself: whether it keeps its place, and which rows are drawn again.
 */
import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import { watchFrames } from '../scripts/bench/watchFrames';
import { expireAccessTokens } from '../server/tokens';
import { expect, settled, signIn, startConversation, test } from './fixtures';
import {
  addMessages,
  composer,
  expectReply,
  messagePosts,
  openRoom,
  REPLY,
  say,
  sendButton,
  shown,
} from './room';

test('a first reply is sent with a tap and answered; a reload sends nothing', async ({
  page,
  server,
}) => {
  await openRoom(page);
  // `all()` does not wait but takes what is there now. With no suggestion the click is skipped,
  // and no reply would come below.
  const [suggested] = await page.getByTestId('chat-first-message').all();
  await suggested?.click();
  await expect(page.getByText('You can reply like this')).toBeHidden();
  await expectReply(page, server);

  await page.reload();
  await expectReply(page, server);
  expect(messagePosts(server)).toHaveLength(1);
});

test('after the hints of the first visit, the action button sets its marks around the cursor', async ({
  page,
}) => {
  await openRoom(page, '0');
  const hint = page.getByTestId('tooltip-dismiss-overlay');
  await expect(hint).toHaveAccessibleName('action or description');
  await hint.click();
  await expect(hint).toHaveAccessibleName('Get reply suggestion');
  await hint.click();
  await composer(page).fill('Hi');
  await page.getByRole('button', { name: 'action or description' }).click();
  // One more hint comes up after the button is pressed and has to go before the composer is
  // checked.
  await hint.click();
  await expect(composer(page)).toHaveValue('Hi **');
  await expect(composer(page)).toBeFocused();
  // Typed at the cursor, unlike `fill`, which would replace the text: this shows that the cursor
  // stands between the two marks.
  await page.keyboard.type('waves');
  await expect(composer(page)).toHaveValue('Hi *waves*');
});

test('two quick taps on Send post the message once', async ({ page, server }) => {
  // Keeps the first post under way while the second tap arrives.
  server.rules.push({ method: 'POST', path: '*/messages', delay: 500 });
  await openRoom(page);
  await composer(page).fill('Hello there');
  await sendButton(page).dblclick();
  await expect(page.getByText('Hello there')).toBeVisible();
  await expect(composer(page)).toHaveValue('');
  await expectReply(page, server);
  expect(messagePosts(server)).toHaveLength(1);
});

test('a room that was left while its message was on the way finds it there', async ({
  page,
  server,
}) => {
  // Three seconds leave time to go out of the room and back in before the post is answered.
  server.rules.push({ method: 'POST', path: '*/messages', delay: 3000 });
  await openRoom(page);
  await say(page, 'Hello there');
  await page.getByTestId('chat-room-back-button').click();
  await page.getByRole('button', { name: /ago/ }).click();
  await expect(shown(page, 'Hello there')).toBeVisible();
  await expectReply(page, server);
  expect(messagePosts(server)).toHaveLength(1);
});

test('a message that cannot be paid for goes back to the composer', async ({ page, server }) => {
  // 402 means that payment is required. It comes once, so the same text, put back by the app and
  // not typed again, goes through on the second tap.
  server.rules.push({ method: 'POST', path: '*/messages', status: 402, times: 1 });
  await openRoom(page);
  await say(page, 'Hello there');
  await expect(page.getByText('You need more keps')).toBeVisible();
  await expect(composer(page)).toHaveValue('Hello there');
  await composer(page).click();
  await sendButton(page).click();
  await expectReply(page, server);
});

test('a message whose answer is lost is neither sent twice nor lost', async ({ page, server }) => {
  // The answer breaks off after the server has taken the message. The app cannot tell this from a
  // failed post, so it has to find the message on the server and not post it again.
  server.rules.push({ method: 'POST', path: '*/messages', cut: 5, times: 1 });
  await openRoom(page);
  await say(page, 'Hello there');
  await expectReply(page, server);
  await expect(page.getByText('Hello there')).toHaveCount(1);
  await expect(composer(page)).toHaveValue('');
  expect(messagePosts(server)).toHaveLength(1);
});

test.describe('a reply comes whole and once when its stream', () => {
  // Faults that would keep a reply from ever coming are limited by `times`; the split and the slow
  // one only change how it arrives. `REPLY` holds a dash that takes three bytes in UTF-8, so a
  // split at every byte also cuts through a character, and the reader has to put it together
  // again.
  const faults = {
    'is cut off': { cut: 700, times: 1 },
    'is refused at first': { status: 503, times: 2 },
    'is split at every byte': { reply: { text: REPLY, split: 1 } },
    'is slow': { delay: 3000, reply: { text: REPLY, pace: 50 } },
    'ends without a word': { status: 200, times: 1 },
    'reports an error': { reply: { error: 'TIMEOUT' }, times: 1 },
  };
  for (const [name, fault] of Object.entries(faults)) {
    test(name, async ({ page, server }) => {
      server.rules.push({ path: '*/stream', ...fault });
      await openRoom(page);
      await say(page, 'Hello there');
      await expectReply(page, server);
      // A second message shows that the fault has not left the room blocked.
      await say(page, 'And then?');
      await expect(composer(page)).toHaveValue('');
    });
  }
});

test('a reply that the server gives up on can be asked for again', async ({ page, server }) => {
  // Unlike the `TIMEOUT` above, which the app gets over by itself, this error ends the reply until
  // the user asks again.
  server.rules.push({ path: '*/stream', reply: { error: 'LLM_STREAM_ERROR' }, times: 1 });
  await openRoom(page);
  await say(page, 'Hello there');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expectReply(page, server);
});

test('a reply goes on after the room was left, and after the app lost the network', async ({
  page,
  context,
  server,
}) => {
  server.rules.push({ path: '*/stream', reply: { text: REPLY, pace: 60 } });
  const conversationId = await openRoom(page);
  await say(page, 'Hello there');
  // The first words have to be there, so that the room is left in the middle of the reply.
  await expect(page.getByText('She turns')).toBeVisible();
  await page.getByTestId('chat-room-back-button').click();
  await expect(composer(page)).toBeHidden();
  await page.getByRole('button', { name: /ago/ }).click();
  await expect(page).toHaveURL(new RegExp(conversationId));
  await context.setOffline(true);
  // The reply is still running during these two seconds, so the app has to catch up on what it
  // missed.
  await page.waitForTimeout(2000);
  await context.setOffline(false);
  await expectReply(page, server);
  expect(messagePosts(server)).toHaveLength(1);
});

test('a conversation goes on after its token has expired, and after a new sign-in', async ({
  page,
  server,
}) => {
  server.rules.push({ path: '*/stream', reply: { text: REPLY, pace: 60 } });
  // The same object that the server uses, so deleting from it below takes effect there.
  const { tokens } = server.state;
  await openRoom(page);
  await say(page, 'Hello there');
  await expect(page.getByText('She turns')).toBeVisible();
  // Happens in mid-reply; the app has to carry on without asking the user to sign in.
  expireAccessTokens(server.state);
  await expectReply(page, server);

  await page.getByRole('button', { name: 'Regenerate' }).click();
  await page.getByRole('button', { name: 'Regenerate', exact: true }).last().click();
  await expect(page.getByText('She turns')).toBeVisible();
  // With no token left there is nothing to renew the session with, so this time the sign-in screen
  // has to come.
  for (const id of Object.keys(tokens)) delete tokens[id];
  await page.getByTestId('chat-room-back-button').click();
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  await page.getByRole('button', { name: LOCAL_ACCOUNTS[0].name }).click();
  await page.getByTestId('tab-chat').click();
  await page.getByRole('button', { name: /ago/ }).click();
  await expectReply(page, server);
});

test('replies in two rooms are read side by side', async ({ page, server }) => {
  // Slow enough for the first reply to be still running when the second room is opened.
  server.rules.push({ path: '*/stream', reply: { text: REPLY, pace: 80 } });
  await signIn(page);
  const names = { 'maren-voss': /^Maren Voss/, 'lucien-marrow': /^Lucien Marrow/ };
  for (const id of Object.keys(names)) await startConversation(page, id);
  await page.goto('/chat');
  for (const name of Object.values(names)) {
    await page.getByRole('button', { name }).click();
    await say(page, 'Hello there');
    await expect(shown(page, 'She turns')).toBeVisible();
    await page.getByTestId('chat-room-back-button').click();
  }
  for (const name of Object.values(names)) {
    await page.getByRole('button', { name }).click();
    await expect(page.getByRole('button', { name: 'Regenerate' })).toBeVisible();
    await expect(page.getByText('The lamp goes out.', { exact: true })).toHaveCount(1);
    await page.getByTestId('chat-room-back-button').click();
  }
  // One stream for each room: coming back to a room must not open another.
  expect(server.requests.filter(({ path }) => path.endsWith('/stream'))).toHaveLength(2);
});

test('the list opens at the newest message and keeps its place while others come', async ({
  page,
  server,
}) => {
  server.rules.push({ path: '*/stream', reply: { text: REPLY.repeat(5), pace: 20 } });
  const conversation_id = await openRoom(page);
  // Rows get uneven heights, so a wrongly guessed height would show as a jump: message 1 repeats
  // its text 8 times, message 2 15 times, message 3 twice.
  addMessages(server, 101, (seq) => `Message ${seq}. `.repeat(1 + ((seq * 7) % 20)));
  const bottom = async (text: string) => {
    const box = await page.getByText(text).boundingBox();
    return box ? Math.round(box.y + box.height) : undefined;
  };

  await page.goto(`/chat-room?conversationId=${conversation_id}`);
  const newest = page.getByText('Message 101.');
  await expect(newest).toBeInViewport();

  await say(page, 'Hello there');
  await expect(page.getByText('She turns — slowly.').first()).toBeVisible();
  await page.mouse.move(200, 400);
  // Only requests for older messages carry a cursor.
  const olderPages = () => server.requests.filter(({ query }) => 'cursor' in query).length;
  // Scrolls on until an older page has been asked for. It has to be exactly one, as a second would
  // never let this pass.
  await expect(async () => {
    await page.mouse.wheel(0, -800);
    expect(olderPages()).toBe(1);
  }).toPass();

  const seen = page.getByText(/^Message 8\d\./).first();
  // Eleven characters are just "Message 85." or the like. The text pins down one row, whereas
  // `seen` could later find a different one.
  const text = (await seen.innerText()).slice(0, 11);
  const before = await bottom(text);
  await page.waitForTimeout(2000); // more of the reply has come
  expect(await bottom(text)).toBe(before);
});

test('no other row is drawn again while a reply is sent for, streams and settles', async ({
  page,
  server,
}) => {
  server.rules.push({ path: '*/stream', reply: { text: REPLY, pace: 40 } });
  // Runs before the page's own scripts in documents loaded from now on, so it has to be registered
  // before the room is opened.
  await page.addInitScript(watchFrames);
  await openRoom(page);
  addMessages(server, 9, (seq) => `Message ${seq}.`);
  await page.reload();
  await expect(page.getByText('Message 9.')).toBeVisible();
  await settled(server);
  const drawn = () => page.evaluate(() => frameWatch.rows);
  // Proves that the watch records rows at all; otherwise a short list at the end would mean
  // nothing.
  expect(Object.keys(await drawn())).toContain('m5');

  // Taken before the new message is sent, so that neither it nor its reply counts among the rows
  // that should stay untouched.
  const older = Object.keys(server.state.messages);
  await page.evaluate(() => frameWatch.reset());
  await say(page, 'Hello there');
  await expectReply(page, server);
  await settled(server);
  const others = Object.keys(await drawn()).filter((id) => older.includes(id));
  expect(others).toEqual(['m9']); // it is no longer the last one
});
