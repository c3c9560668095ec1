/*
 * Shows screens that read through the app's own queryClient and counts how often a failing read is
 * tried again. Fake timers let minutes pass at once, while the tests play the network's return and
 * the app's move to the background and back. The client is shared by all tests and most use the
 * same key, so it is cleared after each one.
 */
import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';

import { localPlatform } from '@/platform/localPlatform';

import { queryClient } from './queryClient';
import { readConfig } from './silence';
import { useInfiniteCursorV2 } from './useInfiniteCursorV2';

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
/**
 * The async form lets promises settle between timers, so a failed try can plan the next one within
 * the same wait.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

/**
 * Without a status there is no response, which counts as a server that did not answer.
 */
const failure = (status?: number, headers = {}) =>
  new AxiosError(
    'failed',
    undefined,
    undefined,
    undefined,
    status ? ({ status, headers } as AxiosResponse) : undefined,
  );

function show(queryFn: () => Promise<string>) {
  return renderHook(() => useQuery({ queryKey: ['what'], queryFn }), { wrapper });
}

/** How often a screen asks within a time, when every answer is the same failure. */
async function triesWithin(time: number, error: Error) {
  const queryFn = jest.fn(() => Promise.reject<string>(error));
  const screen = show(queryFn);
  await wait(time);
  return { queryFn, screen, tries: queryFn.mock.calls.length };
}

/**
 * The state is set before the listeners are called, because a retry looks at currentState before
 * it asks.
 */
const appState = (state: 'active' | 'background') => {
  AppState.currentState = state;
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
};

beforeEach(() => jest.useFakeTimers());
// Cleared while the fake clock is still in place, which is where the pending timers were set.
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

// The waits are 0.5 to 1 second, then 1 to 2, 2 to 4, 4 to 8 and 8 to 16. The fourth try therefore
// comes after 7 seconds at the latest, the fifth after 7.5 at the earliest and the sixth after
// 15.5: four or five within 10 seconds.
test.each([
  ['a server that is down', failure(500)],
  ['a server that has too much to do', failure(429)],
  ['a lost network', failure()],
])('%s is asked ever more rarely, until it answers', async (_, error) => {
  const { queryFn, screen, tries } = await triesWithin(10_000, error);
  expect(tries).toBeGreaterThanOrEqual(4);
  expect(tries).toBeLessThanOrEqual(5);
  expect(screen.result.current).toMatchObject({ isLoading: false, isError: true });
  await wait(600_000);
  expect(queryFn.mock.calls.length).toBeLessThan(25);
  queryFn.mockResolvedValue('here');
  // No wait is longer than 60 seconds, so the next try falls within this minute.
  await wait(60_000);
  expect(screen.result.current.data).toBe('here');
});

test('a refusal is final', async () => {
  expect((await triesWithin(600_000, failure(404))).tries).toBe(1);
});

// The next try is due 30.5 to 31 seconds after the first. The network returns at 25 seconds, too
// early to ask; at 29 there is still one call, and at 32 there are two.
test('the server says when it wants to be asked again, whoever comes back meanwhile', async () => {
  const { queryFn } = await triesWithin(25_000, failure(503, { 'retry-after': '30' }));
  localPlatform.emit('network', 'return');
  await wait(4000);
  expect(queryFn).toHaveBeenCalledTimes(1);
  await wait(3000);
  expect(queryFn).toHaveBeenCalledTimes(2);
});

test('nothing is asked in the background or for a screen that has gone, but at once after a return', async () => {
  const { queryFn, screen, tries } = await triesWithin(20_000, failure());
  act(() => localPlatform.emit('network', 'return'));
  expect(queryFn).toHaveBeenCalledTimes(tries + 1);
  // Lets the try fail, so that a new one is planned before the app goes to the background.
  await wait(0);
  act(() => appState('background'));
  // The timer runs out here without asking, but the plan stays, and the return to the app picks it
  // up.
  await wait(600_000);
  expect(queryFn).toHaveBeenCalledTimes(tries + 1);
  act(() => appState('active'));
  expect(queryFn).toHaveBeenCalledTimes(tries + 2);
  // With no screen left the query is inactive, so its plan is dropped when the timer runs out.
  screen.unmount();
  await wait(200_000);
  expect(queryFn).toHaveBeenCalledTimes(tries + 2);
});

// The failed page is repeated with the meta of its own fetch, so page 1 is asked for twice and
// page 0 once. Without that meta the whole list would be read again from its start. The first wait
// is at most a second, which 1100 milliseconds cover.
test('a later page that failed comes by itself, without the pages before it', async () => {
  const queryFn = jest.fn(({ after = 0 }: { after?: string | number }) =>
    Promise.resolve({ items: [after], cursor: { next: Number(after) + 1, has_next: true } }),
  );
  const { result } = renderHook(
    () => {
      const list = useInfiniteCursorV2({
        queryKey: ['list'],
        queryFn,
        params: {},
        meta: { subjects: null },
      });
      return { items: list.data?.pages.flatMap(({ items }) => items), more: list.fetchNextPage };
    },
    { wrapper },
  );
  await wait(0);
  queryFn.mockRejectedValueOnce(failure(503));
  act(() => void result.current.more());
  await wait(1100);
  expect(result.current.items).toEqual([0, 1]);
  expect(queryFn.mock.calls.map(([{ after }]) => after)).toEqual([undefined, 1, 1]);
});

test('a read lasts as long as bytes arrive, and ends after 30 seconds without any', async () => {
  let config: ReturnType<typeof readConfig> = {};
  const { result } = show(() => {
    config = readConfig();
    return new Promise(() => undefined);
  });
  // Four rounds of 25 seconds make 100 in all, well over the limit, but no single gap reaches 30.
  for (let time = 0; time < 100; time += 25) {
    await wait(25_000);
    config.onDownloadProgress?.();
  }
  expect(result.current.isLoading).toBe(true);
  // Looks a tenth of a second after the limit, before a new try could begin. The read's own
  // promise never settles, so it is the silence that ends the loading.
  await wait(30_100);
  expect(config.signal?.aborted).toBe(true);
  expect(result.current.isLoading).toBe(false);
});
