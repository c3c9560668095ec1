/*
 * Checks how the answers of the mocked Channel library become results: a status becomes true or
 * false, an error text becomes a rejection, and a push is passed on only if it is the service's
 * own.
 */
import { ChannelIO } from 'react-native-channel-plugin';

import { customerChat } from '.';

// The key must not be empty, or `boot` would answer false without asking the service.
jest.mock('@/settings', () => ({ settings: { channelPluginKey: 'a-key' } }));
jest.mock('react-native-channel-plugin', () => ({
  ChannelIO: {
    boot: jest.fn(),
    addTags: jest.fn(),
    isChannelPushNotification: jest.fn(),
    receivePushNotification: jest.fn(),
  },
}));

const service = jest.mocked(ChannelIO);

test('only the answer "SUCCESS" lets the user in', async () => {
  const member = { memberId: 'me', profile: { name: 'Me' } };
  service.boot.mockResolvedValueOnce({ status: 'SUCCESS' } as never);
  expect(await customerChat.boot(member)).toBe(true);
  expect(service.boot).toHaveBeenCalledWith({ pluginKey: 'a-key', ...member });
  service.boot.mockResolvedValueOnce({ status: 'ACCESS_DENIED' } as never);
  expect(await customerChat.boot(member)).toBe(false);
});

test('a refused change fails, and pushes of others are left alone', async () => {
  // The service resolves even when it refuses, so the error is in the value.
  service.addTags.mockResolvedValueOnce({ error: 'no such user' } as never);
  await expect(customerChat.addTags(['vip'])).rejects.toThrow('no such user');

  // Answers for the two pushes below, in their order.
  service.isChannelPushNotification.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  await customerChat.receivePush({ from: 'somebody else' });
  await customerChat.receivePush({ from: 'support' });
  expect(service.receivePushNotification.mock.calls).toEqual([[{ from: 'support' }]]);
});
