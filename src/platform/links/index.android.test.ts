/*
 * Plays an arriving link to the listener that `onLink` registers, and checks that the address is
 * unpacked and the subscription removed.
 */
import { addEventListener } from 'expo-linking';

import { links } from '.';

jest.mock('expo-linking', () => ({ addEventListener: jest.fn() }));

test('a listener gets the address itself, until it is removed', () => {
  const remove = jest.fn();
  // The cast lets a bare `remove` pass for a whole subscription.
  const add = jest.mocked(addEventListener).mockReturnValue({ remove } as never);
  const heard = jest.fn();
  const stop = links.onLink(heard);
  add.mock.calls[0]?.[1]({ url: 'vantrelapp://chat' });
  expect(heard).toHaveBeenCalledWith('vantrelapp://chat');
  stop();
  expect(remove).toHaveBeenCalledTimes(1);
});
