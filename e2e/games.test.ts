/*
 * Plays the shop's roulette through spin, multiplier and collection while answers get lost, the
 * page is reloaded or the network is gone. openShop fixes the outcome in the server's season and
 * checks the starting balance, so each later balance can be worked out exactly. The second test
 * carries its balance on from one game to the next.
 */
import type { Page } from '@playwright/test';

import type { RunningServer } from '../server/start';
import { expect, passHints, signIn, test } from './fixtures';

const keps = (page: Page) => page.getByTestId('shop-balance-kep');
const tickets = (page: Page) => page.getByTestId('shop-roulette-tickets');
const spin = (page: Page) => page.getByTestId('shop-roulette-spin-button');
const confirm = (page: Page) => page.getByTestId('roulette-spin-confirm-button');
const collect = (page: Page) => page.getByTestId('multiplier-chance-collect-button');

/** An answer that gets lost while the server works on. */
const loseAnswer = (server: RunningServer, path: string) =>
  server.rules.push({ path, times: 1, patience: 50, delay: 200, status: 504 });

test.slow(); // reels and wheel take their time

async function openShop(page: Page, server: RunningServer) {
  // The outcome has to be set before the spin. Tier 4 wins 25 keps here, and the multiplier makes
  // them 75.
  Object.assign(server.state.season, { next_tier: '4', next_multiplier: 3 });
  await signIn(page);
  await passHints(page);
  await page.goto('/shop?from=midnightCall');
  await expect(keps(page)).toHaveText('1530');
  await expect(tickets(page)).toHaveText('30');
}

test('a prize is won, multiplied and collected, though every answer gets lost once', async ({
  page,
  server,
}) => {
  await openShop(page, server);
  loseAnswer(server, '/api/games/roulette/sessions');
  await spin(page).click();
  await expect(page.getByText('Failed to spin. Please')).toBeInViewport();
  await spin(page).click();
  await expect(spin(page)).toBeDisabled();
  await confirm(page).click();
  await expect(page.getByText("You've won 25 keps")).toBeVisible();

  loseAnswer(server, '/api/games/*/actions');
  await page.getByTestId('roulette-spin-multiplier-button').click();
  await expect(page.getByText('Failed to spin multiplier')).toBeInViewport();
  // The delay keeps the request open long enough to see that the prize cannot be collected while
  // it is being multiplied.
  server.rules.push({ path: '/api/games/*/actions', times: 1, delay: 1000 });
  await page.getByTestId('roulette-spin-multiplier-button').click();
  await expect(page.getByTestId('roulette-spin-collect-button')).toBeDisabled();
  await expect(page.getByText("You've won 3 times your reward")).toBeVisible();

  loseAnswer(server, '/api/games/*/completion');
  // A trial click waits until the button could be clicked but does not press it.
  await collect(page).click({ trial: true }); // a tap beside the sheet counts once it stands
  await page.getByRole('button', { name: 'Close' }).click({ position: { x: 200, y: 100 } });
  // Closing the sheet tries to collect as well; after the lost answer the button is still there
  // for another try.
  await expect(page.getByText('Failed to collect')).toBeInViewport();
  await collect(page).click();
  await expect(page.getByText('You collected 75 keps')).toBeInViewport();
  // 1530 + 3 × 25 = 1605, so the prize is paid once despite the repeated requests.
  await expect(keps(page)).toHaveText('1605');
  await expect(tickets(page)).toHaveText('24');
  await expect(page.getByRole('tab')).toHaveCount(0); // still the shop of a running call
});

test('whoever leaves the game finds the prize in the shop', async ({ page, server }) => {
  await openShop(page, server);
  // The first request stays open for half a second, so the second click of the double click falls
  // into it and must not start another game.
  server.rules.push({ path: '/api/games/roulette/sessions', times: 1, delay: 500 });
  await spin(page).dblclick();
  await expect(spin(page)).toBeDisabled();
  const asked = () => server.requests.filter(({ path }) => path.endsWith('/sessions'));
  // The reload wipes the page's memory, so it has to wait until the game is noted in the device's
  // store.
  await page.waitForFunction(() => localStorage.getItem('unfinishedGames'));
  expect(asked()).toHaveLength(1);
  await page.reload();
  await expect(page.getByText('You collected 25 keps')).toBeInViewport();
  // 1530 + 25 = 1555, without a multiplier.
  await expect(keps(page)).toHaveText('1555');

  server.state.season.next_tier = '5';
  await spin(page).click();
  await confirm(page).click();
  await page.getByTestId('roulette-spin-multiplier-button').click();
  await expect(page.getByText('Multiply your reward')).toBeVisible();
  // Going back leaves the multiplier while it runs, and the prize must already show the multiplied
  // amount.
  await page.goBack();
  await expect(page.getByText("You've won 375 keps")).toBeVisible();
  await expect(confirm(page)).toHaveText('Collect'); // no second multiplier
  // The network goes before the game is left, so the prize can be collected only once it is back.
  await page.context().setOffline(true);
  await page.goBack();
  await expect(spin(page)).toBeEnabled();
  await page.context().setOffline(false);
  await expect(page.getByText('You collected 375 keps')).toBeInViewport();
  // 1555 + 375 = 1930.
  await expect(keps(page)).toHaveText('1930');
});
