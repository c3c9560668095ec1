/*
 * Gives a user a conversation of 5000 messages, then measures memory around reading it back and
 * frame times while a long reply streams in. `prepare` writes the messages and the reply's text
 * into the server before a page opens; `measureChat` then drives the page, and `readBack` judges
 * its progress by the server's list of requests, not by what is on the screen.
 */
import type { Browser, CDPSession, Page } from '@playwright/test';

import type { ConversationMessage } from '@/chat/conversationRecords';

import { type Figures, frameFigures, SLOWDOWN } from './figures';
import { request, signedInContext, signIn } from './session';
import { watchFrames } from './watchFrames';

const MESSAGES = 5000;
const READ_BACK = 2000;
const REPLY_LENGTH = 3000;

const sentence = '*The lamp turns once more over the water, and the whole room holds its breath.*';
const speech = '"Stay until the fog lifts. I have tea, a radio, and eleven weeks of questions."';
const paragraphs = `${sentence}\n\n${speech}\n\n`;
const opening = 'She begins at the beginning.';
/**
 * Repeats far more than needed and cuts, so the reply has exactly 3000 characters whatever the
 * sentences' length.
 */
const longReply = `*${opening}*\n\n${paragraphs.repeat(REPLY_LENGTH)}`.slice(0, REPLY_LENGTH);

/**
 * Lengths vary with `seq`: 5000 % 3 is 2, so the newest reply holds three repeats and ends in
 * `(5000)`, the text that `measureChat` waits for. It is dated now, and each earlier message one
 * minute before the next.
 */
function message(conversation_id: string, seq: number): ConversationMessage {
  const isReply = seq % 2 === 0; // the newest one among them
  return {
    id: `bench-${seq}`,
    conversation_id,
    parent_message_id: `bench-${seq - 1}`,
    seq,
    role: isReply ? 'assistant' : 'user',
    type: 'conversation',
    status: 'active',
    content_type: 'text',
    content: isReply ? `${paragraphs.repeat(1 + (seq % 3))}*(${seq})*` : `*nods* And then?`,
    score: 0,
    created_at: new Date(Date.now() - (MESSAGES - seq) * 60_000).toISOString(),
  };
}

/** Puts a long conversation behind the user; answers its id. */
async function prepare(url: string, token: string): Promise<string> {
  const state = (await (await fetch(`${url}/__local/state`)).json()) as Record<
    string,
    Record<string, { id: string }>
  >;
  const [persona] = Object.values(state.personas ?? {});
  const [chat] = Object.values(state.chats ?? {});
  const { item: conversation } = await request<{ item: { id: string } }>(
    `${url}/api/conversations`,
    'POST',
    { name: '', chat_id: chat?.id, persona_id: persona?.id },
    token,
  );
  // Runs from 2 to 5000, which makes 4999 messages.
  const seqs = Array.from({ length: MESSAGES - 1 }, (_, index) => index + 2);
  const messages = seqs.map((seq) => [`bench-${seq}`, message(conversation.id, seq)] as const);
  await request(`${url}/__local/state`, 'PATCH', { messages: Object.fromEntries(messages) });
  await request(`${url}/__local/rules`, 'POST', { path: '*/stream', reply: { text: longReply } });
  return conversation.id;
}

async function memoryInMegabytes(devTools: CDPSession): Promise<number> {
  // Without this, garbage not yet collected would count as memory in use.
  await devTools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  return Math.round(usedSize / 1024 / 1024);
}

/** Scrolls up until so many messages are loaded. */
async function readBack(page: Page, url: string, count: number): Promise<void> {
  // Counts pages of 20: 2000 messages take 100 requests, 5000 take 250. Requests made before the
  // call count too, so the second call in `measureChat` goes on from where the first stopped.
  const pages = Math.ceil(count / 20);
  // The wheel turns what lies under the pointer, so the pointer has to be over the list first.
  await page.mouse.move(200, 400);
  for (;;) {
    const requests = (await (await fetch(`${url}/__local/requests`)).json()) as {
      path: string;
      method: string;
    }[];
    const loaded = requests.filter(
      ({ method, path }) => method === 'GET' && path.endsWith('/messages'),
    );
    if (loaded.length >= pages) return;
    await page.mouse.wheel(0, -4000);
    await page.waitForTimeout(16);
  }
}

/** How smoothly a long reply streams into a long conversation, and what reading back costs. */
export async function measureChat(browser: Browser, url: string): Promise<Figures> {
  const session = await signIn(url);
  const conversationId = await prepare(url, session.token);
  const context = await signedInContext(browser, session);
  // Has to come before the page loads, as `frameWatch` is read from the page later.
  await context.addInitScript(watchFrames);
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await page.goto(`${url}/chat-room?conversationId=${conversationId}`);
  const composer = page.getByPlaceholder(/^Talk to/);
  await page.getByText(`(${MESSAGES})`).waitFor();

  const memoryBefore = await memoryInMegabytes(devTools);
  await readBack(page, url, READ_BACK);
  const memoryAfter = await memoryInMegabytes(devTools);
  await readBack(page, url, MESSAGES);

  await page.getByRole('button', { name: 'Newest' }).click();
  await page.getByText(`(${MESSAGES})`).waitFor();
  await page.waitForTimeout(3000); // the way there draws many rows
  await composer.fill('Tell me everything.');
  await page.getByRole('button', { name: 'Send', exact: true }).click();
  // Slowed down only now, so that loading the history runs at full speed.
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.getByText(opening).waitFor();
  // Starts afresh once the reply's first words show, which keeps sending and waiting out of the
  // frame times.
  await page.evaluate(() => frameWatch.reset());
  await page.waitForTimeout(25_000);
  const { frames, rows } = await page.evaluate(() => frameWatch);
  await context.close();

  // The ids written by `prepare` start with `bench-`; rows with any other id are left out.
  const otherRows = Object.entries(rows).filter(([id]) => id.startsWith('bench-'));
  return [
    [`Memory after reading back ${READ_BACK} messages`, `${memoryAfter} MB`],
    ['  before', `${memoryBefore} MB`],
    ...frameFigures(
      `Frame while ${REPLY_LENGTH} characters stream into ${MESSAGES} messages *`,
      frames,
    ),
    ['  other rows drawn meanwhile', `${otherRows.length}`],
  ];
}
