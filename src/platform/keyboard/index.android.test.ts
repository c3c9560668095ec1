/*
 * Plays the keyboard's events by hand and compares the height and what a listener hears, until it
 * stops listening.
 */
import { KeyboardEvents } from 'react-native-keyboard-controller';

import { keyboard } from '.';

test('told as the keyboard starts to move, and of 0 when it goes', () => {
  // The module subscribes as it loads; each recorded call is a name and its handler, which makes
  // an object of handlers.
  const listeners = Object.fromEntries(jest.mocked(KeyboardEvents.addListener).mock.calls);
  const heard = jest.fn();
  const stop = keyboard.onChange(heard);

  listeners.keyboardWillShow?.({ height: 280 } as never);
  expect(keyboard.getHeight()).toBe(280);
  // Hiding still reports 280 here, so the 0 cannot come from the event.
  listeners.keyboardWillHide?.({ height: 280 } as never);
  expect(keyboard.getHeight()).toBe(0);
  expect(heard.mock.calls).toEqual([[280], [0]]);

  stop();
  listeners.keyboardWillShow?.({ height: 280 } as never);
  expect(heard).toHaveBeenCalledTimes(2);
});
