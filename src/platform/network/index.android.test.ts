/*
 * Plays network states to the listener that the module registers as it loads, and checks when
 * `onReturn` tells of them.
 */
import { addNetworkStateListener } from 'expo-network';

import { network } from '.';

jest.mock('expo-network', () => ({
  addNetworkStateListener: jest.fn(),
  getNetworkStateAsync: jest.fn(async () => ({ isConnected: true })),
}));

test('a return is told once, and only after the network was gone', () => {
  // The import has already registered the listener, so its call is there before the test does
  // anything.
  const [change] = jest.mocked(addNetworkStateListener).mock.calls[0] ?? [];
  const listener = jest.fn();
  network.onReturn(listener);

  change?.({ isConnected: true });
  expect(listener).not.toHaveBeenCalled();
  change?.({ isConnected: false });
  expect(network.isConnected()).toBe(false);
  change?.({ isConnected: true });
  // A second connected state in a row is no change, so the count stays at 1.
  change?.({ isConnected: true });
  expect(network.isConnected()).toBe(true);
  expect(listener).toHaveBeenCalledTimes(1);
});
