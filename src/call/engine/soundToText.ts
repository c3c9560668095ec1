import { speechRecognition } from '@/platform/speechRecognition';

/** The characters understand English, whatever the language of the app. */
const LANGUAGE = 'en-US';
/** The last words come at once or not at all. */
const END_LIMIT = 1000;

/** Hears what the user says between a start and a stop. */
export function createSoundToText() {
  let text = '';
  let isHearing = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let answer: ((text: string) => void) | undefined;

  function settle() {
    clearTimeout(timer);
    answer?.(text);
    answer = undefined;
  }

  function stop() {
    if (!isHearing) return;
    isHearing = false;
    speechRecognition.stop();
  }

  return {
    stop,
    /** Returns what ends it, and the hearing with it. */
    open(): () => void {
      const stopListening = speechRecognition.listen({
        onStart: () => (text = ''),
        onResult: (piece) => (text += piece),
        onEnd: settle,
      });
      return () => {
        stopListening();
        clearTimeout(timer);
        stop();
      };
    },
    startSTT(): void {
      text = ''; // a start that fails would leave the words of the last turn
      isHearing = true;
      try {
        speechRecognition.start(LANGUAGE);
      } catch (error) {
        console.error('Failed to start STT:', error);
      }
    },
    stopSTT(): Promise<string> {
      return new Promise((resolve) => {
        answer = resolve;
        timer = setTimeout(() => {
          console.warn('STT timeout, resolving with what was heard');
          settle();
        }, END_LIMIT);
        try {
          stop();
        } catch (error) {
          console.error('Failed to stop STT:', error);
          text = '';
          settle();
        }
      });
    },
  };
}
