import type { Query, QueryCache } from '@tanstack/react-query';
import { AppState } from 'react-native';

import { clock } from '@/platform/clock';
import { network } from '@/platform/network';

import { failureOf, isFinal } from './failure';

const FIRST_WAIT = 1000;
const LONGEST_WAIT = 60_000;

/** Doubles with each failure. The chance in it keeps all phones from coming at the same moment. */
export function waitAfter(failures: number, retryAfter = 0): number {
  const wait = Math.min(FIRST_WAIT * 2 ** (failures - 1), LONGEST_WAIT);
  return retryAfter + wait * (0.5 + Math.random() / 2);
}

interface Plan {
  failures: number;
  timer: ReturnType<typeof setTimeout>;
  /** The server wants to be left alone until then. */
  notBefore: number;
}

/**
 * Reads that failed for want of a network or a server are tried again while a screen shows them:
 * ever more rarely, never in the background, and at once when the network or the user comes back.
 * Between two tries they count as failed.
 */
export function askAgain(cache: QueryCache): void {
  const plans = new Map<Query, Plan>();

  function forget(query: Query): void {
    clearTimeout(plans.get(query)?.timer);
    plans.delete(query);
  }

  function ask(query: Query): void {
    if (AppState.currentState === 'background') return; // until the user comes back
    if (!query.isActive()) return forget(query); // its next screen will ask
    // The same request as before: the whole list, or its next page.
    query.fetch(undefined, { meta: query.state.fetchMeta ?? undefined }).catch(() => undefined);
  }

  function plan(query: Query, error: unknown): void {
    const failures = (plans.get(query)?.failures ?? 0) + 1;
    forget(query);
    if (isFinal(error)) return;
    const { retryAfter = 0 } = failureOf(error);
    const timer = setTimeout(() => ask(query), waitAfter(failures, retryAfter));
    plans.set(query, { failures, timer, notBefore: clock.now() + retryAfter });
  }

  function askNow(): void {
    for (const [query, known] of plans) {
      if (known.notBefore > clock.now()) continue;
      clearTimeout(known.timer);
      known.failures = 0;
      ask(query);
    }
  }

  cache.subscribe((event) => {
    const query = event.query as Query;
    if (event.type === 'removed') forget(query);
    if (event.type !== 'updated') return;
    if (event.action.type === 'error') plan(query, event.action.error);
    if (event.action.type === 'success' && !event.action.manual) forget(query);
  });
  network.onReturn(askNow);
  AppState.addEventListener('change', (state) => {
    if (state === 'active') askNow();
  });
}
