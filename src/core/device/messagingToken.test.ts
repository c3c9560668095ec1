/*
 * Follows a push token from the messaging service into the device store and on to the marketing
 * service. The service's answers are queued on spies, while the store keeps what is written, so
 * each test starts by removing the token.
 */
import { deviceStore } from '@/platform/deviceStore';
import { marketing } from '@/platform/marketing';
import { messaging } from '@/platform/messaging';

import { getFCMToken, subscribeBrazePushTokenRefresh, syncBrazePushToken } from './messagingToken';

const ask = jest.spyOn(messaging, 'token');
const register = jest.spyOn(marketing, 'registerPushToken');
const log = jest.spyOn(console, 'error');

beforeEach(async () => {
  for (const spy of [ask, register, log]) spy.mockReset();
  await deviceStore.removeItems(['fcmToken']);
});

test('the token is asked for until there is one, and then kept', async () => {
  // Neither a failure nor null is stored, so the next call asks again.
  ask.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce(null);
  expect([await getFCMToken(), await getFCMToken()]).toEqual([null, null]);
  ask.mockResolvedValueOnce('first');
  expect([await getFCMToken(), await getFCMToken()]).toEqual(['first', 'first']);
  // The error, the null and 'first' make three; the last call was answered from the store.
  expect(ask).toHaveBeenCalledTimes(3);
});

test('a new token reaches the marketing service at once, and the server next time', async () => {
  await deviceStore.setItem('fcmToken', 'dead');
  // Replaced by the listener that the subscription hands over, so the test can play the service.
  let tell = (_token: string) => {};
  jest.spyOn(messaging, 'onToken').mockImplementation((listener) => {
    tell = listener;
    return () => undefined;
  });
  subscribeBrazePushTokenRefresh();
  // An empty token is ignored, which is why only 'new' gets registered.
  tell('');
  tell('new');
  // The listener does not hand back its promise, so the test waits for the pending steps to run.
  await new Promise(setImmediate);
  expect(register.mock.calls).toEqual([['new']]);
  expect(await getFCMToken()).toBe('new');

  ask.mockResolvedValue('newer'); // nobody told
  await syncBrazePushToken();
  expect(await getFCMToken()).toBe('newer');
});

test('a failure ends in the log, without the token', async () => {
  ask.mockResolvedValueOnce('secret').mockRejectedValueOnce(new Error('offline'));
  register.mockImplementation(() => {
    throw new Error('not ready');
  });
  expect([await syncBrazePushToken(), await syncBrazePushToken()]).toEqual(['secret', null]);
  // The first sync fails at the registration and still returns its token; the second fails at the
  // question itself.
  expect(log).toHaveBeenCalledTimes(2);
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
});
