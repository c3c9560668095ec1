/*
 * Renders the Android video with a plain object as its player and checks how sound, pausing and
 * the loop mark reach it. Time passes only when the test calls the listener that the component
 * registered.
 */
import { act, render } from '@testing-library/react-native';
import { useVideoPlayer } from 'expo-video';

import { Video } from '.';

jest.mock('expo-video', () => ({ VideoView: 'VideoView', useVideoPlayer: jest.fn() }));

test('starts over at its mark, and its sound follows at once', () => {
  const listeners: Record<string, (event: object) => void> = {};
  const player = {
    muted: false,
    volume: 1,
    currentTime: 0,
    play: jest.fn(),
    pause: jest.fn(),
    // Keeps the latest listener by its event's name, so that the test can fire it.
    addListener(event: string, listener: (event: object) => void) {
      listeners[event] = listener;
      return { remove: () => undefined };
    },
  };
  jest.mocked(useVideoPlayer).mockReturnValue(player as never);
  const onTime = jest.fn();
  const props = { url: 'a.mp4', loopAtMs: 3000, onTime };

  const { rerender } = render(<Video {...props} isMuted isPaused={false} />);
  expect(player).toMatchObject({ muted: true, volume: 0 });
  expect(player.play).toHaveBeenCalledTimes(1);
  rerender(<Video {...props} isMuted={false} isPaused />);
  expect(player).toMatchObject({ muted: false, volume: 1 });
  expect(player.pause).toHaveBeenCalledTimes(1);

  // 3.1 seconds are 3100 ms, past the mark of 3000: the player goes back to 0, while onTime still
  // gets the event's 3100.
  player.currentTime = 3.1;
  act(() => listeners.timeUpdate?.({ currentTime: 3.1 }));
  expect(player.currentTime).toBe(0);
  expect(onTime).toHaveBeenCalledWith(3100);
});
