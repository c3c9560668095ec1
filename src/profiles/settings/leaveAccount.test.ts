/*
 * Holds the server's answers back under fake timers, to check that leaving goes on without one and
 * that an answer arriving after the session's end logs nobody out.
 */
import { AuthApi } from '@/core/auth/AuthApi';
import { AuthEventEmitter, endSession } from '@/core/auth/session';
import { deviceStore } from '@/platform/deviceStore';

import { leaveAccount, withdraw } from './leaveAccount';

const logout = jest.fn();
AuthEventEmitter.on('logout', logout);
/**
 * Settles neither way, so only the time limit can end the wait.
 */
const never = new Promise<boolean>(() => {});

beforeEach(() => {
  jest.useFakeTimers();
  // The listener is registered once for both tests, so its count has to start anew.
  logout.mockClear();
});
afterEach(() => jest.useRealTimers());

test('a server that hangs keeps nobody signed in, and signs nobody else out', async () => {
  // Without a stored id the server would not be asked, and nothing would hang.
  await deviceStore.setItem('deviceId', 'device');
  jest.spyOn(AuthApi, 'postSignOut').mockReturnValue(never);
  const first = leaveAccount(undefined);
  await jest.advanceTimersByTimeAsync(5000);
  await first;
  expect(logout).toHaveBeenCalledTimes(1);

  const second = leaveAccount(undefined);
  await endSession(); // the session was over already; somebody else signs in
  await jest.advanceTimersByTimeAsync(5000);
  await second;
  expect(logout).toHaveBeenCalledTimes(1);
});

test('a late deletion does not end the next session', async () => {
  // Replaced by the promise's resolve, so that the test picks the moment of the answer.
  let answer = (_: boolean) => {};
  jest.spyOn(AuthApi, 'postWithdraw').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const removal = withdraw();
  await endSession();
  answer(true);
  await removal;
  expect(logout).not.toHaveBeenCalled();
});
