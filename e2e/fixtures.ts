import { expect, type Page, test as base } from '@playwright/test';

import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import { type RunningServer, startServer } from '../server/start';
import { TEST_BUILD } from './testBuild';

export { expect };

/** Each test has a server and a state of its own, and may look into both. */
export const test = base.extend<{ server: RunningServer }>({
  // Playwright reads the names of the fixtures from this pattern.
  // eslint-disable-next-line no-empty-pattern
  server: async ({}, use) => {
    const server = await startServer({ port: 0, webRoot: TEST_BUILD, seed: 1 });
    await use(server);
    await server.close();
  },
  baseURL: async ({ server }, use) => use(server.url),
});

/** The device's mark that the welcome offer has been answered. */
export const OFFER_ANSWERED = 'PromotionBottomSheet';

/** Signs in by hand and stays on the first screen after it, which greets nobody with gifts. */
export async function signIn(page: Page, name: string = LOCAL_ACCOUNTS[0].name) {
  const google = page.getByRole('button', { name: 'Continue with Google' });
  await page.goto('/');
  await page.evaluate((offerAnswered) => {
    localStorage.setItem('dailyCheckInDismissedUntil', String(Date.now() + 1e9));
    localStorage.setItem('FreeKepBottomSheet', 'true');
    localStorage.setItem('isNotiOpened', 'true');
    localStorage.setItem(offerAnswered, 'true');
  }, OFFER_ANSWERED);
  await google.click();
  await page.getByRole('button', { name }).click();
  await expect(google).toBeHidden();
}

/** Waits until the app has asked for all that it needs for now. */
export async function settled(server: RunningServer) {
  let seen = -1;
  const isQuiet = () => {
    const before = seen;
    seen = server.requests.length;
    return seen === before && server.requests.every(({ status }) => status > 0);
  };
  await expect.poll(isQuiet, { intervals: [300] }).toBe(true);
}

/** Leaves out the hints that a first visit shows. */
export async function passHints(page: Page) {
  await page.evaluate(() => {
    localStorage.setItem('exploreOnboarding', '2');
    localStorage.setItem('tutorialTooltip', '2');
    localStorage.setItem('freeChatTooltipDismissed', 'true');
    localStorage.setItem('isChatGenerate', 'false');
  });
}

/** A conversation with the default persona. */
export async function startConversation(page: Page, chat_id: string): Promise<string> {
  await passHints(page);
  const token = await page.evaluate(() => localStorage.getItem('accessToken'));
  const headers = { Authorization: `Bearer ${token}` };
  const personas = await (await page.request.get('/api/user/personas', { headers })).json();
  const answer = await page.request.post('/api/conversations', {
    headers,
    data: { chat_id, persona_id: personas.items[0].id, name: '' },
  });
  return (await answer.json()).item.id;
}
