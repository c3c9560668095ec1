import type { SpeechListeners } from './types';

interface Reading {
  isFinal: boolean;
  0?: { transcript: string };
}

/** What some browsers have; TypeScript does not know it yet. */
interface Recogniser {
  lang: string;
  continuous: boolean;
  onstart: (() => void) | null;
  onaudiostart: (() => void) | null;
  onresult: ((event: { resultIndex: number; results: ArrayLike<Reading> }) => void) | null;
  onerror: ((event: { error: string }) => void) | null;
  onend: (() => void) | null;
  start(): void;
  stop(): void;
  abort(): void;
}

const { SpeechRecognition, webkitSpeechRecognition } = globalThis as {
  SpeechRecognition?: new () => Recogniser;
  webkitSpeechRecognition?: new () => Recogniser;
};
const Recogniser = SpeechRecognition ?? webkitSpeechRecognition;

/** These say nothing against the browser. */
const HARMLESS = ['aborted', 'no-speech'];

/** Some fail only after they have asked for the microphone and listened for a moment. */
const TRIAL_MS = 600;
/** Others never say anything, or the user takes their time with the question. */
const PATIENCE_MS = 2000;

/**
 * Asks for the microphone and tells whether this browser can hear. Resolves once that is known, or
 * seems so: a late yes is told too.
 */
export function tryToHear(tell: (canHear: boolean) => void): Promise<void> {
  return new Promise((resolve) => {
    const answer = (canHear: boolean) => {
      tell(canHear);
      resolve();
    };
    if (!Recogniser) return answer(false);
    const recogniser = new Recogniser();
    const timer = setTimeout(() => answer(false), PATIENCE_MS);
    const end = (canHear: boolean) => {
      clearTimeout(timer);
      recogniser.onerror = recogniser.onend = recogniser.onaudiostart = null;
      recogniser.abort();
      answer(canHear);
    };
    recogniser.onaudiostart = () => void setTimeout(() => end(true), TRIAL_MS);
    recogniser.onerror = ({ error }) => end(HARMLESS.includes(error));
    recogniser.onend = () => end(false);
    recogniser.start();
  });
}

/** Returns what ends the hearing. */
export function hear(
  language: string,
  { onStart, onResult, onEnd }: SpeechListeners,
  onFailure: () => void,
): () => void {
  if (!Recogniser) {
    onFailure();
    return onEnd;
  }
  const recogniser = new Recogniser();
  recogniser.lang = language;
  recogniser.continuous = true;
  recogniser.onstart = onStart;
  recogniser.onresult = ({ resultIndex, results }) => {
    for (const result of Array.from(results).slice(resultIndex)) {
      if (result.isFinal && result[0]) onResult(result[0].transcript);
    }
  };
  recogniser.onerror = ({ error }) => {
    if (!HARMLESS.includes(error)) onFailure();
  };
  recogniser.onend = onEnd;
  recogniser.start();
  return () => recogniser.stop();
}
