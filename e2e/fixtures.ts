import { test as base } from '@playwright/test';

import { type RunningServer, startServer } from '../server/start';
import { TEST_BUILD } from './testBuild';

export { expect } from '@playwright/test';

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
