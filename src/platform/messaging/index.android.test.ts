/*
 * Runs the messaging module against mocked Firebase functions: the tests take the handlers it
 * registers out of the mocks and call them as the service would. They check how empty data is
 * turned into none, and that the background handler's promise stays open until the listener is
 * done.
 */
import {
  getInitialNotification,
  onMessage,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';

import { messaging } from '.';

// One app in the list makes the module count as configured; with an empty list it would register
// no handlers.
jest.mock('@react-native-firebase/app', () => ({ getApps: () => [{}] }));
jest.mock('@react-native-firebase/messaging', () => ({
  getInitialNotification: jest.fn(),
  getMessaging: jest.fn(),
  onMessage: jest.fn(),
  setBackgroundMessageHandler: jest.fn(),
}));

test('the empty record of a message that carries nothing counts as no data', async () => {
  const heard = jest.fn();
  messaging.onMessage(heard);
  const deliver = jest.mocked(onMessage).mock.calls[0]?.[1];
  deliver?.({ data: {} });
  deliver?.({ data: { link: 'a' } });
  expect(heard.mock.calls).toEqual([[undefined], [{ link: 'a' }]]);

  const start = jest.mocked(getInitialNotification);
  start.mockResolvedValueOnce({ data: {} }).mockResolvedValueOnce(null);
  expect(await messaging.initial()).toEqual({ data: undefined });
  expect(await messaging.initial()).toBeNull();
});

test('the system hears when a message behind the app has been dealt with', async () => {
  let finish = () => {};
  messaging.onMessageBehind(() => new Promise((done) => (finish = done)));
  const handle = jest.mocked(setBackgroundMessageHandler).mock.calls[0]?.[1];
  const isDone = jest.fn();
  const handled = Promise.resolve(handle?.({ data: {} })).then(isDone);
  // Pending promise callbacks run before this resolves, so a handler that did not wait would have
  // called `isDone` by now.
  await new Promise(setImmediate);
  expect(isDone).not.toHaveBeenCalled();
  finish();
  await handled;
});
