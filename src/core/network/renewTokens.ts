import axios from 'axios';

import {
  AuthEventEmitter,
  currentSession,
  getRefreshToken,
  storeTokens,
  type Tokens,
} from '@/core/auth/session';
import type { ItemAnswer } from '@/core/records';
import { settings } from '@/settings';

import { failureOf } from './failure';

/** Every other request waits for the renewal, so it must not hang. */
const TIMEOUT = 30_000;

class NoRefreshToken extends Error {}

async function handleRefreshToken(): Promise<Tokens> {
  const refreshToken = await getRefreshToken();
  if (!refreshToken) throw new NoRefreshToken('No refresh token available');
  const { data } = await axios.post<Partial<ItemAnswer<Tokens>> | undefined>(
    `${settings.apiUrl}/api/auth/refresh`,
    { refresh_token: refreshToken },
    { timeout: TIMEOUT },
  );
  if (!data?.item?.access_token) throw new Error('The refresh answer holds no tokens');
  return data.item;
}

/** A dead network, a busy or a broken server say nothing about the session. */
function isSessionOver(error: unknown): boolean {
  return error instanceof NoRefreshToken || failureOf(error).kind === 'refused';
}

async function renew(session: number): Promise<void> {
  try {
    await storeTokens(await handleRefreshToken(), session);
  } catch (error) {
    if (session === currentSession() && isSessionOver(error)) AuthEventEmitter.emit('logout');
    throw error;
  }
}

let running: { session: number; done: Promise<void> } | undefined;

export function isRenewing(): boolean {
  return running?.session === currentSession();
}

/**
 * Renews the tokens. Calls that come while a renewal runs share it, and go on before the call that
 * started it, in their order.
 */
export function renewTokens(): Promise<void> {
  const session = currentSession();
  if (running?.session === session) return running.done;
  const started = { session, done: renew(session) };
  running = started;
  return started.done.finally(() => {
    if (running === started) running = undefined;
  });
}
