import type { Page } from '@playwright/test';

import type { RunningServer } from '../server/start';
import { expect, signIn, startConversation } from './fixtures';

/** Holds characters of one to four bytes. */
export const REPLY =
  '*She turns — slowly.*\n\n"One, two, three ☕ 👩‍🚀 friends."\n\n*The lamp goes out.*';

export const composer = (page: Page) => page.getByPlaceholder(/^Talk to/);
/** Not what the chat tab, which stands behind the room, says about it. */
export const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true });
export const sendButton = (page: Page) => page.getByRole('button', { name: 'Send', exact: true });
export const messagePosts = ({ requests }: RunningServer) =>
  requests.filter(({ method, path }) => method === 'POST' && path.endsWith('/messages'));

/** The newest reply stands in the room whole and once, and may be followed by a message. */
export async function expectReply(page: Page, server: RunningServer) {
  await expect(page.getByRole('button', { name: 'Regenerate' })).toBeVisible({ timeout: 20_000 });
  const replies = Object.values(server.state.messages).filter(({ role }) => role === 'assistant');
  // The room sets narration and speech apart.
  const pieces = replies.at(-1)?.content.match(/\*[^*]+\*|"[^"]+"/g) ?? [];
  expect(pieces.length).toBeGreaterThan(1);
  for (const piece of pieces) {
    const times = pieces.filter((each) => each === piece).length;
    await expect(page.getByText(piece.slice(1, -1), { exact: true })).toHaveCount(times);
  }
}

/** A new conversation, opened past the hints of a first visit. */
export async function openRoom(page: Page, hints = '2') {
  await signIn(page);
  const id = await startConversation(page, 'maren-voss');
  await page.evaluate((step) => localStorage.setItem('tutorialTooltip', step), hints);
  await page.goto(`/chat-room?conversationId=${id}`);
  await expect(page.getByText('You can reply like this')).toBeVisible();
  return id;
}

/** Messages behind the first one, as if they had been exchanged before. */
export function addMessages(
  { state }: RunningServer,
  count: number,
  textOf: (seq: number) => string,
) {
  const [first] = Object.values(state.messages);
  if (!first) throw new Error('The conversation has no first message');
  for (let seq = 2; seq <= count; seq++) {
    const role = seq % 2 === 0 ? 'user' : 'assistant';
    state.messages[`m${seq}`] = { ...first, id: `m${seq}`, seq, role, content: textOf(seq) };
  }
}

export async function say(page: Page, text: string) {
  await composer(page).fill(text);
  await sendButton(page).click();
}
