/*
 * Runs the factory with its providers against the local platform, whose list of calls shows what
 * each service was told. One shared instance is initialized before the first test, and the list is
 * emptied before each. Because logEvent gives nothing to wait for, the tests await settled before
 * they look.
 */
import { AuthApi } from '@/core/auth/AuthApi';
import type { AuthMeUser } from '@/core/auth/authRecords';
import { deviceStore } from '@/platform/deviceStore';
import { localPlatform } from '@/platform/localPlatform';

import { StatisticsFactory } from './StatisticsFactory';
import { STATISTICS_EVENTS } from './statisticsEvents';

const statistics = StatisticsFactory.getInstance();
/**
 * A zero timer fires only after the promise callbacks already pending, which gives the providers'
 * chains time to finish.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 0));
const received = () =>
  localPlatform.calls.map(({ service, call, args }) => [service, call, args[0]].join(' '));

beforeAll(async () => {
  // The last test creates the suggestion logger, which asks for the user as soon as it is built.
  jest.spyOn(AuthApi, 'getAuthMe').mockResolvedValue({ id: 'u' } as AuthMeUser);
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  statistics.initializeAll();
  await settled();
});

beforeEach(() => {
  // Empties the same array in place, so the platform goes on writing to the list that the tests
  // read.
  localPlatform.calls.length = 0;
});

// Mixpanel stands before Braze in the factory, but it first awaits the group and its own start, so
// its call arrives last.
test('an event reaches the providers in order, with the version over the caller’s own', async () => {
  statistics.logEvent({ event: 'signup', properties: { a: 1, easProjectId: 'mine' } });
  await settled();
  expect(received()).toEqual([
    'google logEvent signup',
    'attribution logEvent signup',
    'braze logEvent signup',
    'mixpanel track signup',
  ]);
  for (const { args } of localPlatform.calls) {
    expect(args[1]).toEqual({ a: 1, easProjectId: 'unknown', runtimeVersion: expect.any(String) });
  }
});

test('marketing hears of nothing but sign-ups', async () => {
  statistics.logEvent({ event: STATISTICS_EVENTS.SIGNIN });
  await settled();
  expect(received().filter((call) => call.startsWith('braze'))).toEqual([]);
});

test.each([
  ['{"group":"b","status":"active"}', 'b'],
  ['{"group":"b","status":"inactive"}', undefined],
  ['not JSON', undefined],
])('a stored group %s marks product analytics as %s', async (stored, group) => {
  await deviceStore.setItem('abt', stored);
  statistics.logEvent({ event: STATISTICS_EVENTS.SCREENSHOT });
  await settled();
  const tracked = localPlatform.calls.find(({ call }) => call === 'track');
  expect(tracked?.args[1]).toMatchObject({ runtimeVersion: expect.any(String) });
  // Without an active group the key is absent and reads as undefined, which is what the last two
  // rows expect.
  expect((tracked?.args[1] as Record<string, unknown>).abt_product_list).toBe(group);
});

test('an event for the recommendations alone reaches no provider', async () => {
  const chats = [{ chat_id: 'c1', tags: [], position: 0 }];
  statistics.logEvent({
    event: STATISTICS_EVENTS.FIRST_MESSAGE,
    suggestEvent: { page_name: 'chat-room', event: { chats } },
  });
  await settled();
  expect(localPlatform.calls).toEqual([]);
});
