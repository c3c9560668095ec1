import { type CDPSession, chromium, type Page } from '@playwright/test';

import type { ConversationMessage } from '@/chat/conversationRecords';
import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import { identityToken } from '../../server/testClient';
import { findChromium } from '../chromium';
import { watchFrames } from './watchFrames';

const MESSAGES = 5000;
const READ_BACK = 2000;
const REPLY_LENGTH = 3000;
const SLOWDOWN = 4;

const sentence = '*The lamp turns once more over the water, and the whole room holds its breath.*';
const speech = '"Stay until the fog lifts. I have tea, a radio, and eleven weeks of questions."';
const paragraphs = `${sentence}\n\n${speech}\n\n`;
const opening = 'She begins at the beginning.';
const longReply = `*${opening}*\n\n${paragraphs.repeat(REPLY_LENGTH)}`.slice(0, REPLY_LENGTH);

interface Session {
  token: string;
  refreshToken: string;
  conversationId: string;
}

async function request<T>(url: string, method: string, body?: unknown, token?: string): Promise<T> {
  const response = await fetch(url, {
    method,
    headers: {
      'content-type': 'application/json',
      ...(token !== undefined && { authorization: `Bearer ${token}` }),
    },
    body: JSON.stringify(body),
  });
  return (await response.json()) as T;
}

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

/** A signed-in user with a long conversation behind them. */
async function prepare(url: string): Promise<Session> {
  const [account] = LOCAL_ACCOUNTS;
  const api = `${url}/api`;
  const { item: tokens } = await request<{ item: { access_token: string; refresh_token: string } }>(
    `${api}/auth/signin/google`,
    'POST',
    { provider_account_id: account.id, id_token: identityToken(account) },
  );
  const state = (await (await fetch(`${url}/__local/state`)).json()) as Record<
    string,
    Record<string, { id: string }>
  >;
  const [persona] = Object.values(state.personas ?? {});
  const [chat] = Object.values(state.chats ?? {});
  const { item: conversation } = await request<{ item: { id: string } }>(
    `${api}/conversations`,
    'POST',
    { name: '', chat_id: chat?.id, persona_id: persona?.id },
    tokens.access_token,
  );
  const seqs = Array.from({ length: MESSAGES - 1 }, (_, index) => index + 2);
  const messages = seqs.map((seq) => [`bench-${seq}`, message(conversation.id, seq)] as const);
  await request(`${url}/__local/state`, 'PATCH', { messages: Object.fromEntries(messages) });
  await request(`${url}/__local/rules`, 'POST', { path: '*/stream', reply: { text: longReply } });
  return {
    token: tokens.access_token,
    refreshToken: tokens.refresh_token,
    conversationId: conversation.id,
  };
}

async function memoryInMegabytes(devTools: CDPSession): Promise<number> {
  await devTools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  return Math.round(usedSize / 1024 / 1024);
}

/** Scrolls up until so many messages are loaded. */
async function readBack(page: Page, url: string, count: number): Promise<void> {
  const pages = Math.ceil(count / 20);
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

const percentile = (sorted: number[], part: number) =>
  (sorted[Math.floor((sorted.length - 1) * part)] ?? 0).toFixed(1);

/** How smoothly a long reply streams into a long conversation, and what reading back costs. */
export async function measureChat(url: string): Promise<void> {
  const session = await prepare(url);
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    const context = await browser.newContext({ viewport: { width: 412, height: 915 } });
    await context.addInitScript('globalThis.__name = (value) => value'); // tsx puts it into functions
    await context.addInitScript(watchFrames);
    await context.addInitScript(({ token, refreshToken }) => {
      localStorage.setItem('accessToken', token);
      localStorage.setItem('refreshToken', refreshToken);
      localStorage.setItem('tutorialTooltip', '2');
    }, session);
    const page = await context.newPage();
    const devTools = await context.newCDPSession(page);
    await page.goto(`${url}/chat-room?conversationId=${session.conversationId}`);
    const composer = page.getByPlaceholder(/^Talk to/);
    await page.getByText(`(${MESSAGES})`).waitFor();

    const before = await memoryInMegabytes(devTools);
    await readBack(page, url, READ_BACK);
    const after = await memoryInMegabytes(devTools);
    console.info(
      `Memory after reading back ${READ_BACK} messages: ${after} MB (before: ${before} MB)`,
    );
    await readBack(page, url, MESSAGES);

    await page.getByRole('button', { name: 'Newest' }).click();
    await page.getByText(`(${MESSAGES})`).waitFor();
    await composer.fill('Tell me everything.');
    await page.getByRole('button', { name: 'Send', exact: true }).click();
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    await page.getByText(opening).waitFor();
    await page.waitForTimeout(1000); // the list has come to rest
    await page.evaluate(() => frameWatch.reset());
    await page.waitForTimeout(25_000);
    const { frames, rows } = await page.evaluate(() => frameWatch);

    const others = Object.keys(rows).filter((id) => id.startsWith('bench-'));
    const sorted = frames.sort((a, b) => a - b);
    console.info(
      `A ${REPLY_LENGTH}-character reply in a room of ${MESSAGES} messages, the browser slowed down ` +
        `${SLOWDOWN} times: median frame ${percentile(sorted, 0.5)} ms, 95 % within ` +
        `${percentile(sorted, 0.95)} ms, longest ${percentile(sorted, 1)} ms; ` +
        `${others.length} other rows drawn meanwhile`,
    );
  } finally {
    await browser.close();
  }
}
