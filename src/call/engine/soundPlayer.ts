import { sound } from '@/platform/sound';

/** Whoever waits for a voice longer than this waits in vain. */
const START_LIMIT = 10_000;
/** How much longer than its length a sound may take before it counts as stuck. */
const PAUSES_LIMIT = 5000;

interface Playback {
  url: string;
  /** Milliseconds, if known. */
  length?: number;
  onStart?: () => void;
  /** Called at the end, unless the sound was stopped before. */
  onDone: () => void;
  /** It never began. */
  onFailure: () => void;
}

/** Plays one sound at a time: the next one ends the one before. */
export function createSoundPlayer() {
  let stopSound = () => {};

  return {
    playAudio({ url, length, onStart, onDone, onFailure }: Playback): void {
      stopSound();
      let hasStarted = false;

      function start() {
        hasStarted = true;
        clearTimeout(limit);
        if (length !== undefined) limit = setTimeout(finish, length + PAUSES_LIMIT);
        onStart?.();
      }
      function finish() {
        stopSound();
        onDone();
      }
      function fail(error: Error) {
        stopSound();
        console.error('Failed to play audio:', error);
        onFailure();
      }

      let limit = setTimeout(() => fail(new Error('It did not start')), START_LIMIT);
      const release = sound.play(url, {
        onPlaying: start,
        onDone(error) {
          if (error && !hasStarted) return fail(error);
          if (!hasStarted) start(); // too short to be seen playing
          finish();
        },
      });
      stopSound = () => {
        stopSound = () => {};
        clearTimeout(limit);
        release();
      };
    },
    stop: () => stopSound(),
  };
}
