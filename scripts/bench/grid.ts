import type { Browser, Page } from '@playwright/test';

import { type Figures, frameFigures, SLOWDOWN } from './figures';
import { request, signedInContext, signIn } from './session';

const CARDS = 2000;
const PAGE_SIZE = 20;
/** A thumb that reads along, and one that throws the list; pixels a second. */
const SPEEDS = { 'read along': 800, thrown: 3000 };

/** Puts copies of the public chats behind them. */
async function addChats(url: string): Promise<void> {
  const state = await request<{ chats: Record<string, { id: string; name: string }> }>(
    `${url}/__local/state`,
    'GET',
  );
  const originals = Object.values(state.chats);
  const copies = Array.from({ length: CARDS }, (_, index) => {
    const original = originals[index % originals.length];
    const id = `bench-${index}`;
    // Mixed, so that no picture stands beside its copy.
    const statistics = { conversation_message_count: (index * 7919) % 100_003 };
    return [id, { ...original, id, name: `${original?.name} ${index}`, statistics }] as const;
  });
  await request(`${url}/__local/state`, 'PATCH', { chats: Object.fromEntries(copies) });
}

/**
 * Milliseconds between the frames that reach the screen. A browser moves a list beside the page's
 * scripts, so that their own frames would tell of something else.
 */
async function drawnFrames(browser: Browser, page: Page, move: () => Promise<unknown>) {
  const categories = ['devtools.timeline.frame', 'disabled-by-default-devtools.timeline.frame'];
  await browser.startTracing(page, { categories });
  await move();
  const trace = JSON.parse(String(await browser.stopTracing())) as {
    traceEvents: { name: string; ts: number }[];
  };
  const times = trace.traceEvents
    .flatMap(({ name, ts }) => (name === 'DrawFrame' ? ts / 1000 : []))
    .sort((a, b) => a - b);
  return times.slice(1).map((time, index) => time - (times[index] ?? time));
}

/** How smoothly the search's cards move when many are loaded. */
export async function measureGrid(browser: Browser, url: string): Promise<Figures> {
  await addChats(url);
  const context = await signedInContext(browser, await signIn(url));
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await page.goto(`${url}/search-tab`);
  const grid = page.getByTestId('chat-grid').first();
  await grid.getByRole('button').first().waitFor();

  await page.mouse.move(200, 500);
  const loadedPages = async () => {
    const requests = await request<{ method: string; path: string; status: number }[]>(
      `${url}/__local/requests`,
      'GET',
    );
    return requests.filter(({ path, status }) => path === '/api/chats' && status === 200).length;
  };
  while ((await loadedPages()) < CARDS / PAGE_SIZE) {
    await page.mouse.wheel(0, 4000);
    await page.waitForTimeout(50);
  }

  const figures: Figures = [];
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  for (const [name, speed] of Object.entries(SPEEDS)) {
    await page.waitForTimeout(2000);
    const frames = await drawnFrames(browser, page, () =>
      devTools.send('Input.synthesizeScrollGesture', {
        x: 200,
        y: 500,
        yDistance: speed * 8,
        speed,
        gestureSourceType: 'mouse',
        preventFling: true,
      }),
    );
    figures.push(...frameFigures(`Frame while ${CARDS} cards are ${name} *`, frames));
  }
  await context.close();
  return figures;
}
