/*
 * Checks how a back press reaches a listener, with React Native's `BackHandler` spied on.
 */
import { BackHandler } from 'react-native';

import { backButton } from '.';

test('a press goes to the listener and no further, until it is removed', () => {
  const remove = jest.fn();
  const add = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove });
  const listener = jest.fn();

  const stop = backButton.onPress(listener);
  // The spy kept the handler that was registered, so calling it plays a press.
  const [event, press] = add.mock.calls[0] ?? [];
  expect(event).toBe('hardwareBackPress');
  expect(press?.({ type: 'hardwareBackPress' } as never)).toBe(true); // false would also leave the screen
  expect(listener).toHaveBeenCalledTimes(1);

  stop();
  expect(remove).toHaveBeenCalledTimes(1);
});
