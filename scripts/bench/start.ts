/*
 * Measures how long a start takes, once for a first visit and once for a signed-in return, on a
 * slowed processor. Each figure is the median of several runs, handed back as text beside its
 * label. First visits get a new browser context per run, while the later starts share one
 * signed-in context and so its cache.
 */
import type { Browser, BrowserContext } from '@playwright/test';

import { type Figures, SLOWDOWN } from './figures';
import { signedInContext, signIn } from './session';

/**
 * Odd, so that the sorted times have a true middle: index 4 of 9.
 */
const RUNS = 9;

/** Milliseconds from the start of the navigation, with nothing cached. */
async function signInShownAfter(browser: Browser, url: string): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 412, height: 915 } });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  // Returns once the response has begun, so the polling below starts before the page has loaded.
  await page.goto(url, { waitUntil: 'commit' });
  // Asked at each frame.
  const shownAt = await page.waitForFunction(
    () =>
      document.querySelector('[data-testid="auth-login-google-button"]') !== null &&
      performance.now(),
  );
  // performance.now() counts from the start of this page's navigation, so no start time has to be
  // subtracted.
  const milliseconds = Number(await shownAt.jsonValue());
  await context.close();
  return milliseconds;
}

/** Milliseconds that scripts run until a signed-in user's first tab has come to rest. */
async function scriptWork(context: BrowserContext, url: string): Promise<number> {
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Performance.enable');
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.goto(`${url}/chat`);
  await page.getByRole('tablist').waitFor();
  await page.waitForLoadState('networkidle');
  const { metrics } = await devTools.send('Performance.getMetrics');
  await page.close();
  // ScriptDuration comes in seconds, and a missing metric becomes NaN rather than a false zero.
  return 1000 * (metrics.find(({ name }) => name === 'ScriptDuration')?.value ?? NaN);
}

async function medianOf(measure: () => Promise<number>): Promise<string> {
  const times: number[] = [];
  // The runs follow one another, because parallel ones would compete for the processor.
  for (let run = 0; run < RUNS; run++) times.push(await measure());
  return `${Math.round(times.sort((a, b) => a - b)[Math.floor(RUNS / 2)] ?? NaN)} ms`;
}

export async function measureStart(browser: Browser, url: string): Promise<Figures> {
  const firstVisit = await medianOf(() => signInShownAfter(browser, url));
  const context = await signedInContext(browser, await signIn(url));
  await scriptWork(context, url); // fills the browser's cache
  const laterStart = await medianOf(() => scriptWork(context, url));
  await context.close();
  return [
    [`First visit until the sign-in screen shows, median of ${RUNS} *`, firstVisit],
    ['Script work of a signed-in start on the chat tab *', laterStart],
  ];
}
