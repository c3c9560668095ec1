/*
 * Builds the web app and an empty one for comparison, takes script sizes from both builds on disk,
 * then measures the first in a browser against a local server. The three measurements share that
 * server and browser and run one after another, so `measureStart` is done before the other two add
 * thousands of records.
 */
import { chromium } from '@playwright/test';

import { startServer } from '../server/start';
import { measureChat } from './bench/chat';
import { type Figures, printFigures } from './bench/figures';
import { firstScriptsInKilobytes } from './bench/firstScripts';
import { measureGrid } from './bench/grid';
import { measureStart } from './bench/start';
import { ensureChromium } from './chromium';
import { buildWeb } from './webBuild';

/** `npm run bench`: measure before and after a change that claims speed. */
async function main() {
  const webRoot = buildWeb('build/bench', { EXPO_PUBLIC_SPLASH: 'off' });
  const emptyApp = buildWeb('build/bench-empty', { ROUTES_ROOT: 'scripts/bench/emptyApp' });
  const figures: Figures = [
    ['Compressed scripts before the sign-in screen', `${firstScriptsInKilobytes(webRoot)} KB`],
    ['  of an empty app', `${firstScriptsInKilobytes(emptyApp)} KB`],
  ];

  console.info('Measuring; this takes three minutes …');
  const server = await startServer({ port: 0, webRoot, seed: 1 });
  const browser = await chromium.launch({ executablePath: ensureChromium() });
  try {
    figures.push(...(await measureStart(browser, server.url)));
    figures.push(...(await measureChat(browser, server.url)));
    figures.push(...(await measureGrid(browser, server.url)));
  } finally {
    await browser.close();
    await server.close();
  }
  // Reached only when every measurement succeeded; after a failure, browser and server are closed
  // and the process ends with code 1.
  printFigures(figures);
}

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
