/*
 * Tries the chat room against slow lists, failing posts and changes made on another device. Rules
 * pushed to `server.rules` bend the test server's answers to matching requests, while edits of
 * `server.state` stand for the other device, since the open page hears nothing of them. The tests
 * then compare what the page shows with what the server received.
 */
import { removeMessage } from '../server/conversationStore';
import { expect, test } from './fixtures';
import {
  addMessages,
  composer,
  expectReply,
  messagePosts,
  openRoom,
  say,
  sendButton,
  shown,
} from './room';

test('a list that never comes holds up no message', async ({ page, server }) => {
  await openRoom(page);
  // Ten minutes outlast the test, so a list asked for from here on never arrives.
  server.rules.push({ method: 'GET', path: '*/messages', delay: 600_000 });
  await say(page, 'Hello there');
  await expectReply(page, server);
  await say(page, 'And then?');
  await expect(composer(page)).toHaveValue('');
  await expect.poll(() => messagePosts(server).length).toBe(2);
});

test('what is said in a room entered again shows at once, however slow its list is', async ({
  page,
  server,
}) => {
  await openRoom(page);
  await say(page, 'Hello there');
  await expectReply(page, server);
  await page.getByTestId('chat-room-back-button').click();
  // Added between leaving and entering again, so that it is the second visit whose list hangs.
  server.rules.push({ method: 'GET', path: '*/messages', delay: 600_000 });
  await page.getByRole('button', { name: /ago/ }).click();
  await say(page, 'And then?');
  await expect(shown(page, 'And then?')).toBeVisible();
});

test('a post that a gateway gave up too early is neither given back nor paid for twice', async ({
  page,
  server,
}) => {
  // The app gets its 504 after 300 ms, but the post itself takes 6000 ms: it is told of a failure
  // while the message is still on its way.
  const slow = { patience: 300, status: 504, delay: 6000 };
  server.rules.push({ method: 'POST', path: '*/messages', times: 1, ...slow });
  await openRoom(page);
  await say(page, 'Hello there');
  await page.waitForTimeout(600); // the gateway has answered
  await composer(page).fill('And then?');
  await sendButton(page).click();
  // The first message is not settled yet, so Send leaves the second text where it is.
  await expect(composer(page)).toHaveValue('And then?');
  await expectReply(page, server);
  await expect(page.getByText('Hello there')).toHaveCount(1);
  await expect(page.getByText('Something went wrong')).toBeHidden();
  // Counts what was charged, not what was posted: a repeated post is fine as long as it costs
  // nothing more.
  const payments = Object.values(server.state.points).filter(({ name }) => name === 'Message');
  expect(payments).toHaveLength(1);
});

test('after the newest message has gone on another device, the second try goes through', async ({
  page,
  server,
}) => {
  const id = await openRoom(page);
  addMessages(server, 5, (seq) => `Message ${seq}.`);
  await page.goto(`/chat-room?conversationId=${id}`);
  await expect(page.getByText('Message 5.')).toBeVisible();
  // The page still shows message 5 and takes it for the newest, which is why the first try fails.
  removeMessage(server.state, 'm5');
  await say(page, 'Hello there');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(composer(page)).toHaveValue('Hello there');
  await composer(page).click();
  await sendButton(page).click();
  await expectReply(page, server);
});

test('a conversation that was removed on another device leads to the chats', async ({
  page,
  server,
}) => {
  const id = await openRoom(page);
  delete server.state.conversations[id];
  await say(page, 'Hello there');
  await expect(page.getByText('The chat has been deleted')).toBeVisible();
  await expect(page).toHaveURL(/\/chat$/);
});

test('a message that is sent from above comes into view', async ({ page, server }) => {
  const id = await openRoom(page);
  // Twelve repeats make the rows tall enough for the list to scroll.
  addMessages(server, 21, (seq) => `Message ${seq}. `.repeat(12));
  await page.goto(`/chat-room?conversationId=${id}`);
  await expect(page.getByText('Message 21.')).toBeInViewport();
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, -700);
  // Without this check the last line could pass in a list that never moved.
  await expect(page.getByText('Message 21.')).not.toBeInViewport();
  await say(page, 'Hello there');
  await expect(page.getByText('Hello there')).toBeInViewport();
});
