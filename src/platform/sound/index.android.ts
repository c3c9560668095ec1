/*
 * Plays a file with expo-audio, steered by the status reports that the player sends about every
 * 100 ms. An end or an error releases the player before `onDone` is called; a stop by the caller
 * releases it silently.
 */
import { createAudioPlayer } from 'expo-audio';

import type { Sound } from './types';

export const sound: Sound = {
  play(url, { onPlaying, onDone }) {
    const player = createAudioPlayer(url, { updateInterval: 100 });
    let phase: 'loading' | 'starting' | 'playing' = 'loading';

    const subscription = player.addListener('playbackStatusUpdate', (status) => {
      if (status.error) return end(new Error(status.error));
      if (phase === 'loading' && status.isLoaded) {
        // Leaving "loading" keeps the next loaded report from calling `play` again.
        phase = 'starting';
        player.play();
      }
      if (phase === 'starting' && status.playing) {
        phase = 'playing';
        onPlaying();
      }
      if (status.didJustFinish) end();
    });

    function stop() {
      subscription.remove();
      player.remove();
    }
    function end(error?: Error) {
      stop(); // the end may be reported twice
      onDone(error);
    }
    return stop;
  },
};
