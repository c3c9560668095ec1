/*
 * Takes purchases through the local store dialog and the card form, and checks the kep balance
 * after each. Amounts build on one another within a test, so a step that credits too much or too
 * little also upsets those after it. Server rules stand in for a busy or lost answer; a reload
 * then shows whether the purchase was settled without the user's help.
 */
import type { Page } from '@playwright/test';

import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import { expect, OFFER_ANSWERED, passHints, settled, signIn, test } from './fixtures';

const [robin, , kit] = LOCAL_ACCOUNTS;

async function openShop(page: Page, name: string = robin.name) {
  await signIn(page, name);
  await passHints(page);
  await page.goto('/shop');
}

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

const keps = (page: Page) => page.getByTestId('shop-balance-kep');

/**
 * Looks only inside the store's own dialog, since the app's screens behind it may have buttons of
 * the same name.
 */
const answerStore = (page: Page, name: string) =>
  page.getByRole('dialog', { name: 'Store' }).getByRole('button', { name, exact: true }).click();

async function choose(page: Page, pack: string, option: RegExp) {
  await press(page, `Get ${pack}`);
  await page.getByRole('radio', { name: option }).click();
  await press(page, 'Continue');
}

test('a pack is bought in the store, or not, or paid for on another day', async ({
  page,
  server,
}) => {
  await openShop(page);
  await expect(keps(page)).toHaveText('1530');
  await choose(page, '520', /Google/);
  await answerStore(page, 'Cancel');
  await expect(page.getByRole('dialog')).toBeHidden();

  // The cancelled try must leave the pack available, so the same choice is made again.
  await choose(page, '520', /Google/);
  await answerStore(page, 'Buy');
  // 1530 + 520 makes 2050, and the bonus adds another 80.
  await expect(keps(page)).toHaveText('2130'); // with the welcome bonus
  await expect(page.getByRole('dialog')).toBeHidden();

  await choose(page, '100', /Google/);
  await answerStore(page, 'Pay later');
  await page.reload();
  // A purchase put off for later credits nothing, not even after a reload.
  await expect(keps(page)).toHaveText('2130');
  await choose(page, '100', /Google/);
  // Fails just the first report of the payment. The balance must still go from 2130 to 2230 with
  // no further click.
  server.rules.push({ path: '/api/store/purchase', status: 503, times: 1 });
  await answerStore(page, 'Pay now');
  await expect(page.getByText('temporarily unavailable')).toBeInViewport();
  await expect(keps(page)).toHaveText('2230'); // tried again by itself
});

test('a purchase whose answer got lost is credited once, and the pack can be bought again', async ({
  page,
  server,
}) => {
  await openShop(page);
  await choose(page, '100', /Google/);
  const lost = { patience: 50, delay: 300, status: 504 };
  server.rules.push({ path: '/api/store/purchase', times: 1, ...lost });
  await answerStore(page, 'Buy');
  await expect(page.getByText('temporarily unavailable')).toBeInViewport();
  await page.reload();
  // 1530 + 100: the reload settles the open purchase, and doing it twice would show 1730 here
  // already.
  await expect(keps(page)).toHaveText('1630');
  await choose(page, '100', /Google/);
  await answerStore(page, 'Buy');
  await expect(keps(page)).toHaveText('1730');
});

test('a pack is paid for by card', async ({ page, server }) => {
  await openShop(page, kit.name);
  await expect(keps(page)).toHaveText('10180');
  await choose(page, '4100', /Card/);
  const checkout = page.frameLocator('iframe');
  // Locators are resolved at each use, so this one also finds the button in the checkouts opened
  // later.
  const pay = checkout.getByRole('button', { name: 'Pay $24.99' });
  await checkout.getByText('0002').click();
  await pay.click();
  await expect(checkout.getByText('Your card was declined.')).toBeVisible();
  await checkout.getByRole('button', { name: 'Cancel' }).click();

  await press(page, 'Continue'); // the choice is still there
  await checkout.getByText('0341').click();
  await pay.click();
  await expect(page.getByText('Something went wrong')).toBeInViewport();

  // After this failure the choice is gone, unlike after Cancel, so the pack has to be chosen from
  // the start.
  await choose(page, '4100', /Card/);
  await pay.click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  // 10180 + 4600: the pack of 4100 comes with 500 more.
  await expect(keps(page)).toHaveText('14780');
  await expect(page.getByRole('progressbar')).toBeHidden();
  await settled(server);
});

test('the welcome offer comes back until it is answered, and leads outside the US to the store', async ({
  page,
  server,
}) => {
  server.state.config.geo = { country: 'FR' };
  await signIn(page);
  await passHints(page);
  // The offer counts as answered while this key exists, so it is removed after the hints are
  // passed and before the reload.
  await page.evaluate((key) => localStorage.removeItem(key), OFFER_ANSWERED);
  await page.reload();
  await expect(page.getByText(/ends in 23:59:/)).toBeVisible();
  // The offer was seen but not answered, so it must return.
  await page.reload();
  await press(page, 'Get limited offer');
  await press(page, 'Get 1300');
  await answerStore(page, 'Buy'); // there is nothing else to choose
  // 1530 + 1300 + 200 of bonus.
  await expect(keps(page)).toHaveText('3030');
  await page.reload();
  // Waits for the shop itself first; otherwise the missing dialog could simply mean that the page
  // is still loading.
  await expect(page.getByRole('button', { name: 'Get 1300' })).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
});
