import type { Browser } from '@playwright/test';

import { type Figures, frameFigures, SLOWDOWN } from './figures';
import { request, signedInContext, signIn } from './session';
import { watchFrames } from './watchFrames';

const CARDS = 2000;
const PAGE_SIZE = 20;
/** A thumb that reads along, and one that throws the list; pixels a second. */
const SPEEDS = { 'reading along': 800, thrown: 3000 };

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

/** How smoothly the search's cards move when many are loaded. */
export async function measureGrid(browser: Browser, url: string): Promise<Figures> {
  await addChats(url);
  const context = await signedInContext(browser, await signIn(url));
  await context.addInitScript(watchFrames);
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
    await page.evaluate(() => frameWatch.reset());
    await devTools.send('Input.synthesizeScrollGesture', {
      x: 200,
      y: 500,
      yDistance: speed * 8,
      speed,
      gestureSourceType: 'mouse',
      preventFling: true,
    });
    const { frames } = await page.evaluate(() => frameWatch);
    figures.push(...frameFigures(`Frame while ${CARDS} cards are ${name} *`, frames));
  }
  await context.close();
  return figures;
}
