import { OneSignal } from 'react-native-onesignal';

import { push } from '.';

jest.mock('@/settings', () => ({ settings: { oneSignalAppId: 'an-id' } }));
jest.mock('react-native-onesignal', () => ({
  OneSignal: { Notifications: { addEventListener: jest.fn(), removeEventListener: jest.fn() } },
}));

const { addEventListener, removeEventListener } = OneSignal.Notifications;

test('a banner is held back only when the app shows the message itself', () => {
  const listener = jest.fn((data: Record<string, unknown>) => data.chat_id === 'open');
  const stop = push.onMessage(listener);
  const [event, show] = jest.mocked(addEventListener).mock.calls[0] ?? [];
  expect(event).toBe('foregroundWillDisplay');

  const arrives = (additionalData?: object) => {
    const preventDefault = jest.fn();
    show?.({ getNotification: () => ({ additionalData }), preventDefault } as never);
    return preventDefault;
  };
  expect(arrives({ chat_id: 'open' })).toHaveBeenCalledTimes(1);
  expect(arrives({ chat_id: 'other' })).not.toHaveBeenCalled();
  expect(arrives()).not.toHaveBeenCalled();

  stop();
  expect(removeEventListener).toHaveBeenCalledWith(event, show);
});
