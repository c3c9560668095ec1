/*
 * Walks the banner through three retries, the offer of help and a fourth retry, on fake timers.
 * Buttons are found by their English labels.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { openChannelTalk } from '@/engagement/customerChat/channelTalk';

import { StreamingError } from './StreamingError';

// Replaced so that the help button opens nothing and its calls can be counted.
jest.mock('@/engagement/customerChat/channelTalk', () => ({ openChannelTalk: jest.fn() }));

test('whoever has tried three times is offered help once, and may then try again', () => {
  jest.useFakeTimers();
  const tryAgain = jest.fn();
  render(<StreamingError type="retry" onPress={tryAgain} onClose={jest.fn()} />);
  const press = (label: string) => {
    fireEvent.press(screen.getByText(label));
    const isLocked = screen.queryByText(/Available in/) !== null;
    // The lock is read before this loop, which then runs it out second by second, so the next
    // press finds the button enabled.
    for (let second = 0; second < 10; second++) act(() => jest.advanceTimersByTime(1000));
    return isLocked;
  };
  expect([1, 2, 3].map(() => press('Try again'))).toEqual([true, true, true]);
  expect(press('Go to help center')).toBe(false);
  expect(openChannelTalk).toHaveBeenCalledTimes(1);
  expect(tryAgain).toHaveBeenCalledTimes(3);
  press('Try again');
  expect(tryAgain).toHaveBeenCalledTimes(4);
  jest.useRealTimers();
});
