/*
 * Checks that the listener itself is handed to expo-screen-capture, and that calling the answer
 * removes the subscription once. No screenshot is simulated.
 */
import { addScreenshotListener } from 'expo-screen-capture';

import { screenshots } from '.';

jest.mock('expo-screen-capture', () => ({ addScreenshotListener: jest.fn() }));

test('a listener hears of screenshots until it is removed', () => {
  const remove = jest.fn();
  jest.mocked(addScreenshotListener).mockReturnValue({ remove });
  const heard = jest.fn();
  const stop = screenshots.onTaken(heard);
  expect(addScreenshotListener).toHaveBeenCalledWith(heard);
  stop();
  expect(remove).toHaveBeenCalledTimes(1);
});
