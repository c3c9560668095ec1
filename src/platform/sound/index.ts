/*
 * Plays a file through the browser's audio element, and records the call.
 */
import { recordCall } from '@/platform/localPlatform';

import type { Sound } from './types';

export const sound: Sound = {
  play(url, { onPlaying, onDone }) {
    recordCall('sound', 'play', url);
    const player = new Audio(url);
    player.onplaying = () => {
      // The event comes again after each pause for buffering, but listeners expect it once.
      player.onplaying = null;
      onPlaying();
    };
    player.onended = () => end();
    player.onerror = () => end(new Error(player.error?.message ?? 'This sound cannot be played'));
    player.play().catch((error: Error) => end(error));

    function stop() {
      player.onplaying = player.onended = player.onerror = null;
      player.pause();
      player.removeAttribute('src');
    }
    function end(error?: Error) {
      // `stop` clears `onended`, so this also marks a finished sound: a failure that arrives both
      // as an event and as a rejected `play` is told once.
      if (!player.onended) return;
      stop();
      onDone(error);
    }
    return stop;
  },
};
