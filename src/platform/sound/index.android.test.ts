/*
 * Drives the phone's sound with a fake player whose status reports the test sends by hand. The
 * order of the reports stands for the life of a sound: loading, loaded, playing, finished or
 * failed.
 */
import { createAudioPlayer } from 'expo-audio';

import { sound } from '.';

jest.mock('expo-audio', () => ({ createAudioPlayer: jest.fn() }));

/**
 * Starts a sound and returns the fakes with `heard`, which lists the callbacks in the order they
 * came; an error appears as its message.
 */
function play() {
  const heard: string[] = [];
  const remove = jest.fn();
  const player = {
    play: jest.fn(),
    remove: jest.fn(),
    addListener: jest.fn((_: string, _hear: (status: object) => void) => ({ remove })),
  };
  jest.mocked(createAudioPlayer).mockReturnValue(player as never);
  const stop = sound.play('https://example.com/a.wav', {
    onPlaying: () => heard.push('playing'),
    onDone: (error) => heard.push(error?.message ?? 'done'),
  });
  // The second argument of the first `addListener` call is the listener under test.
  const [, report] = player.addListener.mock.calls[0] ?? [];
  return { heard, player, remove, stop, report: (status: object) => report?.(status) };
}

test('starts once the file has loaded, and tells of its beginning and its end', () => {
  const { heard, player, remove, report } = play();
  report({ isLoaded: false });
  expect(player.play).not.toHaveBeenCalled();
  report({ isLoaded: true });
  report({ isLoaded: true, playing: true });
  // The player repeats its status, yet `onPlaying` may be called only once.
  report({ isLoaded: true, playing: true });
  expect(player.play).toHaveBeenCalledTimes(1);
  report({ isLoaded: true, didJustFinish: true });
  expect(heard).toEqual(['playing', 'done']);
  expect(player.remove).toHaveBeenCalled();
  expect(remove).toHaveBeenCalled();
});

test('a file that cannot be played says so', () => {
  const { heard, report } = play();
  report({ isLoaded: false, error: 'No such file' });
  expect(heard).toEqual(['No such file']);
});
