import type { Browser } from '@playwright/test';

import { type Figures, SLOWDOWN } from './figures';

const RUNS = 9;

/** Milliseconds from the start of the navigation, with nothing cached. */
async function signInShownAfter(browser: Browser, url: string): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 412, height: 915 } });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.goto(url, { waitUntil: 'commit' });
  // Asked at each frame.
  const shownAt = await page.waitForFunction(
    () =>
      document.querySelector('[data-testid="auth-login-google-button"]') !== null &&
      performance.now(),
  );
  const milliseconds = Number(await shownAt.jsonValue());
  await context.close();
  return milliseconds;
}

export async function measureStart(browser: Browser, url: string): Promise<Figures> {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) times.push(await signInShownAfter(browser, url));
  const median = times.sort((a, b) => a - b)[Math.floor(RUNS / 2)] ?? 0;
  return [
    [`First visit until the sign-in screen shows, median of ${RUNS} *`, `${Math.round(median)} ms`],
  ];
}
