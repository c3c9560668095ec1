/*
 * Signs in over the server's HTTP interface and prepares a browser context with the tokens.
 * `signIn` gets them through `request`, and `signedInContext` puts them into local storage before
 * the page's own scripts run.
 */
import type { Browser, BrowserContext } from '@playwright/test';

import { LOCAL_ACCOUNTS } from '@/platform/googleSignIn/localAccounts';

import { identityToken } from '../../server/testClient';

interface Session {
  token: string;
  refreshToken: string;
}

export async function request<T>(
  url: string,
  method: string,
  body?: unknown,
  token?: string,
): Promise<T> {
  // Without a body, `JSON.stringify` gives undefined and none is sent, as `fetch` demands for GET.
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

export async function signIn(url: string): Promise<Session> {
  // The first account each time, so separate calls sign in the same user.
  const [account] = LOCAL_ACCOUNTS;
  const { item } = await request<{ item: { access_token: string; refresh_token: string } }>(
    `${url}/api/auth/signin/google`,
    'POST',
    { provider_account_id: account.id, id_token: identityToken(account) },
  );
  return { token: item.access_token, refreshToken: item.refresh_token };
}

/** A browser in which the app finds its user signed in. */
export async function signedInContext(
  browser: Browser,
  { token, refreshToken }: Session,
): Promise<BrowserContext> {
  const context = await browser.newContext({ viewport: { width: 412, height: 915 } });
  await context.addInitScript('globalThis.__name = (value) => value'); // tsx puts it into functions
  // Runs inside the page, where variables from here don't exist; hence the tokens go in as an
  // argument. It runs again at every load and sets the same values anew.
  await context.addInitScript(
    (tokens) => {
      localStorage.setItem('accessToken', tokens.token);
      localStorage.setItem('refreshToken', tokens.refreshToken);
      localStorage.setItem('tutorialTooltip', '2');
      // In milliseconds, about eleven and a half days ahead.
      localStorage.setItem('dailyCheckInDismissedUntil', String(Date.now() + 1e9));
      localStorage.setItem('FreeKepBottomSheet', 'true');
      localStorage.setItem('isNotiOpened', 'true');
      localStorage.setItem('PromotionBottomSheet', 'true');
      localStorage.setItem('isLongpressOnboardingOpened', 'true');
    },
    { token, refreshToken },
  );
  return context;
}
